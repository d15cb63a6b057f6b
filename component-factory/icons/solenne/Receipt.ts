import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/receipt-light.svg';

export const Receipt = createIcon('Receipt', 24, { outline });
