import { type ReactNode, useEffect, useMemo, useState } from 'react';
import type { ConversationMessage, MessageComponent } from '#messages/index.ts';
import { type MessageDelay, MessagesDelayContext } from './MessagesDelayContext.ts';
import { useFlattenedMessages } from './useFlattenedMessages.ts';

const UNIT = 100;
/** Time for the last message to move in. */
const ENTRANCE = 1000;
const NONE: readonly MessageDelay[] = [];

const weightOf = (component: MessageComponent): number => {
  switch (component.uiComponentType) {
    case 'Text':
      return component.text?.buttons?.length ? 2 : 1;
    case 'QuickReply':
      return 2;
    case 'Unknown':
      return 0;
    default:
      return 1;
  }
};

/** The messages of an answer come one after the other. */
export const createMessagesQueue = (items: readonly ConversationMessage[]): readonly MessageDelay[] => {
  if (items.at(-1)?.isUserMessage) return NONE;
  let delay = 0;
  return items
    .filter(({ isNewMessage }) => isNewMessage)
    .map(({ messageId, component }) => {
      delay += UNIT * weightOf(component);
      return { messageId, delay };
    });
};

/** Says when each message of the latest answer comes. Once all have come, none waits: a view that is drawn again shows at once. */
export const MessagesDelayProvider = ({ children }: { children: ReactNode }) => {
  const items = useFlattenedMessages();
  const coming = useMemo(() => createMessagesQueue(items), [items]);
  const { messageId: last, delay: end = 0 } = coming.at(-1) ?? {};
  const [lastThatCame, setLastThatCame] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setLastThatCame(last), end + ENTRANCE);
    return () => clearTimeout(timer);
  }, [last, end]);

  const messagesQueue = last === lastThatCame ? NONE : coming;
  const value = useMemo(() => {
    const delays = new Map(messagesQueue.map(({ messageId, delay }) => [messageId, delay]));
    return { messagesQueue, getDelayById: (messageId: string) => delays.get(messageId) ?? 0 };
  }, [messagesQueue]);
  return <MessagesDelayContext value={value}>{children}</MessagesDelayContext>;
};
