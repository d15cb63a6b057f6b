import { ChatBalloonBody, type ChatBalloonProps } from '@component-factory/components';
import { useChatBalloonTheme } from './useChatBalloonTheme.ts';

/** One message of the assistant's conversation. */
export const ChatBalloon = (props: ChatBalloonProps) => <ChatBalloonBody {...props} look={useChatBalloonTheme()} />;
