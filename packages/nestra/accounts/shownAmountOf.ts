import type { MoneySlot } from '#records/types.ts';

/** An account says what can be spent, if there is anything. */
export const shownAmountOf = (slot: MoneySlot): number => (slot.isAccount && slot.availableBalance) || slot.balance;
