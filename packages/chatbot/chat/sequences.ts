import type { ConversationMessage } from '#messages/index.ts';
import { messageKinds } from '#messages/messageKinds.ts';

/** Whether a bubble goes on where the one before ended. */
export const isSequential = (items: readonly ConversationMessage[], index: number): boolean => {
  const item = items[index];
  if (item?.isUserMessage) return items[index + 1]?.isUserMessage === true;
  const older = items[index - 1];
  if (!item || !older) return false;
  const isText = older.component.uiComponentType === 'Text' || older.component.uiComponentType === 'QuickReply';
  return isText && item.component.uiComponentType !== 'QuickReply' && older.isUserMessage === item.isUserMessage;
};

/** Whether another bubble of the same speaker follows, which stands closer. */
export const isContinued = (items: readonly ConversationMessage[], index: number): boolean => {
  const [item, newer] = [items[index], items[index + 1]];
  const isBubble = newer !== undefined && messageKinds[newer.component.uiComponentType] === 'bubble';
  return isBubble && Boolean(newer.isUserMessage) === Boolean(item?.isUserMessage);
};
