import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/receipt-fill.svg';
import outline from '@phosphor-icons/core/assets/light/receipt-light.svg';

export const Transaction = createIcon('Transaction', 24, { fill, outline });
