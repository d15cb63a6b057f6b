import { createIcon } from '@component-factory/base/icon';
import jar from '@phosphor-icons/core/assets/light/jar-light.svg';
import currencyEur from '@phosphor-icons/core/assets/bold/currency-eur-bold.svg';
import { scaled } from '#artwork/transform.ts';

export const Saving = createIcon('Saving', 24, { outline: jar + scaled(currencyEur, 0.4, 12.6, 13.6) });
