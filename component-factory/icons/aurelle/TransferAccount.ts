import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/swap-light.svg';

export const TransferAccount = createIcon('TransferAccount', 24, { outline });
