import { createIcon } from '@component-factory/base/icon';
import arrowUp from '@phosphor-icons/core/assets/bold/arrow-up-bold.svg';
import currencyEur from '@phosphor-icons/core/assets/regular/currency-eur.svg';
import { scaled } from '#artwork/transform.ts';

export const EuroIncrease = createIcon('EuroIncrease', 24, {
  outline: scaled(currencyEur, 0.75, 8.2, 13.6) + scaled(arrowUp, 0.5, 19, 8.5),
});
