import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/bold/list-bold.svg';

export const BMobileHamburger = createIcon('BMobileHamburger', 24, { outline });
