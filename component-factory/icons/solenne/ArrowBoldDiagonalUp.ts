import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-up-right-bold.svg';

export const ArrowBoldDiagonalUp = createIcon('ArrowBoldDiagonalUp', 24, { fill });
