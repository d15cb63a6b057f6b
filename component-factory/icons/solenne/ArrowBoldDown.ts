import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-down-bold.svg';

export const ArrowBoldDown = createIcon('ArrowBoldDown', 24, { fill });
