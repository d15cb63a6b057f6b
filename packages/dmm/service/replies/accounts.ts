import { id, known, listOf, record } from '@vantor/core/answers';
import * as v from 'valibot';
import { DmmAccountType } from '#enums/DmmAccountType.ts';
import { DmmOpenBankingAccountStatus } from '#enums/DmmOpenBankingAccountStatus.ts';
import { DmmOpenBankingAccountType } from '#enums/DmmOpenBankingAccountType.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';

const accountFields = {
  id,
  name: v.string(),
  number: v.optional(id),
  /** The lines of the number as shown. */
  detailNumber: v.optional(listOf(v.string())),
  /** Absent when it isn't shown. */
  balance: v.optional(v.number()),
  /** Euros when absent. */
  currency: v.optional(v.string()),
  isVisibleAccount: v.boolean(),
  /** Chosen for the analysis. */
  isSelectedAccount: v.boolean(),
  /** The account that manages this one, such as a card's. */
  managementAccountId: v.optional(id),
};

const account = record({
  ...accountFields,
  dmmAccountType: v.fallback(v.enum(DmmAccountType), DmmAccountType.GenericCard),
  isMain: v.optional(v.boolean()),
  /** The picture of the account or card, which the module adds. */
  image: v.optional(v.string()),
  /** On a card: its identifier. */
  fiid: v.optional(id),
  /** On a card: the id of its account. */
  parent: v.optional(id),
});
export type DmmAccount = v.InferOutput<typeof account>;

const openBankingAccount = record({
  ...accountFields,
  accountType: v.fallback(v.enum(DmmOpenBankingAccountType), DmmOpenBankingAccountType.NotSupported),
  /** The `aisCode` of its bank. */
  bankCode: v.optional(id),
  status: known(DmmOpenBankingAccountStatus),
  isActiveAccount: v.boolean(),
  /** When the consent ends. */
  expirationDateTimeUtc: v.optional(v.string()),
  consentId: v.optional(id),
});
export type DmmOpenBankingAccount = v.InferOutput<typeof openBankingAccount>;

export const accounts = record({
  accounts: v.optional(listOf(account)),
  openBankingAccounts: v.optional(listOf(openBankingAccount)),
  openBankingAccountsStatus: v.fallback(v.enum(OpenBankingAccountsStatus), OpenBankingAccountsStatus.NoStatus),
});
export type AccountsReply = v.InferOutput<typeof accounts>;
export const accountsReply = record({ payload: accounts });
export type GetAccountsResponse = v.InferOutput<typeof accountsReply>;

const bank = record({
  aisCode: id,
  name: v.optional(v.string()),
  logoUrl: v.optional(v.string()),
  /** Handed to the host, as received, when a consent is renewed. */
  aggregationFlow: v.optional(v.unknown()),
});
export type OpenBankingBank = v.InferOutput<typeof bank>;
export const banksReply = record({ payload: record({ openBankingBanks: v.optional(listOf(bank)) }) });

const consentStatus = record({ accountId: id, consentId: v.optional(id), status: v.enum(DmmOpenBankingAccountStatus) });
export type ConsentStatus = v.InferOutput<typeof consentStatus>;

export const consentStatusReply = record({ payload: record({ openBankingAccountStatuses: listOf(consentStatus) }) });
