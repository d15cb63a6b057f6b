import { sumBy } from 'es-toolkit';
import type { EventType } from './contracts.ts';
import type { Account, Vault, VaultEvent } from './types.ts';

export const toCents = (euros: number): number => Math.round(euros * 100);
export const toEuros = (cents: number): number => cents / 100;

export type Side = Account | Vault;
export const isVault = (side: Side): side is Vault => 'events' in side;

/** How far an account can be overdrawn; a vault can't. */
const OVERDRAFT = 50_000;
export const canGive = (side: Side, cents: number): boolean => cents <= side.cents + (isVault(side) ? 0 : OVERDRAFT);

/** What the accounts among the sides pay for a transfer. */
export const commissionOf = (...sides: (Side | undefined)[]): number =>
  sumBy(sides, (side) => (side && !isVault(side) && side.commission) || 0);

type More = Pick<VaultEvent, 'other' | 'movement'>;

export const addEvent = (vault: Vault, type: EventType, at = Date.now(), more: More = {}): VaultEvent => {
  const last = vault.events.at(-1)?.at ?? 0;
  const event = { id: `${vault.id}-${vault.events.length + 1}`, at: Math.max(at, last + 1), type, ...more };
  vault.events.push(event);
  return event;
};

/** Notes that the target is reached, the first time. */
const noteCompletion = (vault: Vault, at?: number): void => {
  if (vault.completion || !vault.target || vault.cents < vault.target) return;
  vault.completion = { isTold: false, celebration: 'due' };
  addEvent(vault, 'GoalCompleted', at);
};

/** A target that is further away can be reached again. */
export const setTarget = (vault: Vault, target?: number, at?: number): void => {
  vault.target = target;
  if (!target || vault.cents < target) delete vault.completion;
  noteCompletion(vault, at);
};

interface Transfer {
  from: Side;
  to: Side;
  cents: number;
  at?: number;
  /** What a rule's transfer is noted as. */
  type?: EventType;
}

const note = (vault: Vault, other: Side, isCredit: boolean, { cents, at, type }: Transfer): VaultEvent => {
  const isWithAccount = !isVault(other);
  const usual = `${isCredit ? 'Credit' : 'Debit'}${isWithAccount ? 'External' : 'Internal'}Transfer` as const;
  const movement = { cents, isCredit, balance: vault.cents, isWithAccount, isSeen: false };
  return addEvent(vault, type ?? usual, at, { other: other.name, movement });
};

/** Moves money, and notes it on each vault that takes part. */
export const transfer = (order: Transfer): { debit?: VaultEvent; credit?: VaultEvent } => {
  const { from, to, cents, at } = order;
  from.cents -= cents + commissionOf(from);
  to.cents += cents - commissionOf(to);
  const debit = isVault(from) ? note(from, to, false, order) : undefined;
  const credit = isVault(to) ? note(to, from, true, order) : undefined;
  if (isVault(to)) noteCompletion(to, at);
  return { debit, credit };
};
