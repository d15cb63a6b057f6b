import { fields, type Operations, ServiceError } from '../../operation.ts';
import type { ConversationResponse } from '../contracts.ts';
import { goTo, hear } from '../conversation.ts';
import { startConversation } from '../Customer.ts';
import { findBlock, findBlockByWords } from '../script/index.ts';
import { reads, textOf, type Visit } from '../visit.ts';
import { actions } from './actions.ts';

/** A payload can be the address of a page that the customer has just opened. */
const blockOf = (payload: string) => {
  if (findBlock(payload)) return payload;
  return /^\w+:/.test(payload) ? 'visited' : 'unsure';
};

/** Where a message of each type leads. */
const messageTypes: Readonly<Record<string, (payload: string, visit: Visit) => string>> = {
  Text: (payload, { customer }) => customer.context?.take?.(payload, customer) ?? findBlockByWords(payload),
  Linked: blockOf,
  Faq: blockOf,
  AutomaticBallonText: blockOf,
};

const find = <Value>(values: Readonly<Record<string, Value>>, type: string): Value => {
  const value = Object.hasOwn(values, type) ? values[type] : undefined;
  if (!value) throw new ServiceError('UNKNOWN_ACTION', `The assistant knows no action "${type}"`);
  return value;
};

const readAction = ({ data }: Visit) => {
  const { action } = fields(data, { action: 'record' });
  return { action, ...fields(action, { type: 'text' }) };
};

export const conversationOperations: Operations = {
  StartConversation: reads((visit): ConversationResponse => {
    const { customer, data } = visit;
    const { settings } = fields(data, { settings: 'record' });
    customer.hasNotifications = settings.pushNotificationsActive === true;
    startConversation(customer);
    return goTo(visit, 'greeting');
  }),

  ProcessMessage: reads((visit): ConversationResponse => {
    const { action, type } = readAction(visit);
    const written = textOf(action.payload);
    const block = find(messageTypes, type)(written, visit);
    const sentMessageId = type === 'AutomaticBallonText' ? undefined : hear(visit.customer, textOf(action.label) || written);
    return { ...goTo({ ...visit, written }, block), sentMessageId };
  }),

  ProcessAction: reads((visit): ConversationResponse => {
    const { action, type } = readAction(visit);
    const act = find(actions, type);
    const label = textOf(action.label);
    const sentMessageId = label ? hear(visit.customer, label) : undefined;
    return { ...act(visit, action), sentMessageId };
  }),
};
