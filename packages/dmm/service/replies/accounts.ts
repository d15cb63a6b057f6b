import { amount, id, known, listOf, record, tellLosses } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { DmmAccountType } from '#enums/DmmAccountType.ts';
import { DmmOpenBankingAccountStatus } from '#enums/DmmOpenBankingAccountStatus.ts';
import { DmmOpenBankingAccountType } from '#enums/DmmOpenBankingAccountType.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { flag, label, otherId, text } from './fields.ts';

const mark = given(v.boolean(), false);

const accountFields = {
  id,
  name: label,
  number: otherId,
  /** The lines of the number as shown. */
  detailNumber: given(
    v.union([
      listOf(id),
      v.pipe(
        id,
        v.transform((line) => [line]),
      ),
    ]),
  ),
  /** Absent when it isn't shown. */
  balance: v.optional(amount),
  /** Euros when absent. */
  currency: text,
  isVisibleAccount: mark,
  /** Chosen for the analysis. */
  isSelectedAccount: mark,
  /** The account that manages this one, such as a card's. */
  managementAccountId: otherId,
};

const account = record({
  ...accountFields,
  dmmAccountType: v.fallback(v.enum(DmmAccountType), DmmAccountType.GenericCard),
  isMain: flag,
  /** The picture of the account or card, which the module adds. */
  image: text,
  /** On a card: its identifier. */
  fiid: otherId,
  /** On a card: the id of its account. */
  parent: otherId,
});
export type DmmAccount = v.InferOutput<typeof account>;

const openBankingAccount = record({
  ...accountFields,
  accountType: v.fallback(v.enum(DmmOpenBankingAccountType), DmmOpenBankingAccountType.NotSupported),
  /** The `aisCode` of its bank. */
  bankCode: otherId,
  status: known(DmmOpenBankingAccountStatus),
  isActiveAccount: mark,
  /** When the consent ends. */
  expirationDateTimeUtc: text,
  consentId: otherId,
});
export type DmmOpenBankingAccount = v.InferOutput<typeof openBankingAccount>;

export const accounts = tellLosses(
  record({
    accounts: v.optional(listOf(account)),
    openBankingAccounts: v.optional(listOf(openBankingAccount)),
    openBankingAccountsStatus: v.fallback(v.enum(OpenBankingAccountsStatus), OpenBankingAccountsStatus.NoStatus),
  }),
  'openBankingAccounts',
  { openBankingAccountsStatus: OpenBankingAccountsStatus.PartialError },
);
export type AccountsReply = v.InferOutput<typeof accounts>;
export const accountsReply = record({ payload: accounts });
export type GetAccountsResponse = v.InferOutput<typeof accountsReply>;

const bank = record({
  aisCode: id,
  name: text,
  logoUrl: text,
  /** Handed to the host, as received, when a consent is renewed. */
  aggregationFlow: v.optional(v.unknown()),
});
export type OpenBankingBank = v.InferOutput<typeof bank>;
export const banksReply = record({ payload: record({ openBankingBanks: v.optional(listOf(bank)) }) });

const consentStatus = record({ accountId: id, consentId: otherId, status: v.enum(DmmOpenBankingAccountStatus) });
export type ConsentStatus = v.InferOutput<typeof consentStatus>;

export const consentStatusReply = record({ payload: record({ openBankingAccountStatuses: listOf(consentStatus) }) });
