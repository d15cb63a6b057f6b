import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/cardholder-light.svg';

export const WalletOpen1 = createIcon('WalletOpen1', 24, { outline });
