import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/caret-line-left-bold.svg';

export const PaginationStart = createIcon('PaginationStart', 24, { fill });
