import { amount, date, id, known, knownBy, listOf, record, tellLosses, variantBy } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { CategorizationSource } from '#enums/CategorizationSource.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { CategoryType } from '#enums/CategoryType.ts';
import { DmmPropertyType } from '#enums/DmmPropertyType.ts';
import { ExcludedFromAnalysisModels } from '#enums/ExcludedFromAnalysisModels.ts';
import { flag, label, number, otherId, text } from './fields.ts';

const category = record({
  categoryId: id,
  name: label,
  type: known(CategoryType),
  group: known(CategoryGroup),
  source: known(CategorizationSource),
});

const transactionFields = {
  id,
  code: otherId,
  description: label,
  /** Negative for spending. */
  amount,
  currency: given(v.string(), 'EUR'),
  /** The dates are ISO texts in UTC; the customer is shown the two customer-facing ones. */
  date: v.fallback(date, ''),
  dateWithTime: text,
  customerFacingDate: date,
  customerFacingDateTime: text,
  accountId: id,
  /** Absent or empty outside every cycle. */
  cycleId: otherId,
  previousCycleId: otherId,
  nextCycleId: otherId,
  isMovableToPreviousCycle: flag,
  isMovableToNextCycle: flag,
  /** Counts only without a `category`. */
  categoryId: otherId,
  category: given(category),
  excludedFromAnalysis: given(v.boolean(), false),
  excludedFromAnalysisReason: v.optional(v.fallback(v.enum(ExcludedFromAnalysisModels), ExcludedFromAnalysisModels.Other)),
  tagIds: given(listOf(id)),
  brandId: otherId,
  brandLogo: text,
};
type TransactionFields = v.InferOutput<v.ObjectSchema<typeof transactionFields, undefined>>;

/** A transaction as the service tells it. */
export interface ReceivedTransaction extends TransactionFields {
  properties?: ReceivedProperty[];
}

const property = variantBy('type', {
  [DmmPropertyType.Date]: { label, value: date },
  [DmmPropertyType.DateTime]: { label, value: date },
  [DmmPropertyType.Text]: { label, value: id },
  [DmmPropertyType.TransactionCycle]: {
    label,
    value: record({ cycleMonth: v.number(), startDateUtc: date, endDateUtc: date }),
  },
  [DmmPropertyType.AccountDetail]: {
    label,
    value: record({ accountId: otherId, accountNumber: id, accountName: label }),
  },
  [DmmPropertyType.TransactionsHistory]: {
    label,
    value: listOf(v.lazy((): v.GenericSchema<unknown, ReceivedTransaction> => transaction)),
  },
});
/** One line of what a transaction, an upcoming payment or a subscription tells about itself. */
export type ReceivedProperty = v.InferOutput<typeof property>;

export const properties = given(listOf(property, knownBy('type', DmmPropertyType)));

export const transaction: v.GenericSchema<unknown, ReceivedTransaction> = record({ ...transactionFields, properties });
const transactions = listOf(transaction);

export const transactionsReply = record({ payload: record({ transactions }) });

export const searchReply = record({
  payload: tellLosses(
    record({
      transactions,
      /** Some transactions couldn't be read. */
      hasLosses: v.optional(v.boolean()),
      pagination: v.optional(record({ continuationToken: v.optional(v.string()) })),
    }),
    'transactions',
    { hasLosses: true },
  ),
});

const statistics = { transactionAmount: amount, transactionCount: number };
export const statisticsReply = record({
  payload: record({
    globalStatistics: v.optional(record({ transactionAmount: amount, transactionCount: v.number() })),
    cycleStatistics: v.optional(
      listOf(
        record({
          cycleId: id,
          statistics: record(statistics),
          /** When the request asks for them. */
          dayStatistics: v.optional(listOf(record({ day: v.number(), statistics: record({ transactionCount: v.number() }) }))),
        }),
      ),
    ),
  }),
});
export type TransactionsStatistics = v.InferOutput<typeof statisticsReply>['payload'];

export const cycleTransactionsReply = record({
  payload: record({
    cycleId: v.optional(id),
    cycleTransactionsById: v.record(
      v.string(),
      record({ transactionId: id, isFoundTransaction: v.boolean(), transaction: v.optional(transaction) }),
    ),
  }),
});

export const uncategorizedReply = record({
  payload: record({ categorizationLevelResponse: listOf(record({ cycleId: id, count: v.number() })) }),
});

/** A message of the service's on a transaction. */
const insight = record({
  message: v.string(),
  subMessage: text,
  /** How long it shows, in seconds. */
  duration: number,
});
export type TransactionInsight = v.InferOutput<typeof insight>;
export const insightsReply = record({ insights: v.optional(listOf(insight)) });
