import { fields, type Operations } from '../../operation.ts';
import type { HistoryConversation } from '../contracts.ts';
import type { Customer } from '../Customer.ts';
import { conversationsBefore } from '../conversationsBefore.ts';
import { humming } from '../humming.ts';
import { spokenText } from '../messages.ts';
import { reads } from '../visit.ts';

const notedConversations = ({ earlierConversations, conversation }: Customer) => [...earlierConversations, conversation];

export const historyOperations: Operations = {
  GetChatbotHistory: reads((visit) => {
    const { dateStart, dateEnd } = fields(visit.data, { dateStart: 'text', dateEnd: 'text' });
    const isWithin = ({ conversationStartDate: start, messages }: HistoryConversation) =>
      messages.length > 0 && Date.parse(start) >= Date.parse(dateStart) && Date.parse(start) <= Date.parse(dateEnd);
    const before = visit.customer.hasPast ? conversationsBefore(visit) : [];
    return { conversationHistory: [...before, ...notedConversations(visit.customer)].filter(isWithin) };
  }),

  GetMessageAudio: reads(({ customer, data }) => {
    const { messageId } = fields(data, { messageId: 'text' });
    const messages = notedConversations(customer).flatMap((conversation) => conversation.messages);
    const message = messages.find((known) => known.messageId === messageId);
    return { message: message && humming(spokenText(message)) };
  }),
};
