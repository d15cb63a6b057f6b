import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrow-square-out-bold.svg';

export const External = createIcon('External', 24, { fill });
