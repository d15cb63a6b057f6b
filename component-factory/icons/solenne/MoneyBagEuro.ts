import { createIcon } from '@component-factory/base/icon';
import toteSimple from '@phosphor-icons/core/assets/light/tote-simple-light.svg';
import currencyEur from '@phosphor-icons/core/assets/bold/currency-eur-bold.svg';
import { scaled } from '#artwork/transform.ts';

export const MoneyBagEuro = createIcon('MoneyBagEuro', 24, { outline: toteSimple + scaled(currencyEur, 0.45, 12.7, 13.4) });
