import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/map-pin-area-fill.svg';

export const MapLocation = createIcon('MapLocation', 24, { fill });
