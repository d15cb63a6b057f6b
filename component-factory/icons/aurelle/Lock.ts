import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/lock-simple-fill.svg';
import outline from '@phosphor-icons/core/assets/light/lock-simple-light.svg';

export const Lock = createIcon('Lock', 24, { fill, outline });
