/*
 * Chooses by operation type which component opens the host's screen; the chosen one draws nothing
 * and does its work in an effect. The operation's data is passed on as it came, except for the
 * card's id, and the message's id goes along so that the redirect can take that message out of the
 * conversation before leaving.
 */
import { memo } from 'react';
import { OperationTypeEnum } from '#enums/OperationTypeEnum.ts';
import type { NativeOperation } from '#messages/index.ts';
import { ChangeCreditLimitRedirect } from './ChangeCreditLimitRedirect.tsx';
import { ChangeCreditPaymentDayRedirect } from './ChangeCreditPaymentDayRedirect.tsx';
import { ChangeCreditPaymentRedirect } from './ChangeCreditPaymentRedirect.tsx';
import { MoneyTransferRedirect } from './MoneyTransferRedirect.tsx';

/** Leads to the host's screen for an operation, where it has one. */
export const NativeRedirectOperation = memo(({ data, messageId }: { data: NativeOperation; messageId: string }) => {
  const { operationType, operationData = {} } = data;
  switch (operationType) {
    case OperationTypeEnum.ChangeCreditLimit: {
      // '7' becomes 7, while a missing or empty id is passed on as it is; `Number` would turn
      // those into NaN or 0.
      const cardId = operationData.cardId && Number(operationData.cardId);
      return <ChangeCreditLimitRedirect data={{ ...operationData, cardId }} messageId={messageId} />;
    }
    case OperationTypeEnum.MoneyTransfer:
      return <MoneyTransferRedirect data={operationData} messageId={messageId} />;
    case OperationTypeEnum.ChangeCreditPaymentOption:
      return <ChangeCreditPaymentRedirect data={operationData} messageId={messageId} />;
    case OperationTypeEnum.ChangeCreditPaymentDay:
      return <ChangeCreditPaymentDayRedirect data={operationData} messageId={messageId} />;
    // An operation without a screen, such as BlockCard, starts no redirect, so its message isn't
    // taken out.
    default:
      return null;
  }
});
