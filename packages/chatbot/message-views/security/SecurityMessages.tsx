import type { MessageViewProps } from '../views.ts';
import { ChatSecurityMessage } from './ChatSecurityMessage.tsx';

/** A step on cards is to be confirmed, until the conversation goes on. */
export const SecurityMessage = ({ message: { component, messageId, isNewMessage } }: MessageViewProps<'Security'>) => {
  const { credentialOption = [], ...security } = component.security ?? {};
  return isNewMessage && <ChatSecurityMessage {...security} messageId={messageId} authenticationType={credentialOption[0]} />;
};

export const AuthenticationMessage = ({ message: { component, messageId, isNewMessage } }: MessageViewProps<'Authentication'>) => {
  const { credentialType, ...authentication } = component.authentication ?? {};
  return isNewMessage && <ChatSecurityMessage {...authentication} messageId={messageId} authenticationType={credentialType} />;
};
