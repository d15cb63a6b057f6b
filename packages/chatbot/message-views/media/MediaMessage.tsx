import { MessageAnimate } from '#bubbles/MessageAnimate.tsx';
import type { MessageViewProps } from '../views.ts';
import { ChatMediaImage } from './ChatMediaImage.tsx';

export const MediaMessage = ({ message, delay }: MessageViewProps<'Media'>) => (
  <MessageAnimate animated={delay > 0} renderDelay={delay}>
    <ChatMediaImage urlImage={message.component.media?.mediaUrl} />
  </MessageAnimate>
);
