import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/device-tablet-fill.svg';

export const Tablet = createIcon('Tablet', 24, { fill });
