import { createIcon } from '@component-factory/base/icon';
import piggyBank from '@phosphor-icons/core/assets/light/piggy-bank-light.svg';
import { scaled } from '#artwork/transform.ts';

const coin = 'M10.4 2.8a2.6 2.6 0 1 0 5.2 0 2.6 2.6 0 1 0-5.2 0zm1.1 0a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0z';

export const PiggyAddCoin = createIcon('PiggyAddCoin', 24, { outline: scaled(piggyBank, 0.84, 12, 14.8) + coin });
