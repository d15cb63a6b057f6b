import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/treasure-chest-fill.svg';
import outline from '@phosphor-icons/core/assets/light/treasure-chest-light.svg';

export const Treasury = createIcon('Treasury', 24, { fill, outline });
