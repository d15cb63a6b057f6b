import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/x-bold.svg';

export const MultiplyBold = createIcon('MultiplyBold', 24, { fill });
