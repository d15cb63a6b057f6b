import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/wallet-fill.svg';
import outline from '@phosphor-icons/core/assets/light/wallet-light.svg';

export const Wallet = createIcon('Wallet', 24, { fill, outline });
