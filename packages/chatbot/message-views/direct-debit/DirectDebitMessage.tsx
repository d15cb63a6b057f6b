/*
 * Puts a message's direct debits into the chat with its render delay; pressable keeps its default,
 * so they can be pressed.
 */
import { MessageAnimate } from '#bubbles/MessageAnimate.tsx';
import type { MessageViewProps } from '../views.ts';
import { ChatDirectDebit } from './ChatDirectDebit.tsx';

export const DirectDebitMessage = ({ message, delay }: MessageViewProps<'DirectDebit'>) => (
  <MessageAnimate renderDelay={delay}>
    <ChatDirectDebit data={message.component.directDebit} />
  </MessageAnimate>
);
