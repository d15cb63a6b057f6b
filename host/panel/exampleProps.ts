import { goalLink } from '../services/nestra/data/accounts.ts';

const props = (additionalProps: object) => JSON.stringify(additionalProps);

/** Additional properties worth trying, by what they do. */
export const exampleProps: Readonly<Record<string, string>> = {
  'The assistant gets a question': props({ chatbot: { contextMessage: 'Qual é o meu saldo?' } }),
  'The assistant opens at a block': props({ chatbot: { contextBlockId: 'cards', contextMessage: 'Cartões' } }),
  'The assistant starts anew': props({ isChatbotFirstStart: true }),
  'The assistant is opened by the notification of a call': props({
    pushNotification: { serviceId: 'service-1', conversationId: 'conversation-1', notificationId: 'notification-1' },
  }),
  'The vaults open at a goal': props({ nestra: goalLink }),
  'The vaults open with another account': props({ nestra: { accountId: 100467 } }),
};
