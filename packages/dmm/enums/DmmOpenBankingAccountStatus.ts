/** The consent under which an account at another bank is read. */
export const DmmOpenBankingAccountStatus = {
  /** Ended. */
  Inactive: 'Inactive',
  /** Being renewed. */
  Loading: 'Loading',
  Active: 'Active',
} as const;
export type DmmOpenBankingAccountStatus = (typeof DmmOpenBankingAccountStatus)[keyof typeof DmmOpenBankingAccountStatus];
