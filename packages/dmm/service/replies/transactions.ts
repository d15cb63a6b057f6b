import { id, knownBy, listOf, record, variantBy } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { CategorizationSource } from '#enums/CategorizationSource.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { CategoryType } from '#enums/CategoryType.ts';
import { DmmPropertyType } from '#enums/DmmPropertyType.ts';
import { ExcludedFromAnalysisModels } from '#enums/ExcludedFromAnalysisModels.ts';

const category = record({
  categoryId: id,
  name: v.string(),
  type: v.enum(CategoryType),
  group: v.enum(CategoryGroup),
  source: v.enum(CategorizationSource),
});

const DAY_LENGTH = 10;

/** An ISO text. Pages write and sort by these: a transaction whose date can't be read is left out. */
const date: v.GenericSchema<string> = v._standardSchema({
  ...v.custom<string>((value) => typeof value === 'string' && !Number.isNaN(Date.parse(value.slice(0, DAY_LENGTH)))),
  expects: 'date',
});

const transactionFields = {
  id,
  code: v.optional(id),
  description: v.string(),
  /** Negative for spending. */
  amount: v.number(),
  currency: v.string(),
  /** The dates are ISO texts in UTC; the customer is shown the two customer-facing ones. */
  date,
  dateWithTime: v.optional(v.string()),
  customerFacingDate: date,
  customerFacingDateTime: v.optional(v.string()),
  accountId: id,
  /** Absent or empty outside every cycle. */
  cycleId: v.optional(id),
  previousCycleId: v.optional(id),
  nextCycleId: v.optional(id),
  isMovableToPreviousCycle: v.optional(v.boolean()),
  isMovableToNextCycle: v.optional(v.boolean()),
  /** Counts only without a `category`. */
  categoryId: v.optional(id),
  category: given(category),
  excludedFromAnalysis: v.boolean(),
  excludedFromAnalysisReason: v.optional(v.fallback(v.enum(ExcludedFromAnalysisModels), ExcludedFromAnalysisModels.Other)),
  tagIds: v.optional(listOf(id)),
  brandId: v.optional(id),
  brandLogo: v.optional(v.string()),
};
type TransactionFields = v.InferOutput<v.ObjectSchema<typeof transactionFields, undefined>>;

/** A transaction as the service tells it. */
export interface ReceivedTransaction extends TransactionFields {
  properties?: ReceivedProperty[];
}

const text = { label: v.string(), value: v.string() };
const property = variantBy('type', {
  [DmmPropertyType.Date]: text,
  [DmmPropertyType.DateTime]: text,
  [DmmPropertyType.Text]: text,
  [DmmPropertyType.TransactionCycle]: {
    label: v.string(),
    value: record({ cycleMonth: v.number(), startDateUtc: v.string(), endDateUtc: v.string() }),
  },
  [DmmPropertyType.AccountDetail]: {
    label: v.string(),
    value: record({ accountId: id, accountNumber: id, accountName: v.string() }),
  },
  [DmmPropertyType.TransactionsHistory]: {
    label: v.string(),
    value: listOf(v.lazy((): v.GenericSchema<unknown, ReceivedTransaction> => transaction)),
  },
});
/** One line of what a transaction, an upcoming payment or a subscription tells about itself. */
export type ReceivedProperty = v.InferOutput<typeof property>;

export const properties = v.optional(listOf(property, knownBy('type', DmmPropertyType)));

export const transaction: v.GenericSchema<unknown, ReceivedTransaction> = record({ ...transactionFields, properties });
const transactions = listOf(transaction);

export const transactionsReply = record({ payload: record({ transactions }) });

export const searchReply = record({
  payload: record({ transactions, pagination: v.optional(record({ continuationToken: v.optional(v.string()) })) }),
});

const statistics = { transactionAmount: v.number(), transactionCount: v.optional(v.number()) };
export const statisticsReply = record({
  payload: record({
    globalStatistics: v.optional(record({ transactionAmount: v.number(), transactionCount: v.number() })),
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
  payload: record({ categorizationLevelResponse: v.optional(listOf(record({ cycleId: id, count: v.number() }))) }),
});

/** A message of the service's on a transaction. */
const insight = record({
  message: v.string(),
  subMessage: v.optional(v.string()),
  /** How long it shows, in seconds. */
  duration: v.optional(v.number()),
});
export type TransactionInsight = v.InferOutput<typeof insight>;
export const insightsReply = record({ insights: v.optional(listOf(insight)) });
