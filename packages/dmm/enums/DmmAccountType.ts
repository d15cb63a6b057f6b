/** The kind of one of the customer's own accounts. */
export const DmmAccountType = {
  DDA: 'DDA',
  CreditCard: 'CreditCard',
  PrePaidCard: 'PrePaidCard',
  SodexoPrePaidCard: 'SodexoPrePaidCard',
  GenericCard: 'GenericCard',
} as const;
export type DmmAccountType = (typeof DmmAccountType)[keyof typeof DmmAccountType];
