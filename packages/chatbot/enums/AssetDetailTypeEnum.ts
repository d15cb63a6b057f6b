/** What a line on a banking asset tells. */
export const AssetDetailTypeEnum = {
  AccountingBalance: 'accountingBalance',
  AuthorizedBalance: 'authorizedBalance',
  CreditLimit: 'creditLimit',
  CapitalInDebt: 'capitalInDebt',
  Installment: 'installment',
  CapitalWithLiquidFees: 'capitalWithLiquidFees',
  LiquidFees: 'liquidFees',
  Debit: 'debit',
  TotalAmount: 'totalAmount',
  Currency: 'currency',
} as const;
export type AssetDetailTypeEnum = (typeof AssetDetailTypeEnum)[keyof typeof AssetDetailTypeEnum];
