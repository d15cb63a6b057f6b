import { MessageAnimate } from '#bubbles/MessageAnimate.tsx';
import type { MessageViewProps } from '../views.ts';
import { ChatSeeBalance } from './ChatSeeBalance.tsx';

export const BalanceMessage = ({ message: { component }, delay }: MessageViewProps<'SeeBalance'>) =>
  component.seeBalance && (
    <MessageAnimate renderDelay={delay}>
      <ChatSeeBalance item={component.seeBalance} />
    </MessageAnimate>
  );
