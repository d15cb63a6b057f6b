/** The kind of an account at another bank. */
export const DmmOpenBankingAccountType = {
  DDA: 'DDA',
  NotSupported: 'NotSupported',
} as const;
export type DmmOpenBankingAccountType = (typeof DmmOpenBankingAccountType)[keyof typeof DmmOpenBankingAccountType];
