/*
 * Pairs the filled hand-withdraw drawing with the same light outline that Withdraw uses.
 */
import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/hand-withdraw-fill.svg';
import outline from '@phosphor-icons/core/assets/light/hand-withdraw-light.svg';

export const WithdrawMoney = createIcon('WithdrawMoney', 24, { fill, outline });
