import { useIsMounted } from '@vantor/core/screen-kit/hooks';
import { useRef } from 'react';
import { useStore } from 'react-redux';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import { CBService } from '#service/CBService.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';

interface SmsOptions {
  messageId: string;
  authenticationType?: string;
  smsMessage?: string;
  operationId?: string;
}

/** Tells where the customer's code went. The first one may have come with the message; any other is sent now. */
export const useSmsLabel = ({ messageId, authenticationType = '', smsMessage, operationId }: SmsOptions) => {
  const store = useStore<ChatbotRootState>();
  const isMounted = useIsMounted();
  const firstSmsDetail = useRef(authenticationType === 'Sms');

  const isOpen = () =>
    isMounted() && store.getState().appState.chatbot.messages.some((message) => message.messageId === messageId && message.isNewMessage);

  return async (): Promise<string | undefined> => {
    if (firstSmsDetail.current) {
      firstSmsDetail.current = false;
      return smsMessage;
    }
    const { messages } = await CBService.processAction({
      action: { type: ActionFlowTypeModelEnum.SendAuthenticationSms, sendAuthenticationSms: { credentialType: authenticationType } },
      operationId,
    });
    const [component, ...others] = messages.map((message) => message.component);
    if (component?.uiComponentType === 'Authentication') return component.authentication?.smsMessage;
    // The service has something else to say; by now the customer may have, too.
    if (component && isOpen()) store.dispatch(ChatbotActions.pushNewBotMessage({ components: [component, ...others] }));
    return '';
  };
};
