import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { ErrorHub } from '@vantor/core/errors';
import { UserActions } from '@vantor/core/state';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { selectAltMessage } from '#state/selectors.ts';
import { saying, startAssistant } from '#testing/startAssistant.ts';

beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => undefined);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  ErrorHub.removeTopic('fatal');
});

const session = { alias: 'ana', sessionId: 'session' };
const text = (payload: string) => ({ type: 'Text', payload }) as const;

test('a conversation, from the greeting to the second answer', async () => {
  const configuration = { keyboardSettings: { layout: 'Number', open: true }, requiresExitConfirmation: true };
  const { store, pass, send, chatbot, conversation, requests } = startAssistant({
    StartConversation: () => saying('Hello', { conversationId: 'c1' }),
    ProcessMessage: ({ action }) =>
      (action as { payload: string }).payload === 'Pay'
        ? saying('How much?', {
            sentMessageId: 7,
            operationId: 'o1',
            conversationalContext: 'amount',
            contextualConfiguration: configuration,
          })
        : saying('Done', { sentMessageId: 8 }),
  });
  store.dispatch(UserActions.updateUserInfo({ alias: 'ana', language: 'PT' }));
  store.dispatch(ChatbotActions.togglePushNotificationsActive({ pushNotificationsActive: true }));
  store.dispatch(ChatbotActions.startConversationRequest());
  await pass();
  send('l1', text('Pay'));
  expect(chatbot()).toMatchObject({
    botMessageStatus: BotMessageStatus.Loading,
    messages: [{ isNewMessage: false }, { isNewMessage: true }],
  });
  await pass();
  expect(chatbot()).toMatchObject({
    botMessageStatus: BotMessageStatus.Success,
    chatContext: { type: 'amount', configuration },
    messages: [{}, { messageId: '7', sent: true, isNewMessage: false }, { sentMessageId: '7', isNewMessage: true }],
  });
  send('l2', text('12'));
  await pass();
  expect(conversation()).toEqual(['bot: Hello', 'customer: Pay', 'bot: How much?', 'customer: 12', 'bot: Done']);
  expect(chatbot()).toMatchObject({ chatContext: {}, transactional: { operationId: undefined } });

  const metadata = { alias: 'ana', languageCode: 'PT' };
  expect(requests).toEqual([
    ['StartConversation', { settings: { pushNotificationsActive: true }, metadata }],
    ['ProcessMessage', { action: text('Pay'), conversationId: 'c1', metadata }],
    ['ProcessMessage', { action: text('12'), conversationId: 'c1', operationId: 'o1', metadata }],
  ]);
});

test('a turn that failed can be sent again', async () => {
  const answers = { ProcessMessage: (): unknown => Promise.reject(new Error('offline')) };
  const { store, pass, send, chatbot, conversation } = startAssistant(answers);
  send('l1', text('Hi'));
  await pass();
  expect(chatbot()).toMatchObject({ botMessageStatus: BotMessageStatus.Error, messages: [{ errorSending: true }] });
  answers.ProcessMessage = () => saying('Hello');
  store.dispatch(ChatbotActions.resendMessageRequest({ localId: 'l1' }));
  expect(chatbot().messages).toMatchObject([{ errorSending: false }]);
  await pass();
  expect(conversation()).toEqual(['customer: Hi', 'bot: Hello']);
  expect(ErrorHub.getTopicValue('fatal')).toBeUndefined();
});

const late = (answer: object) => new Promise((resolve) => setTimeout(resolve, 50, answer));
const wordsOf = (requests: [string, Record<string, unknown>][]) =>
  requests.map(([, { action }]) => (action as { payload: string }).payload);

test('messages sent quickly after each other are answered in turn', async () => {
  const { pass, send, chatbot, conversation, requests } = startAssistant({
    ProcessMessage: ({ action }) => late(saying(`${(action as { payload: string }).payload}!`, { operationId: 'o1' })),
  });
  send('l1', text('One'));
  send('l2', text('Two'));
  await pass(50);
  expect(conversation()).toEqual(['customer: One', 'customer: Two', 'bot: One!']);
  expect(chatbot().botMessageStatus).toBe(BotMessageStatus.Loading);
  await pass(50);
  expect(conversation().at(-1)).toBe('bot: Two!');
  expect(chatbot().botMessageStatus).toBe(BotMessageStatus.Success);
  expect(requests.map(([, { operationId }]) => operationId)).toEqual([undefined, 'o1']);
});

test('each message that failed can be sent again, and goes out once however often that is asked for', async () => {
  const answers = { ProcessMessage: (): unknown => Promise.reject(new Error('offline')) };
  const { store, pass, send, chatbot, requests } = startAssistant(answers);
  const resend = (...ids: string[]) => ids.forEach((localId) => store.dispatch(ChatbotActions.resendMessageRequest({ localId })));
  send('l1', text('One'));
  send('l2', text('Two'));
  await pass();
  expect(chatbot()).toMatchObject({ botMessageStatus: BotMessageStatus.Error, messages: [{ errorSending: true }, { errorSending: true }] });

  resend('l2', 'l2');
  await pass();
  expect(wordsOf(requests)).toEqual(['One', 'Two', 'Two']);

  answers.ProcessMessage = () => late(saying('Hello'));
  resend('l1', 'l2', 'l1');
  await pass(100);
  resend('l2');
  await pass(100);
  expect(wordsOf(requests)).toEqual(['One', 'Two', 'Two', 'One', 'Two']);
  expect(chatbot()).toMatchObject({ botMessageStatus: BotMessageStatus.Success, messages: [{ sent: true }, { sent: true }, {}, {}] });
});

test.each([
  ['an action with a bubble', ChatbotActions.sendActionRequest({ localId: 'l', action: { type: 'CallAssistant', label: 'Call' } }), 1],
  ['an action without one', ChatbotActions.sendActionRequest({ localId: 'l', action: { type: 'MissingBeneficiary' } }), 0],
  ['a step on cards', ChatbotActions.cardManagementRequest({ localId: 'l', sentText: 'Block' }), 1],
  ['a resend of what isn’t there', ChatbotActions.resendMessageRequest({ localId: 'l' }), 0],
  ['a transfer to none of them', ChatbotActions.getTransferManagementOperationRequest({ localId: 'l', action: text('None') }), 1],
  ['a broadcast', ChatbotActions.getBroadcastMessages({ broadcastLabel: 'News' }), 1],
  ['a start', ChatbotActions.startConversationRequest(), 0],
])('nobody waits after %s failed, and what the customer said counts as not sent', async (_, request, unsent) => {
  const { store, pass, chatbot, loading } = startAssistant({});
  store.dispatch(request);
  await pass();
  expect(chatbot().botMessageStatus).toBe(BotMessageStatus.Error);
  expect(chatbot().messages.filter(({ errorSending }) => errorSending)).toHaveLength(unsent);
  expect(loading()).toBe(0);
});

test('an answer that is still due at a reset stays out of the new conversation', async () => {
  const { store, pass, send, act, conversation, chatbot, requests } = startAssistant({
    ProcessMessage: ({ action }) => late(saying((action as { payload: string }).payload, { conversationId: 'c1' })),
    ProcessAction: ({ action }) => late(saying(JSON.stringify(action))),
  });
  send('l1', text('Hi'));
  send('l2', text('Are you there?'));
  act('l3', { type: 'CallAssistant', label: 'Call' });
  await pass(10);
  store.dispatch(ChatbotActions.resetConversation());
  expect(chatbot().conversationId).toBeUndefined();
  send('l4', text('New'));
  act('l5', { type: 'MissingBeneficiary' });
  await pass(200);
  expect(conversation()).toEqual(['customer: New', 'bot: New', 'bot: {"type":"MissingBeneficiary"}']);
  expect(requests).toHaveLength(4);
});

test('a transfer that the customer has left for another one doesn’t open with the amount of that', async () => {
  const { store, pass, act, conversation } = startAssistant({
    ProcessAction: () => new Promise((resolve) => setTimeout(resolve, 50, saying('Opening'))),
  });
  const setUp = (amount: number) =>
    ChatbotActions.pushNewBotMessage({ components: [{ uiComponentType: 'SetupMoneyTransfer', setupMoneyTransfer: { amount } }] });
  store.dispatch(setUp(12.5));
  act('l1', { type: 'MoneyTransfer', moneyTransfer: {} });
  await pass(10);
  store.dispatch(setUp(99));
  await pass(50);
  act('l2', { type: 'MoneyTransfer', moneyTransfer: {} });
  await pass(50);
  expect(conversation()).toEqual(['bot: SetupMoneyTransfer', 'bot: SetupMoneyTransfer', 'bot: Opening']);
});

test.each([
  ['nothing', { messages: [] }, []],
  ['something', saying('Late'), ['bot: Late']],
  ['to confirm something else', { messages: [...saying('Late').messages, { component: { uiComponentType: 'Authentication' } }] }, []],
])('a late answer to an older turn leaves alone what the customer is confirming by now: it says %s', async (_, answer, told) => {
  const older = { ...answer, conversationId: 'older', operationId: 'older', conversationalContext: 'older' };
  const { store, pass, act, chatbot, conversation } = startAssistant({
    ProcessAction: ({ action }) =>
      (action as { type: string }).type === 'SelectCard'
        ? { messages: [{ component: { uiComponentType: 'Authentication' } }], operationId: 'newer' }
        : late(older),
    CardManagement: () => ({ component: [{ uiComponentType: 'Security' }] }),
  });
  for (const [type, go] of [
    ['Security', () => store.dispatch(ChatbotActions.cardManagementRequest({ localId: 'l2', sentText: 'Block' }))],
    ['Authentication', () => act('l3', { type: 'SelectCard', label: 'Card', selectCard: {} })],
  ] as const) {
    act('l1', { type: 'CallAssistant', label: 'Call' });
    go();
    await pass();
    const before = chatbot();
    expect(before.messages.at(-1)).toMatchObject({ component: { uiComponentType: type }, isNewMessage: true });
    await pass(50);
    const { messages, ...after } = chatbot();
    expect({ ...after, messages: before.messages }).toEqual(before);
    expect(messages[before.messages.length - 1]).toBe(before.messages.at(-1));
    expect(conversation().slice(before.messages.length)).toEqual(told);
  }
});

test('a code that is asked for late can be given beside another choice', async () => {
  const { pass, act, send, chatbot } = startAssistant({
    ProcessAction: () => late({ messages: [{ component: { uiComponentType: 'Authentication' } }], operationId: 'withdrawal' }),
    ProcessMessage: () => ({ messages: [{ component: { uiComponentType: 'ButtonStructure' } }] }),
  });
  act('l1', { type: 'SelectCard', label: 'Card', selectCard: {} });
  send('l2', { type: 'Text', payload: 'Cards' });
  await pass(50);
  expect(chatbot().messages.at(-1)).toMatchObject({ isNewMessage: true, confirms: { operationId: 'withdrawal' } });
});

test.each([
  ['Amount', 'Text', [undefined, undefined]],
  ['Amount', 'CardsCarousel', ['Amount', 'CardsCarousel']],
  ['Cards', 'Text', ['Cards', undefined]],
])(
  'leaving an operation ends it, though the answer comes late, but nothing that has begun since: %s, %s',
  async (next, uiComponentType, open) => {
    const contexts = ['Amount', next];
    const { store, pass, act, send, chatbot } = startAssistant({
      ProcessMessage: () => ({ messages: [{ component: { uiComponentType } }], conversationalContext: contexts.shift() }),
      ProcessAction: () => late(saying('Nothing was done')),
    });
    send('l1', { type: 'Text', payload: 'Withdraw' });
    await pass();
    act('l2', { type: 'CloseConversationalContext', label: 'Cancel' });
    send('l3', { type: 'Text', payload: 'Hello' });
    await pass(50);
    expect([chatbot().chatContext.type, selectAltMessage(store.getState())?.component.uiComponentType]).toEqual(open);
  },
);

test.each(['Authentication', 'ServicePayment'])(
  'who leaves an operation isn’t led to what its answer brings: %s',
  async (uiComponentType) => {
    const { pass, act, send, conversation } = startAssistant({
      ProcessMessage: () => ({ messages: [{ component: { uiComponentType } }] }),
      ProcessAction: () => late(saying('Nothing was done')),
    });
    send('l1', text('12'));
    act('l2', { type: 'CloseConversationalContext', label: 'Cancel' });
    await pass(50);
    expect(conversation()).toEqual(['customer: 12', 'customer: Cancel', 'bot: Nothing was done']);
  },
);

test('who leaves an operation isn’t led on to its next step', async () => {
  const open = jest.spyOn(NativeBridgeNavigation, 'openInternalUrlAsync').mockResolvedValue(undefined);
  const { store, pass, act, conversation, chatbot } = startAssistant({
    ProcessAction: ({ action }) => late(saying((action as { type: string }).type)),
    CardManagement: () => late({ component: [{ uiComponentType: 'Security' }] }),
  });
  store.dispatch(ChatbotActions.cardManagementRequest({ localId: 'l0', sentText: 'Block' }));
  act('l1', { type: 'MoneyTransfer', moneyTransfer: {} });
  act('l1', { type: 'SelectCard', selectCard: {} });
  act('l2', { type: 'NativeRedirect', nativeRedirect: { type: 'internalUrl', payload: 'app://transfer' } });
  act('l3', { type: 'CloseConversationalContext', label: 'Cancel' });
  await pass(2000);
  expect(conversation()).toEqual(['customer: Block', 'customer: Cancel', 'bot: CloseConversationalContext']);
  expect([open.mock.calls, chatbot().redirectId, chatbot().botMessageStatus]).toEqual([[], undefined, BotMessageStatus.Success]);
});

test('nothing leads on to the host’s screen while the service is asked to end its operation', async () => {
  const open = jest.spyOn(NativeBridgeNavigation, 'openInternalUrlAsync').mockResolvedValue(undefined);
  const { store, pass, act, conversation } = startAssistant({ ProcessAction: () => late(saying('Opening')) });
  act('l1', { type: 'MoneyTransfer', moneyTransfer: {} });
  act('l2', { type: 'NativeRedirect', nativeRedirect: { type: 'internalUrl', payload: 'app://transfer' } });
  store.dispatch(ChatbotActions.leaveOperation({ localId: 'l3' }));
  await pass(2000);
  expect([open.mock.calls, conversation()]).toEqual([[], []]);
});

test('who leaves an operation hears at once what was done', async () => {
  const { pass, act, send, conversation } = startAssistant({
    ProcessMessage: () => saying('Somebody will call you'),
    ProcessAction: () => late(saying('Nothing else was done')),
  });
  send('l1', text('Call me'));
  act('l2', { type: 'CloseConversationalContext', label: 'Cancel' });
  await pass();
  expect(conversation()).toEqual(['customer: Call me', 'customer: Cancel', 'bot: Somebody will call you']);
});

test.each([
  ['once', ['ask']],
  ['twice', ['ask', 'ask']],
  ['again after the customer has cancelled', ['ask', 'cancel', 'ask']],
])('the host’s question leaves an operation whose next step is on its way; asked %s', async (_, steps) => {
  const replies = [saying('Amount', { conversationalContext: 'Amount' }), saying('Receiver', { conversationalContext: 'Receiver' })];
  const ends = [late(saying('Nothing was done'))];
  const { store, pass, send, act, conversation } = startAssistant({
    ProcessMessage: () => replies.shift() ?? saying('Your cards'),
    ProcessAction: () => ends.shift() ?? new Promise((_answer, reject) => setTimeout(reject, 50)),
  });
  send('l1', text('Pay'));
  await pass();
  send('l2', text('12'));
  store.dispatch(ChatbotActions.setInitialContext({ contextMessage: 'Cards' }));
  for (const step of steps) {
    if (step === 'ask') store.dispatch(ChatbotActions.sendInitialContextRequest({ exitMessage: 'Cancel' }));
    else act('l3', { type: 'CloseConversationalContext', label: 'Cancel' });
    await pass(10);
  }
  await pass(100);
  expect(conversation()).not.toContain('bot: Receiver');
  expect(conversation().slice(-2)).toEqual(['customer: Cards', 'bot: Your cards']);
});

test('who couldn’t leave an operation is led on', async () => {
  const steps = ['Amount', 'Receiver'];
  const { pass, act, send, chatbot, conversation } = startAssistant({
    ProcessMessage: () => late(saying(steps[0]!, { conversationalContext: steps.shift() })),
    ProcessAction: () => new Promise((_, reject) => setTimeout(reject, 100)),
  });
  send('l1', text('Pay'));
  await pass(50);
  send('l2', text('12'));
  act('l3', { type: 'CloseConversationalContext', label: 'Cancel' });
  await pass(100);
  expect(conversation()).toEqual(['customer: Pay', 'bot: Amount', 'customer: 12', 'customer: Cancel', 'bot: Receiver']);
  expect(chatbot().chatContext.type).toBe('Receiver');
});

test.each([true, false])('the host’s screen opens once the assistant knows of it: %s', async (isAnswered) => {
  const open = jest.spyOn(NativeBridgeNavigation, 'openInternalUrlAsync').mockResolvedValue(undefined);
  const { pass, act, requests } = startAssistant(isAnswered ? { ProcessAction: () => saying('Opening') } : {});
  act('l1', { type: 'NativeRedirect', label: 'Cards', nativeRedirect: { type: 'internalUrl', payload: 'app://cards' } });
  await pass(799);
  expect(open).not.toHaveBeenCalled();
  await pass(1);
  expect(open.mock.calls).toEqual(isAnswered ? [['app://cards']] : []);
  expect(requests).toEqual([['ProcessAction', { action: { type: 'NativeRedirect', label: 'Cards' }, metadata: session }]]);
});

test('a call-back is followed until the service has nothing more to wait for', async () => {
  const component = (uiComponentType: string, payload: object) => ({ component: { uiComponentType, ...payload } });
  const waiting = (nextRequestInMilliseconds?: number) => ({
    messages: [
      component('HumanFallBack', { humanFallBack: { workItemId: 'w1' } }),
      component('NextRequest', { nextRequest: { action: 'HumanFallbackStatus', nextRequestInMilliseconds } }),
    ],
    operationId: 'o1',
  });
  const statuses = [waiting(300), waiting(0), saying('Called')];
  const { pass, send, conversation, requests } = startAssistant({ ProcessMessage: () => waiting(), ProcessAction: () => statuses.shift() });
  send('l1', text('A person, please'));
  await pass();
  expect(requests[1]).toEqual([
    'ProcessAction',
    {
      action: { type: 'HumanFallbackStatus', humanFallbackStatus: { workItemId: 'w1', operationId: 'o1' } },
      operationId: 'o1',
      metadata: session,
    },
  ]);
  await pass(300);
  expect(requests).toHaveLength(3);
  await pass(4999);
  expect(requests).toHaveLength(3);
  await pass(1);
  expect(conversation().at(-1)).toBe('bot: Called');
  expect(conversation()).toHaveLength(4);
  await pass(20_000);
  expect(requests).toHaveLength(4);
});

test('a call-back is followed after a resend, and through a lost status', async () => {
  const waiting = { messages: [{ component: { uiComponentType: 'NextRequest', nextRequest: { action: 'HumanFallbackStatus' } } }] };
  const answers = { ProcessMessage: (): unknown => Promise.reject('offline'), ProcessAction: (): unknown => Promise.reject('offline') };
  const { store, pass, send, conversation, requests } = startAssistant(answers);
  send('l1', text('Call me'));
  await pass();
  answers.ProcessMessage = () => waiting;
  store.dispatch(ChatbotActions.resendMessageRequest({ localId: 'l1' }));
  await pass();
  expect(requests.map(([operation]) => operation)).toEqual(['ProcessMessage', 'ProcessMessage', 'ProcessAction']);
  answers.ProcessAction = () => saying('Called');
  await pass(3000);
  expect(conversation().at(-1)).toBe('bot: Called');
  expect(ErrorHub.getTopicValue('fatal')).toBeUndefined();
});

test('a call-back leaves alone what the customer is in the middle of', async () => {
  const nextRequest = { uiComponentType: 'NextRequest', nextRequest: { action: 'HumanFallbackStatus' } };
  const menu = { uiComponentType: 'Shortcuts' };
  const withdrawal = { operationId: 'o1', conversationalContext: 'code', contextualConfiguration: { exitMessage: 'Leave' } };
  const { store, pass, send, chatbot, conversation } = startAssistant({
    ProcessMessage: ({ action }) =>
      (action as { payload: string }).payload === 'Withdraw'
        ? { messages: [{ component: { uiComponentType: 'Security' } }, { component: { uiComponentType: 'Accounts' } }], ...withdrawal }
        : { messages: [{ component: nextRequest }], operationId: 'call' },
    ProcessAction: () => late({ messages: [...saying('Calling').messages, { component: menu }], operationId: 'call' }),
  });
  send('l1', text('A person, please'));
  await pass();
  send('l2', text('Withdraw'));
  await pass();
  const before = chatbot();
  expect(before.transactional.operationId).toBe('o1');
  await pass(50);
  expect(conversation().slice(-2)).toEqual(['bot: Calling', 'bot: Shortcuts']);
  expect(chatbot()).toEqual({ ...before, messages: [...before.messages, expect.anything(), expect.anything()] });
  expect(selectAltMessage(store.getState())?.component.uiComponentType).toBe('Accounts');
});

test('a question stays open when what was said before it has been noted', async () => {
  const { store, pass, act, chatbot } = startAssistant({ ProcessAction: () => late({}) });
  act('l1', { type: 'SaveToHistory', label: 'To Rui' });
  store.dispatch(ChatbotActions.setOperationID({ operationId: 'o1' }));
  store.dispatch(ChatbotActions.pushNewBotMessage({ components: [{ uiComponentType: 'QuickReply' }] }));
  await pass(50);
  expect(chatbot()).toMatchObject({ transactional: { operationId: 'o1' }, messages: [{ sent: true }, { isNewMessage: true }] });
});

test('the conversation goes on without what couldn’t be noted', async () => {
  const { pass, act, chatbot } = startAssistant({});
  act('l1', { type: 'SaveToHistory', label: 'See more' });
  await pass();
  expect(chatbot().messages).toMatchObject([{ errorSending: true }]);
  expect(ErrorHub.getTopicValue('fatal')).toBeUndefined();
});

test('a step on cards goes on from the last one', async () => {
  const { store, pass, requests, chatbot } = startAssistant({
    CardManagement: () => ({
      component: [{ uiComponentType: 'Security', security: { credentialOption: ['Sms'] } }],
      currentFlow: { subFlow: 'Block' },
    }),
  });
  store.dispatch(ChatbotActions.cardManagementRequest({ localId: 'l1', sentText: 'Gold', cardId: 5, sourceAccount: 'a1' }));
  await pass();
  store.dispatch(
    ChatbotActions.cardManagementRequest({
      localId: 'l2',
      sentText: 'Confirm',
      previousFlow: 'x',
      nextFlow: { mainFlow: 'CardManagement' },
    }),
  );
  await pass();
  expect(requests[1]?.[1]).toMatchObject({
    cardId: 5,
    sourceAccount: 'a1',
    previousFlow: { subFlow: 'Block' },
    nextFlow: { mainFlow: 'CardManagement' },
  });
  expect(chatbot().messages.map(({ sent }) => sent)).toEqual([true, undefined, true, undefined]);
});

test('a broadcast ends what is open, shows and counts as read', async () => {
  const { store, pass, requests, conversation, chatbot } = startAssistant({
    ProcessAction: () => ({}),
    GetBroadcastMessages: () => ({ broadcasts: [saying('News', { broadcastId: 3, conversationId: 'b1' })] }),
  });
  store.dispatch(ChatbotActions.getInitialContextSuccess({ isEnrolled: true, totalBroadcastMessages: 1 }));
  store.dispatch(ChatbotActions.getBroadcastMessages({ broadcastLabel: 'Show', cancelOperationLabel: 'Leave' }));
  await pass();
  expect(conversation()).toEqual(['customer: Leave', 'customer: Show', 'bot: News']);
  expect(chatbot().totalBroadcastMessages).toBe(0);
  expect(requests.map(([operation, { action }]) => [operation, (action as { type: string } | undefined)?.type])).toEqual([
    ['ProcessAction', 'CloseConversationalContext'],
    ['ProcessAction', 'SaveToHistory'],
    ['GetBroadcastMessages', undefined],
    ['ProcessAction', 'MarkBroadcastMessagesAsRead'],
  ]);
  expect(requests[3]?.[1]).toMatchObject({ conversationId: 'b1', action: { markBroadcastMessages: { messageIds: [3] } } });
});

test('a broadcast leaves an open choice to the customer', async () => {
  const { store, pass, conversation } = startAssistant({
    ProcessAction: () => ({}),
    GetBroadcastMessages: () => ({ broadcasts: [saying('News')] }),
  });
  store.dispatch(ChatbotActions.pushNewBotMessage({ components: [{ uiComponentType: 'CardManagement' }] }));
  store.dispatch(ChatbotActions.getBroadcastMessages({ broadcastLabel: 'Show' }));
  await pass();
  expect(conversation().at(-1)).toBe('bot: News');
  expect(selectAltMessage(store.getState())?.component.uiComponentType).toBe('CardManagement');
});

test('a broadcast that can’t be marked as read shows, and still counts as new', async () => {
  const { store, pass, conversation, chatbot } = startAssistant({
    ProcessAction: ({ action }) => ((action as { type: string }).type === 'SaveToHistory' ? {} : Promise.reject('offline')),
    GetBroadcastMessages: () => ({ broadcasts: [saying('News', { broadcastId: 3 })] }),
  });
  store.dispatch(ChatbotActions.getInitialContextSuccess({ isEnrolled: true, totalBroadcastMessages: 2 }));
  store.dispatch(ChatbotActions.getBroadcastMessages({ broadcastLabel: 'Show' }));
  await pass();
  expect([conversation(), chatbot().totalBroadcastMessages]).toEqual([['customer: Show', 'bot: News'], 2]);
  expect(ErrorHub.getTopicValue('fatal')).toBeUndefined();
});

test('each broadcast shows, however quickly the customer asks for the next', async () => {
  const unread = ['1', '2'];
  const { store, pass, conversation, chatbot } = startAssistant({
    ProcessAction: ({ action }) => {
      const { markBroadcastMessages } = action as { markBroadcastMessages?: { messageIds: string[] } };
      unread.splice(0, markBroadcastMessages?.messageIds.length ?? 0);
      return late({});
    },
    GetBroadcastMessages: () => late({ broadcasts: unread.slice(0, 1).map((id) => saying(id, { broadcastId: id })) }),
  });
  const ask = () => store.dispatch(ChatbotActions.getBroadcastMessages({ broadcastLabel: 'Show' }));
  ask();
  await pass(60);
  expect(chatbot().botMessageStatus).toBe(BotMessageStatus.Loading);
  await pass(60);
  ask();
  await pass(500);
  expect(conversation()).toEqual(['customer: Show', 'bot: 1', 'customer: Show', 'bot: 2']);
});

test('a broadcast in the middle of a question leaves it open', async () => {
  const question = { conversationalContext: 'amount', contextualConfiguration: { exitMessage: 'Leave' } };
  const { store, pass, chatbot } = startAssistant({
    ProcessAction: () => question,
    GetBroadcastMessages: () => ({ broadcasts: [saying('News')] }),
  });
  store.dispatch(ChatbotActions.getBroadcastMessages({ broadcastLabel: 'Show' }));
  await pass();
  expect(chatbot().messages).toHaveLength(2);
  expect(chatbot().chatContext).toEqual({ type: 'amount', configuration: question.contextualConfiguration });
});

test('without the customer’s data the flow ends, and the loader with it', async () => {
  const { store, pass, loading, chatbot } = startAssistant({});
  store.dispatch(ChatbotActions.getInitialContextRequest());
  expect(loading()).toBe(1);
  await pass();
  expect(loading()).toBe(0);
  expect(ErrorHub.getTopicValue('fatal')).toMatchObject({ message: 'Refused: No answer to GetUserData' });
  expect(chatbot().isEnrolled).toBeUndefined();
});

test('who accepts the terms while the data are still read has accepted them', async () => {
  const reply = { isEnrolled: true, acceptedLastTermsAndConditions: false, customerName: 'Ana' };
  const { store, pass, chatbot } = startAssistant({ GetUserData: () => new Promise((resolve) => setTimeout(resolve, 50, reply)) });
  store.dispatch(ChatbotActions.getInitialContextRequest());
  await pass(10);
  store.dispatch(ChatbotActions.getInitialContextSuccess({ isEnrolled: true, acceptedLastTermsAndConditions: true }));
  await pass(50);
  expect(chatbot()).toMatchObject({ acceptedLastTermsAndConditions: true, customerName: 'Ana' });
});

test('changed settings are those that the service answers', async () => {
  const { store, pass, chatbot } = startAssistant({ UpdateSettings: () => ({ playAudio: false, autoSendAudioMessage: true }) });
  store.dispatch(ChatbotActions.updateSettingsRequest({ playAudio: false, autoSendAudioMessage: false }));
  expect(chatbot().isLoading).toBe(true);
  await pass();
  expect(chatbot()).toMatchObject({ isLoading: false, settings: { playAudio: false, autoSendAudioMessage: true } });
});

test('settings that are changed while the data are still read stay changed', async () => {
  const reply = { isEnrolled: true, settings: { playAudio: true, autoSendAudioMessage: false } };
  const changed = { playAudio: false, autoSendAudioMessage: false };
  const { store, pass, chatbot } = startAssistant({ GetUserData: () => late(reply), UpdateSettings: () => changed });
  store.dispatch(ChatbotActions.getInitialContextRequest());
  store.dispatch(ChatbotActions.updateSettingsRequest(changed));
  await pass(50);
  expect(chatbot()).toMatchObject({ isEnrolled: true, settings: changed });
});
