import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/minus-bold.svg';

export const MinusBold = createIcon('MinusBold', 24, { fill });
