/** How gathering the accounts at other banks ended. */
export const OpenBankingAccountsStatus = {
  NoStatus: 'NoStatus',
  Error: 'Error',
  PartialError: 'PartialError',
  Success: 'Success',
} as const;
export type OpenBankingAccountsStatus = (typeof OpenBankingAccountsStatus)[keyof typeof OpenBankingAccountsStatus];
