import type { MoneyTransferTypeEnum } from '#enums/MoneyTransferTypeEnum.ts';

/** By these the host knows its transfer screens. */
export const transferTransactionIds: Readonly<Record<MoneyTransferTypeEnum, string>> = {
  NONE: '0',
  MBWAY: '2647',
  IBAN_NATIONAL: '4',
  IBAN_INTERNATIONAL: '686',
  ACCOUNT: '322',
};
