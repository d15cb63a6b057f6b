import { useEffect, useEffectEvent, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { ConversationMessage, MessageComponent } from '#messages/index.ts';
import { useMessagesDelayContext } from './MessagesDelayContext.ts';

const textOf = (component: MessageComponent): string | undefined => {
  switch (component.uiComponentType) {
    case 'Text':
    case 'UserInput':
    case 'Transactions':
      return component.text?.text;
    case 'QuickReply':
      return component.quickReply?.text;
    case 'ConfirmationMessage':
      return component.confirmationMessage?.text;
    case 'Unsure':
      return component.unsure?.text;
    default:
      return undefined;
  }
};

/** A screen reader says each answer as it comes, in one go: a second announcement would cut off the first. */
export const useReadAnswers = (items: readonly ConversationMessage[]): void => {
  const { messagesQueue } = useMessagesDelayContext();
  const newest = messagesQueue.at(-1)?.messageId;
  const said = useRef<ReadonlySet<string>>(new Set());
  const read = useEffectEvent(() => {
    if (!newest) return;
    const coming = new Set(messagesQueue.map(({ messageId }) => messageId));
    const answer = items.filter(({ messageId, isUserMessage }) => !isUserMessage && coming.has(messageId) && !said.current.has(messageId));
    said.current = coming;
    const text = answer.flatMap(({ component }) => textOf(component) ?? []).join(' ');
    if (text) AccessibilityInfo.announceForAccessibility(text);
  });
  useEffect(() => read(), [newest]);
};
