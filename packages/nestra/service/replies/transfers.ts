import { id, known, listOf, record } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { TransactionStatus } from '#enums/TransactionStatus.ts';
import { account } from './accounts.ts';
import { vault } from './vaults.ts';

const number = v.optional(v.number());

/** Who can give or take the money. */
export const transferContextReply = record({
  accounts: v.optional(listOf(account), []),
  vaults: v.optional(listOf(vault), []),
});
export type TransferContext = v.InferOutput<typeof transferContextReply>;

const accountSide = v.optional(record({ accountNumber: v.optional(id) }));

/** What a transfer would do. */
const transferSimulationInformation = record({
  amount: v.number(),
  commissions: number,
  /** One side is a current account. */
  isAccountingTransfer: v.optional(v.boolean(), false),
  creditVault: v.optional(record({ id: v.number(), balanceAfterTransaction: number })),
  debitVault: v.optional(record({ id: number, balanceAfterTransaction: number })),
  creditAccount: accountSide,
  debitAccount: accountSide,
});
export type TransferSimulationInformation = v.InferOutput<typeof transferSimulationInformation>;
export const transferSimulationReply = record({ information: transferSimulationInformation });

// `success` says of a change that it is made or refused; it is missing where the answer leaves that open. Nothing that is told beside it
// makes a change fail: it would be tried again.
const success = v.optional(v.boolean());
const status = known(TransactionStatus);

const { OK, PROCESSING, TOSTOREANDFOWARDFORM } = TransactionStatus;
const maybeMade = new Set<TransactionStatus | undefined>([OK, PROCESSING, TOSTOREANDFOWARDFORM]);

/** Only both together say that a change is made, and it is refused only when neither speaks for it. */
const judge = (isSuccess?: boolean, told?: TransactionStatus): boolean | undefined => {
  if (isSuccess && told === OK) return true;
  const isOpen = isSuccess || maybeMade.has(told) || (isSuccess === undefined && !told);
  return isOpen ? undefined : false;
};

export const closeVaultReply = record({ success: v.optional(v.boolean(), true) });

/** What a side has noted; `vaultId` is its vault. */
const notedSide = given(record({ id: given(id), vaultId: given(v.number()) }));
export const executeTransferReply = v.pipe(
  record({ success, status, creditTransactionHistory: notedSide, debitTransactionHistory: notedSide }),
  v.transform((reply) => {
    const isNoted = reply.creditTransactionHistory ?? reply.debitTransactionHistory;
    const isSuccess = reply.success ?? (isNoted ? true : undefined);
    return { ...reply, success: judge(isSuccess, reply.status ?? (isSuccess ? OK : undefined)) };
  }),
);

/** Of a rule or a subscription. */
export const outcomeReply = v.pipe(
  record({
    success,
    status,
    /** The vault that the rule has created. */
    creditVault: given(record({ id: v.number() })),
  }),
  v.transform((reply) => ({ ...reply, success: judge(reply.success, reply.status) })),
);

export const scheduleSimulationReply = record({
  information: v.optional(
    record({
      currency: v.optional(v.string()),
      commissions: number,
      creditVault: v.optional(record({ id: v.number() })),
    }),
    {},
  ),
});

export const suggestionsReply = record({ needValuePerWeek: number, needValuePerMonth: number });
export type CalculateSuggestions = v.InferOutput<typeof suggestionsReply>;

export const amountSuggestionsReply = record({ transferAmountSuggestions: v.optional(listOf(v.number()), []) });
