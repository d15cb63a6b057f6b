import { createIcon } from '@component-factory/base/icon';
import circle from '@phosphor-icons/core/assets/light/circle-light.svg';
import currencyEur from '@phosphor-icons/core/assets/bold/currency-eur-bold.svg';
import { scaled } from '#artwork/transform.ts';

export const REuro = createIcon('REuro', 24, { outline: circle + scaled(currencyEur, 0.55, 12.8, 12) });
