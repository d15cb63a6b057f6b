import { ChatMinorMessage } from '#bubbles/ChatMinorMessage.tsx';
import { MessageAnimate } from '#bubbles/MessageAnimate.tsx';
import type { MessageViewProps } from './views.ts';

export const MinorMessage = ({ message, delay }: MessageViewProps<'MinorMessage'>) => (
  <MessageAnimate animated={delay > 0} renderDelay={delay}>
    <ChatMinorMessage items={message.component.minorMessage} />
  </MessageAnimate>
);
