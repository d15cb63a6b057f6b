import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { ConversationMessage } from '#messages/index.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { isAnswered } from '#state/panelMessages.ts';
import type { MessageViewProps } from '../views.ts';
import { ChatSecurityMessage, type ChatSecurityMessageProps } from './ChatSecurityMessage.tsx';

interface OpenFormProps extends Omit<ChatSecurityMessageProps, 'messageId' | 'confirms' | 'isHidden' | 'onWrongNumber'> {
  message: ConversationMessage;
}

/** Shows until the conversation goes on, and not while the assistant answers something else that the customer has said. */
const OpenForm = ({ message, ...security }: OpenFormProps) => {
  const isHidden = useSelector(({ appState }: ChatbotRootState) => isAnswered(appState.chatbot.messages, message));
  const [hasHelp, setHasHelp] = useState(false); // about a wrong number: it is read on while the assistant answers
  const { messageId, isNewMessage, confirms } = message;
  if (!isNewMessage && !hasHelp) return null;
  const state = { messageId, confirms, isHidden: isHidden || !isNewMessage };
  return <ChatSecurityMessage {...security} {...state} onWrongNumber={() => setHasHelp(true)} />;
};

/** A step on cards is to be confirmed. */
export const SecurityMessage = ({ message }: MessageViewProps<'Security'>) => {
  const { credentialOption = [], ...security } = message.component.security ?? {};
  return <OpenForm {...security} message={message} authenticationType={credentialOption[0]} />;
};

export const AuthenticationMessage = ({ message }: MessageViewProps<'Authentication'>) => {
  const { credentialType, ...authentication } = message.component.authentication ?? {};
  return <OpenForm {...authentication} message={message} authenticationType={credentialType} />;
};
