import { known, record } from '@vantor/core/answers';
import * as v from 'valibot';
import { OperationTypeEnum } from '#enums/OperationTypeEnum.ts';
import { number, text, textOrNumber } from '../fields.ts';

export const paymentService = record({ value: text, valueDecimal: number, entity: text, reference: text });
export type PaymentService = v.InferOutput<typeof paymentService>;

export const changeCreditLimit = record({ cardId: textOrNumber, newCreditLimitAmount: textOrNumber });

export const nativeRedirect = record({
  operationType: known(OperationTypeEnum),
  /** Which fields there are follows from the operation. */
  operationData: v.optional(
    record({
      cardId: textOrNumber,
      newCreditLimitAmount: textOrNumber,
      /** One of `MoneyTransferTypeEnum`. */
      transferType: text,
      cardAccountNumber: textOrNumber,
      accountId: textOrNumber,
      chosenPaymentOption: text,
    }),
  ),
});
export type NativeOperation = v.InferOutput<typeof nativeRedirect>;

/** The customer waits to be called back by a person. */
export const humanFallBack = record({ workItemId: textOrNumber });

/** Asks for a request to be repeated. */
export const nextRequest = record({
  /** One of `ActionFlowTypeModelEnum`. */
  action: text,
  nextRequestInMilliseconds: number,
});
