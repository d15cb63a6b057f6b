import { ChangeCreditLimitRedirect, PaymentRedirectMessage, type PaymentType } from '#redirects/index.ts';
import type { MessageViewProps } from './views.ts';

export const PaymentMessage = ({ message }: MessageViewProps<PaymentType>) => (
  <PaymentRedirectMessage type={message.component.uiComponentType} message={message} />
);

export const CreditLimitMessage = ({ message: { component, messageId } }: MessageViewProps<'ChangeCreditLimit'>) =>
  component.changeCreditLimit && <ChangeCreditLimitRedirect data={component.changeCreditLimit} messageId={messageId} />;
