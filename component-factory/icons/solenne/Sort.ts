import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrows-down-up-bold.svg';

export const Sort = createIcon('Sort', 24, { fill });
