/** How a transfer reaches its receiver. */
export const MoneyTransferTypeEnum = {
  MBWAY: 'MBWAY',
  IBAN_NATIONAL: 'IBAN_NATIONAL',
  IBAN_INTERNATIONAL: 'IBAN_INTERNATIONAL',
  ACCOUNT: 'ACCOUNT',
  NONE: 'NONE',
} as const;
export type MoneyTransferTypeEnum = (typeof MoneyTransferTypeEnum)[keyof typeof MoneyTransferTypeEnum];
