import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-up-bold.svg';

export const ArrowBoldUp = createIcon('ArrowBoldUp', 24, { fill });
