import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/device-mobile-camera-fill.svg';

export const Smartphone = createIcon('Smartphone', 24, { fill });
