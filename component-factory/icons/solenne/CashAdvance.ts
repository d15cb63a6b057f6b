import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/hand-withdraw-fill.svg';

export const CashAdvance = createIcon('CashAdvance', 24, { fill });
