import { useMessageRedirect } from './useMessageRedirect.ts';

type Props = { data: { accountId?: string | number; chosenPaymentOption?: string }; messageId: string };

/** By these the host knows how a credit card is paid. */
const PERCENTAGE = 0;
const OTHER = 1;

/** Opens the host's screen for how a credit card is paid. */
export const ChangeCreditPaymentRedirect = ({ data: { accountId, chosenPaymentOption }, messageId }: Props) => {
  useMessageRedirect(messageId, () => ({
    type: 'changeCreditPayment',
    payload: { accountSequence: accountId, cardPaymentOptionId: chosenPaymentOption === 'Percentagem' ? PERCENTAGE : OTHER },
  }));
  return null;
};
