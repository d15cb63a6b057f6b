/** What a banking asset is; the texts on balances are grouped by it. */
export const AssetTypeModel = {
  Account: 'Account',
  CreditCard: 'CreditCard',
  PrepaidCard: 'PrepaidCard',
  Investment: 'Investment',
  Saving: 'Saving',
  Loan: 'Loan',
  OtherCards: 'OtherCards',
} as const;
export type AssetTypeModel = (typeof AssetTypeModel)[keyof typeof AssetTypeModel];
