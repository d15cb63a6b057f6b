import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/wallet-light.svg';

export const WalletClose = createIcon('WalletClose', 24, { outline });
