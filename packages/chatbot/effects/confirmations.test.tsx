import { UserActions } from '@vantor/core/state';
import { closeFlow } from '@vantor/core/testing';
import { delay } from 'es-toolkit';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { saying, startAssistant } from '#testing/startAssistant.ts';

const action = { type: 'Authentication', authentication: { credentialType: 'Sms', smsMessage: '1' }, unanswered: 'Look it up' } as const;

beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => undefined);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const open = async (alias: string, confirm?: () => Promise<object>) => {
  const assistant = startAssistant({
    GetUserData: () => ({ isEnrolled: true }),
    StartConversation: () => saying('Hello', { conversationId: 'new' }),
    ...(confirm && { ProcessAction: confirm }),
  });
  const { store, pass } = assistant;
  store.dispatch(UserActions.updateUserInfo({ alias, sessionId: 'open' }));
  store.dispatch(ChatbotActions.getInitialContextRequest());
  await pass();
  store.dispatch(ChatbotActions.startConversationRequest());
  await pass();
  return assistant;
};

test.each([
  ['done', async () => saying('It is done', { conversationId: 'former' }), 'It is done'],
  ['lost', () => Promise.reject('timeout'), 'Look it up'],
])('what was confirmed before the conversation closed is told in the customer’s next one, once: %s', async (_, answer, told) => {
  const { act, pass } = await open('ana', () => delay(50).then(answer));
  act('l', action);
  await pass();
  closeFlow();
  await pass(50);

  const conversations = [];
  for (const alias of ['rui', 'ana', 'ana']) {
    const { conversation, chatbot } = await open(alias);
    conversations.push(conversation());
    expect(chatbot().conversationId).toBe('new');
    closeFlow();
  }
  expect(conversations).toEqual([['bot: Hello'], ['bot: Hello', `bot: ${told}`], ['bot: Hello']]);
});

test('a confirmation without an answer may have been carried out, so it isn’t told as a failure', async () => {
  const { store, act, pass, conversation, chatbot } = await open('ana');
  act('l', action);
  await pass();
  const security = { credentialOption: ['Sms'], credential: '1' };
  store.dispatch(ChatbotActions.cardManagementRequest({ localId: 'c', sentText: 'Block', security, unanswered: 'See your cards' }));
  await pass();
  expect(conversation()).toEqual(['bot: Hello', 'bot: Look it up', 'customer: Block', 'bot: See your cards']);
  expect(chatbot().messages.some(({ errorSending }) => errorSending)).toBe(false);
});
