import { amount, id, known, listOf, numeric, rawId, record } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { TransactionStatus } from '#enums/TransactionStatus.ts';
import { account } from './accounts.ts';
import { vault } from './vaults.ts';

const sum = v.optional(amount);

/** Who can give or take the money. */
export const transferContextReply = record({
  accounts: v.optional(listOf(account), []),
  vaults: v.optional(listOf(vault), []),
});
export type TransferContext = v.InferOutput<typeof transferContextReply>;

const accountSide = given(record({ accountNumber: given(id) }));

/** What a transfer would do. */
const transferSimulationInformation = record({
  /** The customer confirms it: it has to be there. */
  amount: v.number(),
  commissions: sum,
  /** One side is a current account. */
  isAccountingTransfer: v.optional(v.boolean(), false),
  creditVault: given(record({ id: numeric, balanceAfterTransaction: sum })),
  debitVault: given(record({ id: given(numeric), balanceAfterTransaction: sum })),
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
const notedSide = given(record({ id: given(rawId), vaultId: given(numeric), amount: v.fallback(v.optional(v.number()), Number.NaN) }));
export const executeTransferReply = v.pipe(
  record({ success, status, creditTransactionHistory: notedSide, debitTransactionHistory: notedSide }),
  v.transform((reply) => {
    const isNoted = reply.creditTransactionHistory ?? reply.debitTransactionHistory;
    const isSuccess = reply.success ?? (isNoted ? true : undefined);
    return { ...reply, success: judge(isSuccess, reply.status ?? (isSuccess ? OK : undefined)) };
  }),
);
export type ExecutedTransfer = v.InferOutput<typeof executeTransferReply>;

/** Of a rule or a subscription. */
export const outcomeReply = v.pipe(
  record({
    success,
    status,
    /** The vault that the rule has created. */
    creditVault: given(record({ id: numeric })),
  }),
  v.transform((reply) => ({ ...reply, success: judge(reply.success, reply.status) })),
);

export const scheduleSimulationReply = record({
  information: v.optional(
    record({
      currency: given(v.string()),
      commissions: sum,
      creditVault: given(record({ id: numeric })),
    }),
    {},
  ),
});

export const suggestionsReply = record({ needValuePerWeek: given(v.number()), needValuePerMonth: given(v.number()) });
export type CalculateSuggestions = v.InferOutput<typeof suggestionsReply>;

export const amountSuggestionsReply = record({ transferAmountSuggestions: v.optional(listOf(v.number()), []) });
