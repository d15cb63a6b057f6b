import { listOf, record } from '@vantor/core/answers';
import * as v from 'valibot';
import { flag, list, money, number, text, textOrNumber } from '../fields.ts';

/** What the host's auto-complete is asked, as the service wrote it. */
const beneficiaryQuery = record({
  autoCompleteId: textOrNumber,
  autoCompleteName: text,
  /** "Favourite" marks a favourite. */
  autoCompleteType: text,
  transactions: v.optional(listOf(record({ transferType: text }))),
});
export type BeneficiaryQuery = v.InferOutput<typeof beneficiaryQuery>;

const balloonText = record({ ballonType: text, id: textOrNumber });
export const moneyToTransfer = record({
  value: text,
  valueDecimal: number,
  beneficiaries: list(beneficiaryQuery),
  beneficiaryName: text,
  balloonTexts: list(balloonText),
});
export type MoneyToTransfer = v.InferOutput<typeof moneyToTransfer>;

export const moneyToTransferSimulation = record({
  operationCostDecimal: number,
  operationCost: text,
  /** The transfer can be made. */
  transferSimulation: flag,
});

export const setupMoneyTransfer = record({
  /** The receiver's, as the customer said it. */
  name: text,
  amount: money,
  canTransferMbWay: flag,
});
export type SetupMoneyTransferData = v.InferOutput<typeof setupMoneyTransfer>;

const recipient = record({
  /** Without its prefix. */
  telephone: text,
  prefix: text,
  transferType: text,
});
export type TransferRecipient = v.InferOutput<typeof recipient>;
export const beneficiariesMoneyTransfer = record({ beneficiaries: list(beneficiaryQuery), recipients: list(recipient) });
export type BeneficiariesMoneyTransfer = v.InferOutput<typeof beneficiariesMoneyTransfer>;
