import type { RequestState } from '#constants/RequestState.ts';
import type { DmmAccountType } from '#enums/DmmAccountType.ts';
import type { DmmOpenBankingAccountStatus } from '#enums/DmmOpenBankingAccountStatus.ts';
import type { DmmOpenBankingAccountType } from '#enums/DmmOpenBankingAccountType.ts';
import type { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import type { NormalizedCollection } from '../normalize.ts';

interface AccountFields {
  id: string;
  name: string;
  number?: string;
  /** The lines of the number as shown. */
  detailNumber?: string[];
  /** Absent when it isn't shown. */
  balance?: number;
  /** Euros when absent. */
  currency?: string;
  isVisibleAccount: boolean;
  /** Chosen for the analysis. */
  isSelectedAccount: boolean;
  /** The account that manages this one, such as a card's. */
  managementAccountId?: string;
}

/** An account or card of the customer's at the bank. */
export interface DmmAccount extends AccountFields {
  dmmAccountType: DmmAccountType;
  isMain?: boolean;
  /** The picture of the account or card, which the module adds. */
  image?: string;
  /** On a card: its identifier. */
  fiid?: string;
  /** On a card: the id of its account. */
  parent?: string;
}

/** An account at another bank, read under a consent. */
export interface DmmOpenBankingAccount extends AccountFields {
  accountType: DmmOpenBankingAccountType;
  /** The `aisCode` of its bank. */
  bankCode?: string;
  status?: DmmOpenBankingAccountStatus;
  isActiveAccount: boolean;
  /** When the consent ends. */
  expirationDateTimeUtc?: string;
  consentId?: string;
}

/** An account as the lists show it, whichever its bank. */
export interface AccountData extends AccountFields {
  isMain?: boolean;
  /** The picture of the account or card, or the logo of the other bank. */
  image?: string;
  /** Only of another bank. */
  bankName?: string;
}

export interface OpenBankingBank {
  aisCode: string;
  name?: string;
  logoUrl?: string;
  /** Handed to the host, as received, when a consent is renewed. */
  aggregationFlow?: unknown;
}

/** A request that may be limited to some accounts. */
export interface AccountFilterRequest {
  filterAccountIds?: string[];
}

export interface AccountsReply {
  accounts?: DmmAccount[];
  openBankingAccounts?: DmmOpenBankingAccount[];
  openBankingAccountsStatus: OpenBankingAccountsStatus;
}

export interface GetAccountsResponse {
  payload: AccountsReply;
}

export interface OwnAccounts {
  normalizedAccounts: NormalizedCollection<DmmAccount>;
  requestState: RequestState;
}

export interface OpenBankingAccounts {
  normalizedAccounts: NormalizedCollection<DmmOpenBankingAccount>;
  requestState: RequestState;
  openBankingAccountsStatus: OpenBankingAccountsStatus;
  /** The banks by `aisCode`; absent until they were read. */
  extraBankData?: Record<string, OpenBankingBank>;
}

export interface AccountsState {
  accounts: OwnAccounts;
  openBankingAccounts: OpenBankingAccounts;
  /** The accounts that the dashboard's figures are limited to; none for no limit. */
  accountsFilteredSelected: string[];
  accountsSettings: { isNextCycle: boolean };
  /** Whether accounts at other banks are offered. */
  isOicActive: boolean;
}
