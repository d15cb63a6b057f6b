import type { ConversationMessage } from '#messages/index.ts';

/** Whether a bubble goes on where the one before ended. */
export const isSequential = (items: readonly ConversationMessage[], index: number): boolean => {
  const item = items[index];
  if (item?.isUserMessage) return items[index + 1]?.isUserMessage === true;
  const older = items[index - 1];
  if (!item || !older) return false;
  const isText = older.component.uiComponentType === 'Text' || older.component.uiComponentType === 'QuickReply';
  return isText && item.component.uiComponentType !== 'QuickReply' && older.isUserMessage === item.isUserMessage;
};
