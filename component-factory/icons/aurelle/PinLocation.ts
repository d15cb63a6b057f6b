import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/map-pin-fill.svg';

export const PinLocation = createIcon('PinLocation', 24, { fill });
