import { UserActions } from '@vantor/core/state';
import { closeFlow } from '@vantor/core/testing';
import { delay } from 'es-toolkit';
import type { ChatbotState } from '#state/ChatbotState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { selectAltMessage, selectHasContext } from '#state/selectors.ts';
import { saying, startAssistant } from '#testing/startAssistant.ts';

const failureTexts = {
  unanswered: 'Look it up',
  refused: 'Not done',
  sessionEnded: 'Sign in again',
  about: 'Your card',
  startAgain: 'Start again',
};
const action = { type: 'Authentication', authentication: { credentialType: 'Sms', smsMessage: '1' }, failureTexts } as const;
const security = { credentialOption: ['Sms'], credential: '1' };

beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => undefined);
});
afterEach(() => {
  closeFlow();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

type Answer = () => object | Promise<object>;

const open = async (alias: string | undefined, answers: Record<string, Answer> = {}) => {
  const assistant = startAssistant({
    GetUserData: () => ({ isEnrolled: true }),
    StartConversation: () => saying('Hello', { conversationId: 'new' }),
    ...answers,
  });
  const { store, pass } = assistant;
  store.dispatch(UserActions.updateUserInfo({ alias, sessionId: alias && 'open' }));
  store.dispatch(ChatbotActions.getInitialContextRequest());
  await pass();
  store.dispatch(ChatbotActions.startConversationRequest());
  await pass();
  const block = (localId: string) =>
    store.dispatch(ChatbotActions.cardManagementRequest({ localId, sentText: 'Block', security, failureTexts }));
  return { ...assistant, block };
};

test.each<[string, Answer, string]>([
  ['done', () => saying('It is done', { conversationId: 'former' }), 'It is done'],
  ['refused', () => Promise.reject('E1'), 'Not done'],
  ['refused with a reason', () => ({ errors: [{ errorMessage: 'The card is too old' }] }), 'The card is too old'],
  ['refused for the session', () => Promise.reject('SessionEnded'), 'Sign in again'],
  ['lost', () => Promise.resolve('no record'), 'Look it up'],
])('what became of a confirmation is told at once, or once in the customer’s next conversation: %s', async (_, answer, told) => {
  const ProcessAction = () => delay(50).then(answer);
  const { act, pass, conversation, chatbot } = await open('ana', { ProcessAction });
  act('heard', action);
  await pass(50);
  expect(conversation()).toEqual(['bot: Hello', `bot: ${told}`]);
  act('late', action);
  await pass();
  closeFlow();
  await pass(50);

  const conversations = [];
  for (const alias of [undefined, 'rui', 'ana', 'ana']) {
    const next = await open(alias);
    conversations.push(next.conversation());
    expect(next.chatbot().conversationId).toBe('new');
    closeFlow();
  }
  expect(conversations).toEqual([['bot: Hello'], ['bot: Hello'], ['bot: Hello', `bot: ${told}`], ['bot: Hello']]);
  expect(chatbot().messages.some(({ errorSending }) => errorSending)).toBe(false);
});

test('what became of a confirmation is told before the host’s question', async () => {
  const { store, act, pass, conversation } = await open('eva', { ProcessMessage: () => saying('12,50') });
  store.dispatch(ChatbotActions.setInitialContext({ contextMessage: 'My balance' }));
  act('due', action);
  store.dispatch(ChatbotActions.sendInitialContextRequest({ exitMessage: 'Leave' }));
  await pass();
  expect(conversation()).toEqual(['bot: Hello', 'bot: Not done', 'customer: My balance', 'bot: 12,50']);
});

test('neither the next step nor a new conversation keeps the customer from hearing what became of a confirmation', async () => {
  const context = { conversationalContext: 'Transfer' };
  const { store, act, pass, block, conversation, chatbot } = await open('ana', {
    CardManagement: ({ security: isConfirmed }: { security?: object } = {}) =>
      isConfirmed ? delay(50).then(() => ({ component: [], currentFlow: 'Block' })) : { component: [], currentFlow: 'Choose', ...context },
    ProcessAction: () => delay(100).then(() => saying('It is done')),
  });
  block('confirmed');
  store.dispatch(ChatbotActions.cardManagementRequest({ localId: 'next', sentText: 'Another card' }));
  await pass(50);
  const { transactional, chatContext }: ChatbotState = chatbot();
  expect([transactional.openConfirmations, transactional.currentFlow, chatContext.type]).toEqual([{}, 'Choose', 'Transfer']);
  expect(conversation()).toEqual(['bot: Hello', 'customer: Block', 'customer: Another card']); // nothing is said about nothing

  act('l', action);
  store.dispatch(ChatbotActions.resetConversation());
  await pass(100);
  expect(conversation()).toEqual([]);
  store.dispatch(ChatbotActions.startConversationRequest());
  await pass();
  expect(conversation()).toEqual(['bot: Hello', 'bot: Your card', 'bot: It is done']);
});

test('a code that was wrong is asked for again only where no other card can be meant', async () => {
  const security = { uiComponentType: 'Security' };
  const wrong = { component: [security, security, { uiComponentType: 'CardManagement' }], conversationalContext: 'Block' };
  const { store, pass, block, conversation, chatbot } = await open('ana', {
    CardManagement: ({ security: isConfirmed }: { security?: object } = {}) =>
      isConfirmed ? delay(50).then(() => wrong) : { component: [security] },
  });
  block('first');
  await pass(50);
  expect(conversation().slice(2)).toEqual(['bot: Security', 'bot: Security', 'bot: CardManagement']);
  block('again');
  store.dispatch(ChatbotActions.cardManagementRequest({ localId: 'next', sentText: 'Another card', cardId: 2 }));
  await pass(50);
  expect(conversation().slice(6)).toEqual([
    'customer: Another card',
    'bot: Security',
    'bot: Your card',
    'bot: CardManagement',
    'bot: Start again',
  ]);
  // Nor can a card be chosen under the open confirmation, for which a voice could be taken.
  expect([selectAltMessage(store.getState()), chatbot().chatContext.type]).toEqual([undefined, undefined]);
  expect(
    chatbot()
      .messages.slice(-4)
      .map(({ alreadyPlayed }) => alreadyPlayed),
  ).toEqual([false, true, true, true]);
});

test('a code that was wrong is asked for again also when the customer has opened a link meanwhile', async () => {
  const asking = { messages: [{ component: { uiComponentType: 'Authentication' } }] };
  const answers: Answer[] = [() => delay(50).then(() => asking), () => ({ messages: [] })];
  const { act, pass, conversation } = await open('ana', { ProcessAction: () => answers.shift()!() });
  act('confirmed', action);
  act('link', { type: 'SaveToHistory', label: 'See more' });
  await pass(50);
  expect(conversation()).toEqual(['bot: Hello', 'customer: See more', 'bot: Authentication']);
});

test('an outcome takes no newer confirmation’s place', async () => {
  const asking = (operationId: string) => ({ messages: [{ component: { uiComponentType: 'Authentication' } }], operationId });
  let isDown = true;
  const { store, act, send, pass, conversation, chatbot } = await open('ana', {
    ProcessMessage: () => (isDown ? Promise.reject('offline') : asking('newer')),
    ProcessAction: () => delay(50).then(() => asking('again')),
  });
  send('unsent', { type: 'Text', payload: 'Withdraw' });
  await pass();
  isDown = false;
  act('confirmed', action);
  store.dispatch(ChatbotActions.resendMessageRequest({ localId: 'unsent' }));
  await pass(50);
  expect(conversation().slice(2)).toEqual(['bot: Authentication', 'bot: Your card', 'bot: Start again']);
  expect(chatbot().transactional.operationId).toBe('newer');
});

test('an operation is over with its confirmation, also when what the customer says meanwhile doesn’t go out', async () => {
  const answers = [saying('How much?', { conversationalContext: 'Withdrawal' })];
  const { store, act, send, pass } = await open('ana', {
    ProcessMessage: () => answers.shift() ?? Promise.reject('offline'),
    ProcessAction: () => delay(50).then(() => saying('It is done')),
  });
  send('begun', { type: 'Text', payload: 'Withdraw' });
  await pass();
  expect(selectHasContext(store.getState())).toBe(true);
  act('confirmed', action);
  send('unsent', { type: 'Text', payload: 'Hello' });
  await pass(50);
  expect(selectHasContext(store.getState())).toBe(false);
});
