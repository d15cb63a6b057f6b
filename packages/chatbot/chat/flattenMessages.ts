import { weakMapMemoize } from '@reduxjs/toolkit';
import { DateFormats, formatDate } from '@vantor/core/utilities';
import { UIComponentTypeEnum } from '#enums/UIComponentTypeEnum.ts';
import type { ConversationMessage } from '#messages/index.ts';

/** Of a turn of the customer's the local one: the service's comes later. */
export const keyOf = ({ localId, messageId }: ConversationMessage): string => localId ?? messageId;

// Worked out once for each message: the list is made anew with every change.
const dayOf = weakMapMemoize(({ createdOn }: ConversationMessage) => new Date(createdOn).toDateString());
const createDateSeparator = weakMapMemoize((message: ConversationMessage, isFullMonth: boolean): ConversationMessage => {
  const format = isFullMonth ? DateFormats.DD_MMMM_AAAA_HH_mm : DateFormats.DD_MMM_AAAA_HH_mm;
  return {
    messageId: `before-${keyOf(message)}`,
    createdOn: message.createdOn,
    isNewMessage: false,
    alreadyPlayed: true,
    component: {
      uiComponentType: UIComponentTypeEnum.MinorMessage,
      minorMessage: [{ text: formatDate(format, message.createdOn) }],
    },
  };
});

/** The conversation as a list, oldest first: each day begins with its date. */
export const flattenMessages = (messages: readonly ConversationMessage[], isFullMonth: boolean): ConversationMessage[] => {
  const days = new Set<string>();
  return messages.flatMap((message) => {
    const day = dayOf(message);
    if (days.has(day)) return message;
    days.add(day);
    return [createDateSeparator(message, isFullMonth), message];
  });
};
