import { createPdf } from '../../createPdf.ts';
import { fields, type Operations } from '../../operation.ts';
import type { Broadcast, ChatbotSettings, ChatbotTermsDocument, UserDataReply } from '../contracts.ts';
import { tell } from '../conversation.ts';
import type { Customer } from '../Customer.ts';
import { broadcasts } from '../data/broadcasts.ts';
import { terms, TERMS_ID } from '../data/terms.ts';
import { botMessages } from '../messages.ts';
import { button, question, text } from '../script/components.ts';
import { reads, type Visit } from '../visit.ts';

/** The customer agrees to the document that was shown. */
const accept = (change: (customer: Customer) => void) =>
  reads(({ customer, data }) => {
    const { termsAndConditionsId } = fields(data, { termsAndConditionsId: 'text' });
    const accepted = termsAndConditionsId === TERMS_ID;
    if (accepted) change(customer);
    return { accepted };
  });

const nextBroadcast = (visit: Visit): Broadcast[] => {
  const { customer, say } = visit;
  const [id = ''] = customer.unreadBroadcasts;
  const broadcast = broadcasts[id];
  if (!broadcast) return [];
  const { news, question: asked, answer, block } = broadcast;
  const messages = botMessages([text(say(news.pt, news.en)), question(say(asked.pt, asked.en), button(say(answer.pt, answer.en), block))]);
  return [{ ...tell(visit, messages), broadcastId: id, sentMessageId: crypto.randomUUID() }];
};

export const customerOperations: Operations = {
  GetUserData: reads(({ customer }): UserDataReply => ({
    isEnrolled: customer.isEnrolled,
    acceptedLastTermsAndConditions: customer.hasAcceptedLatestTerms,
    customerName: 'Marta',
    settings: customer.settings,
    totalBroadcastMessages: customer.unreadBroadcasts.length,
  })),

  UpdateSettings: reads(({ customer, data }): ChatbotSettings => {
    const { playAudio, autoSendAudioMessage } = fields(data, { playAudio: 'flag', autoSendAudioMessage: 'flag' });
    customer.settings = { playAudio, autoSendAudioMessage };
    return customer.settings;
  }),

  GetTermsAndConditionsDocument: reads(({ say }): ChatbotTermsDocument => ({
    termsAndConditionsId: TERMS_ID,
    content: createPdf(terms.map(({ pt, en }) => say(pt, en))),
  })),
  EnrollUser: accept((customer) => Object.assign(customer, { isEnrolled: true, hasAcceptedLatestTerms: true })),
  AcceptTermsAndConditions: accept((customer) => Object.assign(customer, { hasAcceptedLatestTerms: true })),

  GetBroadcastMessages: reads((visit) => ({ broadcasts: nextBroadcast(visit) })),
};
