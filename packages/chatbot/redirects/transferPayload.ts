import { MoneyTransferTypeEnum } from '#enums/MoneyTransferTypeEnum.ts';
import { isBeneficiary, type TransferReceiver } from '#transfers/receivers.ts';
import type { TransferRecord } from '#transfers/TransfersProvider.tsx';
import { transferTransactionIds } from './transferTransactionIds.ts';

const { MBWAY } = MoneyTransferTypeEnum;
const isTransferType = (type = ''): type is MoneyTransferTypeEnum => Object.hasOwn(transferTransactionIds, type);

/** What the host's transfer screen fills in of a receiver. It asks for a number that isn't known. */
export const receiverPayload = (receiver: TransferReceiver) => {
  if (isBeneficiary(receiver)) return { autoComplete: receiver, selectedBeneficiaryDestination: receiver.accountNumber };
  const { name: contactName, phoneNumber, prefix: phonePrefix } = receiver;
  return { transactionId: transferTransactionIds.MBWAY, ...(phoneNumber && { mbwayContact: { contactName, phoneNumber, phonePrefix } }) };
};

type Transfer = { transferType?: string; cardAccountNumber?: string | number };

/** What the host's transfer screen is opened with; nothing for a kind of transfer that it doesn't have. */
export const transferPayload = (
  { transferType, cardAccountNumber }: Transfer,
  { amount, targetReceiver }: Pick<TransferRecord, 'amount' | 'targetReceiver'>,
): object | undefined => {
  if (!isTransferType(transferType)) return undefined;
  const transactionId = transferTransactionIds[transferType];
  const isMbWay = transferType === MBWAY;
  const hasReceiver = targetReceiver && (isMbWay || isBeneficiary(targetReceiver)); // a phone number gets money by MB WAY only
  if (!hasReceiver) return { amount, transactionId };
  return {
    amount,
    comission: 0,
    ...(isMbWay && { transactionId, cardAccountNumber }),
    ...(isBeneficiary(targetReceiver) && { hasErrors: false }),
    ...receiverPayload(targetReceiver),
  };
};
