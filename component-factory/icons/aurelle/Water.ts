import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/drop-fill.svg';
import outline from '@phosphor-icons/core/assets/light/drop-light.svg';

export const Water = createIcon('Water', 24, { fill, outline });
