import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-down-right-bold.svg';

export const ArrowBoldDiagonalDown = createIcon('ArrowBoldDiagonalDown', 24, { fill });
