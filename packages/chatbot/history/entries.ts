import { DateFormats, formatDate } from '@vantor/core/utilities';
import { sortBy } from 'es-toolkit';
import type { HistoryConversation, ReceivedMessage } from '#messages/index.ts';

/** Names a conversation: when it began, and on which phone. */
export interface HistorySection {
  title: string;
  subtitle: string;
}
interface SectionEntry {
  messageId: string;
  section: HistorySection;
  isSection: true;
}
export interface MessageEntry extends ReceivedMessage {
  messageId: string;
  /** Its conversation's. */
  section: HistorySection;
  isSection?: undefined;
}
/** A row of the history. */
export type HistoryListEntry = SectionEntry | MessageEntry;

const timeOf = (date = ''): number => Date.parse(date) || 0;

/** The conversations one below the other, the oldest on top, each under its date. */
export const toHistoryEntries = (conversations: readonly HistoryConversation[], isFullMonth: boolean): HistoryListEntry[] => {
  const format = isFullMonth ? DateFormats.DD_MMMM_AAAA_HH_mm : DateFormats.DD_MMM_AAAA_HH_mm;
  const sorted = sortBy(conversations, [({ conversationStartDate }) => timeOf(conversationStartDate)]);
  return sorted.flatMap(({ conversationStartDate, deviceId: subtitle = '', messages }, place) => {
    const section = { title: formatDate(format, conversationStartDate), subtitle };
    const heading: HistoryListEntry[] = [{ messageId: `section-${place}`, section, isSection: true }];
    const rows = sortBy(messages, [({ createdOn }) => timeOf(createdOn)]).map((message, index): HistoryListEntry =>
      Object.assign({}, message, { messageId: message.messageId ?? `message-${place}-${index}`, section }),
    );
    return heading.concat(rows);
  });
};
