import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-u-up-left-bold.svg';

export const Return = createIcon('Return', 24, { fill });
