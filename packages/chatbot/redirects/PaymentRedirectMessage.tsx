import type { UIComponentTypeEnum } from '#enums/UIComponentTypeEnum.ts';
import type { ConversationMessage } from '#messages/index.ts';
import { amountOf } from './amountOf.ts';
import { useMessageRedirect } from './useMessageRedirect.ts';

/** By these the host knows its payment screens. */
const TRANSACTION_IDS = {
  ServicePayment: '3',
  MobilePayment: '167',
  ShopPayment: '163',
  OthersPayment: '500167',
  CreditCardPayment: '354',
  PrePaidCardPayment: '330',
  PublicServicesPayment: '400167',
  SocialSecurityPayment: '166',
} as const satisfies Partial<Record<UIComponentTypeEnum, string>>;
export type PaymentType = keyof typeof TRANSACTION_IDS;

/** Opens the host's screen for a payment, with what is to be paid where the screen takes it. */
export const PaymentRedirectMessage = ({ type, message }: { type: PaymentType; message: ConversationMessage }) => {
  const { component, messageId } = message;
  useMessageRedirect(messageId, () => {
    const transactionId = TRANSACTION_IDS[type];
    const isFilledIn = type === 'ServicePayment' || type === 'ShopPayment';
    const { entity, reference, ...amount } = ('paymentService' in component && component.paymentService) || {};
    const payload = isFilledIn ? { transactionId, amount: amountOf(amount), entity, reference } : { transactionId };
    return { type: 'transactionByPayment', payload };
  });
  return null;
};
