import { id, known, listOf, record } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { EventType } from '#enums/EventType.ts';
import { TransactionOperation } from '#enums/TransactionOperation.ts';

const text = given(v.string());
const flag = given(v.boolean());
const number = given(v.number());

/** One side of a movement of money. */
export const transactionHistory = record({
  id,
  vaultId: number,
  operation: known(TransactionOperation),
  amount: v.optional(v.number(), 0),
  currency: text,
  accountNumber: given(id),
  transactionDate: text,
  valueDate: text,
  releaseDate: text,
  balanceAfterTransaction: number,
  vaultBalanceAfterTransaction: number,
  /** A document that proves it can be asked for. */
  hasProof: flag,
  /** The customer hasn't seen it yet. */
  unseenTransaction: flag,
});
export type TransactionHistory = v.InferOutput<typeof transactionHistory>;

const vaultEvent = record({
  id,
  date: v.string(),
  eventType: v.fallback(v.optional(v.enum(EventType), EventType.None), EventType.None),
  description: v.optional(v.string(), ''),
  /** Of a transfer between vaults, the first one names the other vault. */
  parameters: v.optional(v.array(v.string()), []),
  transactionHistory: v.optional(transactionHistory),
});
export type VaultEvent = v.InferOutput<typeof vaultEvent>;

/** The events of a day. */
const dateGroup = record({ date: v.string(), eventsDetails: v.optional(listOf(vaultEvent), []) });
export type EventDateGroup = v.InferOutput<typeof dateGroup>;

export const vaultEventsReply = record({
  data: v.optional(listOf(dateGroup), []),
  pagination: record({ pageNumber: v.number(), hasNextPage: v.boolean(), totalItems: v.number() }),
});
export type VaultEventsReply = v.InferOutput<typeof vaultEventsReply>;
