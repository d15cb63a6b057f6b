import { id, known, listOf, record } from '@vantor/core/answers';
import * as v from 'valibot';
import { TransactionStatus } from '#enums/TransactionStatus.ts';
import { account } from './accounts.ts';
import { transactionHistory } from './events.ts';
import { vault } from './vaults.ts';

const number = v.optional(v.number());

/** Who can give or take the money. */
export const transferContextReply = record({
  accounts: v.optional(listOf(account), []),
  vaults: v.optional(listOf(vault), []),
});

const accountSide = v.optional(record({ accountNumber: v.optional(id) }));

/** What a transfer would do. */
const transferSimulationInformation = record({
  amount: v.number(),
  commissions: number,
  /** One side is a current account. */
  isAccountingTransfer: v.optional(v.boolean(), false),
  creditVault: v.optional(record({ id: v.number(), balanceAfterTransaction: number })),
  debitVault: v.optional(record({ balanceAfterTransaction: number })),
  creditAccount: accountSide,
  debitAccount: accountSide,
});
export type TransferSimulationInformation = v.InferOutput<typeof transferSimulationInformation>;
export const transferSimulationReply = record({ information: transferSimulationInformation });

/** It is done unless the answer denies it. */
const success = v.optional(v.boolean(), true);
/** What is told beside the outcome. Whatever is wrong with it, the change is done: as a failure it would be tried again. */
const aside = <const Schema extends v.GenericSchema<unknown, unknown>>(schema: Schema) => v.fallback(v.optional(schema), undefined);

export const closeVaultReply = record({ success });
export const executeTransferReply = record({
  success,
  creditTransactionHistory: aside(transactionHistory),
  debitTransactionHistory: aside(transactionHistory),
});

/** Of a rule or a subscription. It is done only with `success` and the status "OK": what comes out as `success` is both. */
export const outcomeReply = v.pipe(
  record({
    success: v.optional(v.boolean(), false),
    status: known(TransactionStatus),
    /** The vault that the rule has created. */
    creditVault: aside(record({ id: v.number() })),
  }),
  v.transform((reply) => ({ ...reply, success: reply.success && reply.status === TransactionStatus.OK })),
);

export const scheduleSimulationReply = record({
  information: record({
    currency: v.optional(v.string()),
    commissions: number,
    creditVault: v.optional(record({ id: v.number() })),
  }),
});
export type ScheduleSimulationInformation = v.InferOutput<typeof scheduleSimulationReply>['information'];

export const suggestionsReply = record({ needValuePerWeek: number, needValuePerMonth: number });
export type CalculateSuggestions = v.InferOutput<typeof suggestionsReply>;

export const amountSuggestionsReply = record({ transferAmountSuggestions: v.optional(listOf(v.number()), []) });
