import { MessageAnimate } from '#bubbles/MessageAnimate.tsx';
import { ChatPanelsCarousel } from '#links/ChatPanelsCarousel.tsx';
import { useTTSContext } from '#speech/TTSContext.ts';
import type { MessageViewProps } from './views.ts';

export const PanelsMessage = ({ message, delay }: MessageViewProps<'PanelsCarousel'>) => {
  const { stopTTS } = useTTSContext();
  return (
    <MessageAnimate animated={delay > 0} renderDelay={delay}>
      <ChatPanelsCarousel items={message.component.panelsCarousel?.panels} stopTTS={stopTTS} />
    </MessageAnimate>
  );
};
