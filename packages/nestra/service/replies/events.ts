import { amount, date, id, known, listOf, numeric, rawId, record } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { EventType } from '#enums/EventType.ts';
import { TransactionOperation } from '#enums/TransactionOperation.ts';

const text = given(v.string());
const flag = given(v.boolean());
const sum = v.optional(amount);

/** One side of a movement of money. */
export const transactionHistory = record({
  id: given(rawId),
  vaultId: given(numeric),
  operation: known(TransactionOperation),
  amount,
  currency: text,
  accountNumber: given(id),
  transactionDate: given(date),
  valueDate: given(date),
  releaseDate: given(date),
  balanceAfterTransaction: sum,
  vaultBalanceAfterTransaction: sum,
  /** A document that proves it can be asked for. */
  hasProof: flag,
  /** The customer hasn't seen it yet. */
  unseenTransaction: flag,
});
export type TransactionHistory = v.InferOutput<typeof transactionHistory>;

const vaultEvent = record({
  id,
  date,
  eventType: v.fallback(v.optional(v.enum(EventType), EventType.None), EventType.None),
  description: given(v.string(), ''),
  /** Of a transfer between vaults, the first one names the other vault. */
  parameters: given(v.array(v.string()), []),
  transactionHistory: given(transactionHistory),
});
export type VaultEvent = v.InferOutput<typeof vaultEvent>;

/** The events of a day. */
const dateGroup = record({ date, eventsDetails: v.optional(listOf(vaultEvent), []) });
export type EventDateGroup = v.InferOutput<typeof dateGroup>;

export const vaultEventsReply = record({
  data: v.optional(listOf(dateGroup), []),
  pagination: record({ pageNumber: v.number(), hasNextPage: v.boolean(), totalItems: v.number() }),
});
export type VaultEventsReply = v.InferOutput<typeof vaultEventsReply>;
