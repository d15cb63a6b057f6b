import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/martini-fill.svg';
import outline from '@phosphor-icons/core/assets/light/martini-light.svg';

export const Cocktail = createIcon('Cocktail', 24, { fill, outline });
