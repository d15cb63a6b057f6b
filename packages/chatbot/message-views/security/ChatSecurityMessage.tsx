import { DesignSystemDate } from '@component-factory/base/dates';
import type { Confirmation, SimpleCredentialType } from '@vantor/business-kit/credentials';
import { useThrottleCallback } from '@vantor/core/screen-kit/hooks';
import { SecurityValidation } from '@vantor/core/security';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { v4 as uuid } from 'uuid';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import type { BotFlow, ConversationMessage } from '#messages/index.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { useTakeMessage } from '#state/useTakeMessage.ts';
import { MessageCard } from '../MessageCard.tsx';
import { answersOf, toAuthentication } from './answers.ts';
import { useSmsLabel } from './useSmsLabel.ts';

export interface ChatSecurityMessageProps {
  messageId: string;
  /** A simple, combined or fallback credential type. */
  authenticationType?: string;
  /** The asked positions of the customer's code, joined by "-". */
  credential?: string;
  multiChannelPositions?: string[];
  /** Says where the code was sent that came with the message. */
  smsMessage?: string;
  /** The steps on cards go on with it. */
  nextFlow?: BotFlow;
  /** What the message came with. By now the conversation may be about something else. */
  confirms?: ConversationMessage['confirms'];
  /** Nothing can be confirmed meanwhile. */
  isHidden?: boolean;
  /** The customer's codes go to somebody else's phone: they are being told what to do. */
  onWrongNumber?: () => void;
}

const CONFIRM = 'Confirmar';

/** Has the customer confirm what the assistant is about to do. */
export const ChatSecurityMessage = ({
  messageId,
  authenticationType,
  credential,
  multiChannelPositions,
  smsMessage,
  nextFlow,
  confirms,
  isHidden = false,
  onWrongNumber,
}: ChatSecurityMessageProps) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { sendAction } = useChatTurns();
  const takeMessage = useTakeMessage();
  const { operationId, ...card } = confirms ?? {};
  const getSmsLabel = useSmsLabel({ messageId, authenticationType, smsMessage, operationId });

  const { callback: tellWrongNumber } = useThrottleCallback(() => {
    onWrongNumber?.();
    sendAction({ type: ActionFlowTypeModelEnum.WrongNumber, label: t('chatbot.security.notMyNumber') });
  });
  const getDetail = async (type: SimpleCredentialType) => {
    if (type === 'Sms') return { phoneNumber: await getSmsLabel() };
    const positions = multiChannelPositions?.length ? multiChannelPositions : credential?.split('-');
    return { phoneNumber: '', multiChannelPositions: (type === 'MultiChannelPositions' && positions) || [] };
  };
  const confirm = async (confirmation: Confirmation) => {
    if (isHidden) return false;
    if (!takeMessage(messageId)) return true; // confirmed already
    const { credentialType } = confirmation;
    const failureTexts = {
      unanswered: t('chatbot.security.unanswered'),
      refused: t('chatbot.security.refused'),
      sessionEnded: t('chatbot.security.sessionEnded'),
      about: t('chatbot.security.about', { time: DesignSystemDate().format('HH:mm') }),
      startAgain: t('chatbot.security.startAgain'),
    };
    if (nextFlow) {
      const { positions, sms } = answersOf(confirmation);
      const security = { credentialOption: [credentialType], credential: positions?.join('-') ?? sms };
      dispatch(ChatbotActions.cardManagementRequest({ ...card, localId: uuid(), nextFlow, sentText: CONFIRM, security, failureTexts }));
    } else {
      const authentication = toAuthentication(confirmation);
      sendAction({ type: ActionFlowTypeModelEnum.Authentication, authentication, operationId, failureTexts });
    }
    return true;
  };
  return (
    <MessageCard isHidden={isHidden}>
      <SecurityValidation
        hideCancelButton
        onGetAuthenticationType={async () => ({ authenticationType })}
        onGetAuthenticationDetail={getDetail}
        onValidate={confirm}
        onPressPhoneNumberIncorrect={tellWrongNumber}
      />
    </MessageCard>
  );
};
