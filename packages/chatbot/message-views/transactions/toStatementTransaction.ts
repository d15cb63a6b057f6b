import type { Movement } from '#messages/index.ts';

const toText = (value: string | number | undefined) => String(value ?? '');
const toAmount = (decimal: string | number | undefined, text: string | number | undefined) =>
  typeof decimal === 'number' ? decimal.toFixed(2) : toText(decimal ?? text);

/** A movement as the host's screen reads it: texts alone. */
export const toStatementTransaction = (movement: Movement) => ({
  amountAfterTransaction: toAmount(movement.afterTransactionBalanceDecimal, movement.afterTransactionBalance),
  categoryCode: toText(movement.category),
  credit: movement.credit ? '1' : '0',
  ctaAssocNbr: toText(movement.ctaAssocNbr),
  invoiceNotificationKey: toText(movement.chaveH2H),
  logoDashboard: toText(movement.logoDashboard),
  logoDetail: toText(movement.logoDetail),
  merchantId: toText(movement.merchantId),
  movementKey: toText(movement.movementKey),
  movNumber: toText(movement.movNumber),
  numDoc: toText(movement.numDoc),
  pageNumber: toText(movement.pageNumber),
  systemDate: toText(movement.systemDate),
  transactionAmount: toAmount(movement.amountDecimal, movement.amount),
  transactionCode: toText(movement.transactionCode),
  transactionDate: toText(movement.transactionDate),
  transactionDescription: toText(movement.description),
  valueDate: toText(movement.date),
});
