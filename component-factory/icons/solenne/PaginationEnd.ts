import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/caret-line-right-bold.svg';

export const PaginationEnd = createIcon('PaginationEnd', 24, { fill });
