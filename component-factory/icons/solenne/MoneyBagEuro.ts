import { createIcon } from '@component-factory/base/icon';
import currencyEur from '@phosphor-icons/core/assets/bold/currency-eur-bold.svg';
import { scaled } from '#artwork/transform.ts';

const sack = 'M9 8.2C5.6 10.4 3.4 13.6 3.4 17c0 3 2 5 5 5h7.2c3 0 5-2 5-5 0-3.4-2.2-6.6-5.6-8.8z';
const hollow = 'M9.36 9.4C6.4 11.4 4.6 14.2 4.6 17c0 2.4 1.4 3.8 3.8 3.8h7.2c2.4 0 3.8-1.4 3.8-3.8 0-2.8-1.8-5.6-4.76-7.6z';
const neck = 'M9.1 7L7.3 3.4A1 1 0 0 1 8.2 2h7.6a1 1 0 0 1 .9 1.4L14.9 7zM9.9 5.8h4.2l1.3-2.6H8.6z';

export const MoneyBagEuro = createIcon('MoneyBagEuro', 24, {
  outline: neck + sack + hollow + scaled(currencyEur, 0.42, 12, 15.4),
});
