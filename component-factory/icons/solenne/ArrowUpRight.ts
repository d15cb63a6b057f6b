import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/regular/arrow-up-right.svg';

export const ArrowUpRight = createIcon('ArrowUpRight', 24, { fill });
