import { round } from 'es-toolkit';
import { MAX_LENGTH_DECIMAL } from '#constants/formLimits.ts';
import type { MoneySlot } from '#records/types.ts';

/** An account and a vault can have the same id. */
export const isSameSlot = (one: MoneySlot, other: MoneySlot): boolean => one.isAccount === other.isAccount && one.id === other.id;

/** How the service is told the other side of a transfer. */
export const toSide = ({ isAccount, id }: MoneySlot): { accountId: number } | { vaultId: number } =>
  isAccount ? { accountId: id } : { vaultId: id };

/** What a side can give without owing. */
export const availableOf = (slot: MoneySlot): number => (slot.isAccount ? slot.availableBalance : undefined) ?? slot.balance;

export const hasEnoughBalance = (amount: number, slot: MoneySlot): boolean => amount <= 0 || !(availableOf(slot) < amount);

/** Whether an account has the amount, but not what the transfer costs beside it. */
export const lacksCosts = (amount: number, costs: number | undefined, slot: MoneySlot): boolean =>
  slot.isAccount && hasEnoughBalance(amount, slot) && !hasEnoughBalance(round(amount + (costs ?? 0), MAX_LENGTH_DECIMAL), slot);
