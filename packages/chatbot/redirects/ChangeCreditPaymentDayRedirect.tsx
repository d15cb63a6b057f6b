import { useMessageRedirect } from './useMessageRedirect.ts';

/** Opens the host's screen for the day on which a credit card is paid. */
export const ChangeCreditPaymentDayRedirect = ({ data, messageId }: { data: { accountId?: string | number }; messageId: string }) => {
  useMessageRedirect(messageId, () => ({ type: 'changeCreditPaymentDay', payload: { accountSequence: data.accountId } }));
  return null;
};
