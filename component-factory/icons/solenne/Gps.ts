import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/gps-fill.svg';

export const Gps = createIcon('Gps', 24, { fill });
