import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/dots-six-bold.svg';

export const Handler = createIcon('Handler', 24, { fill });
