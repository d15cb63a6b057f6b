/*
 * Wraps Phosphor's light hand-withdraw drawing as an icon without a fill.
 */
import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/hand-withdraw-light.svg';

export const Withdraw = createIcon('Withdraw', 24, { outline });
