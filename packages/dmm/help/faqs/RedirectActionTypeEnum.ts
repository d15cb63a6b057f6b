/** Where an answer can lead. */
export const RedirectActionTypeEnum = {
  NONE: 'None',
  UPDATE_PAYMENT_DAY: 'UpdatePaymentDay',
  UPDATE_CYCLE_TRANSACTION: 'UpdateCycleTransaction',
  EXCLUDE_TRANSACTION: 'ExcludeTransaction',
  CATEGORIZE: 'Categorize',
  SUBSCRIPTIONS: 'Subscriptions',
  SELECT_ACCOUNT_AGREGGATION: 'SelectBankAndCreateConsent',
  UPDATE_ACCOUNTS: 'AddAccountsToContext',
} as const;
export type RedirectActionTypeEnum = (typeof RedirectActionTypeEnum)[keyof typeof RedirectActionTypeEnum];
