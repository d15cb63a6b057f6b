import { convertCurrencyToValue } from '@vantor/core/utilities';
import { useMessageRedirect } from './useMessageRedirect.ts';

type Props = { data: { cardId?: string | number; newCreditLimitAmount?: string | number }; messageId: string };

/** Opens the host's screen for a card's credit limit, with the new one. */
export const ChangeCreditLimitRedirect = ({ data: { cardId, newCreditLimitAmount }, messageId }: Props) => {
  useMessageRedirect(messageId, () => ({
    type: 'changeCreditLimit',
    payload: { amount: convertCurrencyToValue(newCreditLimitAmount), cardAccountId: cardId },
  }));
  return null;
};
