import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/coins-fill.svg';
import outline from '@phosphor-icons/core/assets/light/coins-light.svg';

export const Coins = createIcon('Coins', 24, { fill, outline });
