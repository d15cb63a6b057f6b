import { withTheme, type WithTheme } from '@component-factory/base';
import { ChatBalloonBody } from './ChatBalloonBody.tsx';
import type { ChatBalloonProps } from './types.ts';

const Balloon = ({ theme, ...props }: ChatBalloonProps & { theme: WithTheme<'chatBalloon'> }) => (
  <ChatBalloonBody {...props} look={theme.chatBalloon} />
);

/** One message of a conversation. */
export const ChatBalloon = withTheme('chatBalloon')(Balloon);
