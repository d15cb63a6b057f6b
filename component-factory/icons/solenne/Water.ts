import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/drop-light.svg';

export const Water = createIcon('Water', 24, { outline });
