import { createContext, useContext } from 'react';

export interface MessageDelay {
  messageId: string;
  /** Milliseconds until the message comes. */
  delay: number;
}

export interface MessagesDelayContextValue {
  /** Oldest first. */
  messagesQueue: readonly MessageDelay[];
  getDelayById: (messageId: string) => number;
}

/** Outside the chat every message comes at once. */
export const MessagesDelayContext = createContext<MessagesDelayContextValue>({ messagesQueue: [], getDelayById: () => 0 });

export const useMessagesDelayContext = () => useContext(MessagesDelayContext);
