import { useTransfersContext } from '#transfers/TransfersProvider.tsx';
import { transferPayload } from './transferPayload.ts';
import { useMessageRedirect } from './useMessageRedirect.ts';

type Props = { data: { transferType?: string; cardAccountNumber?: string | number }; messageId: string };

/** Opens the host's transfer screen, filled in with what the customer has chosen in the conversation. */
export const MoneyTransferRedirect = ({ data, messageId }: Props) => {
  const transfers = useTransfersContext();
  useMessageRedirect(messageId, () => {
    const payload = transferPayload(data, transfers);
    if (!payload) {
      console.warn('Unexpected transfer type:', data.transferType);
      return undefined;
    }
    transfers.clearAllCachedValues();
    return { type: 'transactionTransfer', payload };
  });
  return null;
};
