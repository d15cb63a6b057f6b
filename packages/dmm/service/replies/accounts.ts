import type { DmmOpenBankingAccountStatus } from '#enums/DmmOpenBankingAccountStatus.ts';
import type { AccountsReply, DmmAccount, DmmOpenBankingAccount, OpenBankingBank } from '#state/accounts/types.ts';
import { id, list, optional, payloadOf, record } from '../readers.ts';

export const accounts = record<AccountsReply>({
  accounts: optional(list(record<DmmAccount>({ id, managementAccountId: optional(id), parent: optional(id) }))),
  openBankingAccounts: optional(
    list(record<DmmOpenBankingAccount>({ id, managementAccountId: optional(id), bankCode: optional(id), consentId: optional(id) })),
  ),
});
export const accountsReply = payloadOf(accounts);

export const banksReply = payloadOf(
  record<{ openBankingBanks?: OpenBankingBank[] }>({ openBankingBanks: optional(list(record<OpenBankingBank>({ aisCode: id }))) }),
);

export interface ConsentStatus {
  accountId: string;
  consentId?: string;
  status: DmmOpenBankingAccountStatus;
}

export const consentStatusReply = payloadOf(
  record<{ openBankingAccountStatuses: ConsentStatus[] }>({
    openBankingAccountStatuses: list(record<ConsentStatus>({ accountId: id, consentId: optional(id) })),
  }),
);
