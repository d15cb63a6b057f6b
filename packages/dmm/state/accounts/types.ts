import type { RequestState } from '#constants/RequestState.ts';
import type { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import type { NormalizedCollection } from '../normalize.ts';
import type { DmmAccount, DmmOpenBankingAccount, OpenBankingBank } from '#service/replies/accounts.ts';

export type { DmmAccount, DmmOpenBankingAccount, OpenBankingBank, AccountsReply, GetAccountsResponse } from '#service/replies/accounts.ts';

type AccountFields = Pick<DmmAccount, keyof DmmAccount & keyof DmmOpenBankingAccount>;

/** An account as the lists show it, whichever its bank. */
export interface AccountData extends AccountFields {
  isMain?: boolean;
  /** The picture of the account or card, or the logo of the other bank. */
  image?: string;
  /** Only of another bank. */
  bankName?: string;
}

/** A request that may be limited to some accounts. */
export interface AccountFilterRequest {
  filterAccountIds?: string[];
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
