/*
 * Runs the redirects against an assistant from `startAssistant` and checks what reaches the host,
 * which requests were made and what the conversation then says. `open` puts one bot message into
 * the store and returns the tools for a test: draw or run a hook within that store, act, let time
 * go by with `pass`, then look. The host's navigation is replaced by `mockOpen`, so an opened
 * screen shows up as a pair of screen and payload. Screens open only after the assistant's answer,
 * so expectations about them come after a `pass`.
 */
import { act, render, renderHook } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import type { ConversationMessage, MessageComponent, NativeOperation } from '#messages/index.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { saying, startAssistant } from '#testing/startAssistant.ts';
import {
  NativeRedirectOperation,
  PaymentRedirectMessage,
  type PaymentType,
  type RedirectRequest,
  useNativeRedirect,
  useRedirectOnceSaved,
} from './index.ts';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. It is read inside the arrow functions, thus not before it has its
 * value.
 */
const mockOpen = jest.fn();
jest.mock('../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../core/bridges/hostModules.ts'),
  NativeModuleNavigation: {
    // The payload crosses the bridge as JSON text. Parsing it lets the tests compare objects, and
    // keys that were undefined are gone by then.
    goToTransactionAsync: (payload: string) => mockOpen('transaction', JSON.parse(payload)),
    goToAsync: (localId: string, payload: string) => mockOpen(localId, JSON.parse(payload)),
  },
}));

// The fake clock has to be in place before a test starts its assistant, or timers set by then
// would run in real time and `pass` couldn't move them.
beforeEach(() => {
  jest.useFakeTimers();
  mockOpen.mockReset();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => undefined);
});
afterEach(() => jest.useRealTimers());

const open = async (...components: MessageComponent[]) => {
  // The two answers differ so that the conversation tells which kind of request was made. The
  // object is handed back to the test too, which may replace an answer as long as the request
  // hasn't been made.
  const answers = { ProcessAction: (): object => saying('Here you are'), ProcessMessage: () => saying('Go on') };
  const assistant = startAssistant(answers);
  assistant.store.dispatch(ChatbotActions.pushNewBotMessage({ components }));
  const within = (element: ReactElement) => <Provider store={assistant.store}>{element}</Provider>;
  const pass = () => act(() => assistant.pass(1500));
  const wrapper = ({ children }: { children: ReactElement }) => within(children);
  // `received` is the list as it stands right after the push, with a message for each component.
  return { ...assistant, answers, within, wrapper, pass, received: assistant.chatbot().messages };
};

const payment = (uiComponentType: PaymentType, paymentService: object = {}): MessageComponent => ({ uiComponentType, paymentService });
const drawPayment = (message?: ConversationMessage) =>
  message && <PaymentRedirectMessage key={message.messageId} type={message.component.uiComponentType as PaymentType} message={message} />;

// Only service and shop payments are filled in, so the 5 of the mobile payment is left out. In the
// second row a `valueDecimal` of 0 counts as not given, and the text '12.5' is read instead. The
// shop payment has no amount, so the key is missing from its payload.
test.each([
  [payment('MobilePayment', { value: '5' }), { transactionId: '167' }],
  [
    payment('ServicePayment', { valueDecimal: 0, value: '12.5', entity: '1', reference: '2' }),
    { transactionId: '3', amount: 12.5, entity: '1', reference: '2' },
  ],
  [payment('ShopPayment', { entity: '1' }), { transactionId: '163', entity: '1' }],
])('a payment, %j', async (component, payload) => {
  const { within, pass, received, requests, conversation } = await open(component);
  await render(within(<>{drawPayment(received[0])}</>));
  await pass();
  expect(mockOpen.mock.calls).toEqual([['transaction', payload]]);
  // Comparing the whole list also proves that the redirect was asked for just once.
  expect(requests).toEqual([['ProcessAction', { action: { type: 'NativeRedirect' }, metadata: { alias: 'ana', sessionId: 'session' } }]]);
  expect(conversation()).toEqual([`bot: ${component.uiComponentType}`, 'bot: Here you are']);
});

// The first payment starts its redirect at once; drawing it again with the same id starts no
// other. The second one meets a redirect in progress and has to wait, even across the unmount.
// When both are drawn anew, the first has already been taken and the second goes as soon as the
// way is free.
test('each payment opens once, though the list draws it again and uses its view for the next', async () => {
  const { within, pass, received } = await open(payment('MobilePayment'), payment('OthersPayment'));
  const { rerender, unmount } = await render(within(<>{drawPayment(received[0])}</>));
  await rerender(within(<>{drawPayment({ ...received[0]!, isNewMessage: false })}</>));
  await rerender(within(<>{drawPayment(received[1])}</>));
  await unmount();
  await render(within(<>{received.map((message) => drawPayment(message))}</>));
  // Two rounds are needed: the first ends the redirect of '167', and only then can the one for
  // '500167' be asked for and answered in the second.
  await pass();
  await pass();
  expect(mockOpen.mock.calls.map(([, { transactionId }]) => transactionId as string)).toEqual(['167', '500167']);
});

// '1.500,00' is read with a dot for thousands and a comma for decimals, giving 1500. The option is
// compared exactly, so 'percentagem' with a small letter counts as the other one, 1. NONE has a
// transaction id and opens a screen. PIGEON is turned down by `transferPayload`, BlockCard already
// by the switch.
test.each<[NativeOperation, [screen: string, payload: object] | undefined]>([
  [
    { operationType: 'ChangeCreditLimit', operationData: { cardId: '7', newCreditLimitAmount: '1.500,00' } },
    ['R24', { amount: 1500, cardAccountId: 7 }],
  ],
  [
    { operationType: 'ChangeCreditPaymentOption', operationData: { accountId: 7, chosenPaymentOption: 'Percentagem' } },
    ['R26', { accountSequence: 7, cardPaymentOptionId: 0 }],
  ],
  [
    { operationType: 'ChangeCreditPaymentOption', operationData: { accountId: 7, chosenPaymentOption: 'percentagem' } },
    ['R26', { accountSequence: 7, cardPaymentOptionId: 1 }],
  ],
  [{ operationType: 'ChangeCreditPaymentDay', operationData: { accountId: 7 } }, ['R25', { accountSequence: 7 }]],
  [{ operationType: 'MoneyTransfer', operationData: { transferType: 'NONE' } }, ['transaction', { transactionId: '0', amount: 0 }]],
  [{ operationType: 'MoneyTransfer', operationData: { transferType: 'PIGEON' } }, undefined],
  [{ operationType: 'BlockCard' }, undefined],
])('an operation, %j', async (nativeRedirect, opened) => {
  const { within, pass, received, chatbot } = await open({ uiComponentType: 'NativeRedirect', nativeRedirect });
  await render(within(<NativeRedirectOperation data={nativeRedirect} messageId={received[0]!.messageId} />));
  await pass();
  expect(mockOpen.mock.calls).toEqual(opened ? [opened] : []);
  // A message is hidden only once there is a request for it, so one that leads nowhere stays
  // visible. The field may be missing until then, hence the default.
  expect(chatbot().messages[0]?.hideMessage ?? false).toBe(Boolean(opened));
});

// A comma marks the decimals, so '12,50' gives 12.5. '?' can't be read, and the screen opens
// without an amount.
test.each([
  ['12,50', 12.5],
  ['?', undefined],
])('of an amount that comes as "%s", the host’s screen gets %s', async (written, amount) => {
  const { wrapper, pass } = await open({ uiComponentType: 'SetupMoneyTransfer', setupMoneyTransfer: { amount: written } });
  const { result } = await renderHook(useNativeRedirect, { wrapper });
  result.current.handleMoneyTransferRedirect({ text: 'To an IBAN', buttonTypeRedirect: 'NationalTransfer' });
  await pass();
  expect(mockOpen.mock.calls).toEqual([['transaction', { transactionId: '4', amount }]]);
});

// Both kinds of message carry an amount, and the later one counts: '1.234,50' gives 1234.5, not
// the earlier 5.
test('a button for a transfer takes the amount along that was last spoken of', async () => {
  const { wrapper, pass, conversation } = await open(
    { uiComponentType: 'SetupMoneyTransfer', setupMoneyTransfer: { amount: 5 } },
    { uiComponentType: 'MoneyTransfer', moneyToTransfer: { value: '1.234,50', beneficiaries: [], balloonTexts: [] } },
  );
  const { result } = await renderHook(useNativeRedirect, { wrapper });
  // These handlers are kept from the first render on purpose of the later presses: they read the
  // messages and the redirect's state from the store when called.
  const redirects = result.current;
  redirects.handleMoneyTransferRedirect({ text: 'To an IBAN', buttonTypeRedirect: 'NationalTransfer' });
  await pass();
  expect(mockOpen.mock.calls).toEqual([['transaction', { transactionId: '4', amount: 1234.5 }]]);
  // 'None' goes on in the conversation as a message, hence 'Go on'. The button after it names no
  // redirect and leaves no trace.
  redirects.handleMoneyTransferRedirect({ text: 'Start again', buttonTypeRedirect: 'None', destinationFlowAi: 'start' });
  redirects.handleMoneyTransferRedirect({ text: 'Unknown' });
  await pass();
  expect(conversation().slice(2)).toEqual(['customer: To an IBAN', 'bot: Here you are', 'customer: Start again', 'bot: Go on']);
});

const account: RedirectRequest & { label: string } = { type: 'accountDetail', payload: { sequence: '1' }, label: 'See more' };

test('a double tap opens one screen, and the next tap another', async () => {
  const { wrapper, pass, conversation } = await open();
  const { result } = await renderHook(useNativeRedirect, { wrapper });
  const tap = () => result.current.handleNativeRedirect(account);
  // Both taps fall into the same tick, with no render between them. The second is refused because
  // the store already holds the redirect of the first.
  expect([tap(), tap()]).toEqual([true, false]);
  await pass();
  expect(conversation()).toEqual(['customer: See more', 'bot: Here you are']);
  // The tap is accepted again, yet the count is still 1: elements are evaluated in order, and the
  // new screen waits for its answer.
  expect([tap(), mockOpen.mock.calls.length]).toEqual([true, 1]);
});

// The numbers are screens opened and requests made. After an empty answer the redirect is a second
// request; after one with words there is none. After a failure the screen opens directly, without
// another request. The answers are functions so that the rejected promise exists only once it is
// asked for.
test.each<[string, () => object, number, requests: number]>([
  ['that says nothing', () => ({}), 1, 2],
  ['that says something', () => saying('Sure?'), 0, 1],
  ['that is lost', () => Promise.reject('Lost'), 1, 1],
])('a screen that is noted first opens after an answer %s', async (_, answer, count, requestCount) => {
  const { answers, wrapper, pass, requests } = await open();
  answers.ProcessAction = answer;
  const { result } = await renderHook(useRedirectOnceSaved, { wrapper });
  // The second press comes before any render, so it has to be held back by what the first one left
  // in the ref.
  await act(async () => [1, 2].forEach(() => result.current.redirectOnceSaved(account)));
  await pass();
  expect(mockOpen).toHaveBeenCalledTimes(count);
  expect(requests).toHaveLength(requestCount);
});
