import { type ComponentType, memo } from 'react';
import { messageViews, type MessageViewProps } from '#message-views/views.ts';
import { keyOf } from './flattenMessages.ts';
import { useMessagesDelayContext } from './MessagesDelayContext.ts';

/** One message, by its type. */
export const ChatMessage = memo(({ message, ...place }: Omit<MessageViewProps, 'delay'>) => {
  const { getDelayById } = useMessagesDelayContext();
  const View = messageViews[message.component.uiComponentType] as ComponentType<MessageViewProps> | undefined;
  // The list draws another message in the same place; what was opened or typed there is this one's.
  return View && <View key={keyOf(message)} message={message} delay={getDelayById(message.messageId)} {...place} />;
});
