import type { MoneySlot } from '#records/types.ts';

/** An account and a vault can have the same id. */
export const isSameSlot = (one: MoneySlot, other: MoneySlot): boolean => one.isAccount === other.isAccount && one.id === other.id;

/** How the service is told the other side of a transfer. */
export const toSide = ({ isAccount, id }: MoneySlot): { accountId: number } | { vaultId: number } =>
  isAccount ? { accountId: id } : { vaultId: id };

/** What a side can give without owing. */
export const availableOf = (slot: MoneySlot): number => (slot.isAccount ? slot.availableBalance : undefined) ?? slot.balance;

export const hasEnoughBalance = (amount: number, slot: MoneySlot): boolean => amount <= 0 || !(availableOf(slot) < amount);
