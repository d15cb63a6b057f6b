/** Why a transaction is left out of the analysis. */
export const ExcludedFromAnalysisModels = {
  TransferBetweenDmmAccounts: 'TransferBetweenDmmAccounts',
  CreditCardPayment: 'CreditCardPayment',
  PrePaidPayment: 'PrePaidPayment',
  CashAdvance: 'CashAdvance',
  /** The customer's own choice; the others are the service's. */
  ExcludedByCustomer: 'ExcludedByCustomer',
  /** Stands for all that this version doesn't know. */
  Other: 'Other',
} as const;
export type ExcludedFromAnalysisModels = (typeof ExcludedFromAnalysisModels)[keyof typeof ExcludedFromAnalysisModels];
