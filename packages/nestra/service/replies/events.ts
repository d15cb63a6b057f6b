import { id, known, listOf, record } from '@vantor/core/answers';
import * as v from 'valibot';
import { EventType } from '#enums/EventType.ts';
import { TransactionOperation } from '#enums/TransactionOperation.ts';

const text = v.optional(v.string());

/** One side of a movement of money. */
export const transactionHistory = record({
  id,
  vaultId: v.optional(v.number()),
  operation: known(TransactionOperation),
  amount: v.optional(v.number(), 0),
  currency: text,
  accountNumber: v.optional(id),
  transactionDate: text,
  valueDate: text,
  releaseDate: text,
  balanceAfterTransaction: v.optional(v.number()),
  vaultBalanceAfterTransaction: v.optional(v.number()),
  /** A document that proves it can be asked for. */
  hasProof: v.optional(v.boolean()),
  /** The customer hasn't seen it yet. */
  unseenTransaction: v.optional(v.boolean()),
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
