import type { ChatbotSettings, HistoryConversation } from './contracts.ts';
import type { Context } from './script/Block.ts';

export interface Customer {
  alias: string;
  isEnrolled: boolean;
  hasAcceptedLatestTerms: boolean;
  settings: ChatbotSettings;
  /** The phone can tell that something has happened. */
  hasNotifications: boolean;
  /** By id, the next one first. */
  unreadBroadcasts: string[];
  conversationId: string;
  /** With all that was said in it. */
  conversation: HistoryConversation;
  earlierConversations: HistoryConversation[];
  /** The customer knew the assistant before all that is noted here. */
  hasPast: boolean;
  /** What the assistant wants to know. */
  context?: Context;
  /** What a code is to confirm; it serves once. */
  operation?: { id: string; doneBlock: string };
  /** A person is to call back. */
  callBack?: { workItemId: string; operationId: string; pollsLeft: number };
  /** What the customer has said so far of a transfer or withdrawal. */
  order: { amount: number; receiver: string };
  blockedCards: Set<string>;
}

type Start = Partial<Pick<Customer, 'isEnrolled' | 'hasAcceptedLatestTerms' | 'unreadBroadcasts' | 'hasPast'>>;

/** By the first word of the alias: "new" and "new-2" start alike. Any other customer knows the assistant well. */
export const STARTS: Readonly<Record<string, Start>> = {
  new: { isEnrolled: false, hasAcceptedLatestTerms: false, unreadBroadcasts: [], hasPast: false },
  terms: { hasAcceptedLatestTerms: false },
};

const createConversation = (): HistoryConversation => ({
  conversationStartDate: new Date().toISOString(),
  deviceId: 'Telemóvel',
  messages: [],
});

const createCustomer = (alias: string): Customer => ({
  alias,
  isEnrolled: true,
  hasAcceptedLatestTerms: true,
  settings: { playAudio: true, autoSendAudioMessage: false },
  hasNotifications: false,
  unreadBroadcasts: ['summer', 'night'],
  conversationId: crypto.randomUUID(),
  conversation: createConversation(),
  earlierConversations: [],
  hasPast: true,
  order: { amount: 0, receiver: '' },
  blockedCards: new Set(),
  ...STARTS[alias.split('-')[0] ?? ''],
});

const customers = new Map<string, Customer>();

export const findCustomer = (alias: string): Customer => {
  const customer = customers.get(alias) ?? createCustomer(alias);
  customers.set(alias, customer);
  return customer;
};

/** Leaves all that was open. */
export const startConversation = (customer: Customer, conversationId: string = crypto.randomUUID()): void => {
  if (customer.conversation.messages.length > 0) customer.earlierConversations.push(customer.conversation);
  Object.assign(customer, { conversationId, conversation: createConversation(), context: undefined, operation: undefined });
};
