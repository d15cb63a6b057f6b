import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/shopping-bag-fill.svg';
import outline from '@phosphor-icons/core/assets/light/shopping-bag-light.svg';

export const Shopping = createIcon('Shopping', 24, { fill, outline });
