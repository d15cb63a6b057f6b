import type { AvailableLanguages } from '@component-factory/base/texts';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { MultiLayerModalContextProvider } from '@vantor/core/screen-kit/layers';
import { AccessibilityInfo, AppState, DeviceEventEmitter, NativeModules } from 'react-native';
import Share from 'react-native-share';
import type { ContextualConfiguration, MessageAction } from '#messages/index.ts';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { ChatInput } from './ChatInput.tsx';
import { formatNumberInput } from './formatNumberInput.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: { language: 'pt' } }) }));
const recogniser = { start: jest.fn(), stop: jest.fn(), cancel: jest.fn(), addListener: jest.fn(), removeListeners: jest.fn() };
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  Object.assign(NativeModules, { RNSpeechRecognition: recogniser });
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const button = (name: string) => screen.getByRole('button', { name: `chatbot.homePage.input.${name}` });
const write = (text: string) => fireEvent.changeText(screen.getByTestId('chatbot-input'), text);
const hear = (event: string, text: string) => act(async () => DeviceEventEmitter.emit(`Speech${event}`, { text }));

const openInput = async (contextualConfiguration?: ContextualConfiguration, autoSendAudioMessage = false) => {
  const greeting = { messageId: 'hello', component: { uiComponentType: 'Text' as const, text: { text: 'Hello' } } };
  const page = await openPage({
    route: ChatbotPaths.CHATBOT,
    component: ChatInput,
    answers: {},
    actions: [
      ChatbotActions.startConversationSuccess({ messages: [greeting], contextualConfiguration }),
      ChatbotActions.updateSettingsSuccess({ playAudio: false, autoSendAudioMessage }),
    ],
  });
  await pass(1500);
  const sent = () => page.asked('ProcessMessage').map(({ data }) => (data.action as MessageAction).payload);
  return { ...page, sent };
};

test('what stands in the field is sent, once', async () => {
  const { sent } = await openInput();
  await write(' How');
  await pass(100);
  await write(' How much? ');
  await fireEvent.press(button('send'));
  await fireEvent.press(button('send'));
  await pass(1000);
  expect(sent()).toEqual(['How much?']);
  expect(screen.getByTestId('chatbot-input').props.value).toBe('');
});

test('a conversation in which nothing was said yet can be begun', async () => {
  const actions = [ChatbotActions.startConversationSuccess({ conversationId: 'new', messages: [] })];
  await openPage({ route: ChatbotPaths.CHATBOT, component: ChatInput, answers: {}, actions });
  expect(screen.getByTestId('chatbot-input')).toBeOnTheScreen();
});

test('the chips go when one was followed, and the focus with them to the input; they are back if nobody noted it', async () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
  jest.spyOn(Share, 'open').mockResolvedValue({ success: true, message: '' });
  const fail = () => new Promise<never>((_, reject) => setTimeout(reject, 500));
  const ProcessAction = jest.fn(async () => ({ data: {} })).mockImplementationOnce(fail);
  const shortcuts = { uiComponentType: 'Shortcuts' as const, shortcuts: { buttons: [{ text: 'Share', type: 'Share' as const }] } };
  const actions = [ChatbotActions.startConversationSuccess({ messages: [{ component: shortcuts }] })];
  const component = () => (
    <MultiLayerModalContextProvider>
      <ChatInput />
    </MultiLayerModalContextProvider>
  );
  await openPage({ route: ChatbotPaths.CHATBOT, component, answers: { ProcessAction }, actions });
  for (const [times, chips] of [1, 0].entries()) {
    await fireEvent.press(screen.getByText('Share'));
    await pass(1500);
    expect([screen.queryAllByText('Share').length, focus.mock.calls.length]).toEqual([chips, times + 1]);
  }
});

test('dictation shows the words as they come, and sends those after a pause, too', async () => {
  const { sent } = await openInput();
  await fireEvent.press(button('dictate'));
  await hear('PartialResult', 'how much');
  expect(screen.getByText('how much')).toBeTruthy();
  await fireEvent.press(button('send'));
  expect(sent()).toEqual([]);
  await hear('Result', 'How much?');
  expect(screen.getByText('How much?')).toBeTruthy();
  await hear('PartialResult', 'How much? And when');
  await fireEvent.press(button('send'));
  expect(sent()).toEqual(['How much? And when']);
  expect(screen.getByTestId('chatbot-input')).toBeTruthy();
  expect(recogniser.cancel).toHaveBeenCalled();
});

test('dictation that sends by itself waits for three seconds without a new word', async () => {
  const { sent } = await openInput(undefined, true);
  await fireEvent.press(button('dictate'));
  await hear('PartialResult', 'how much');
  await hear('Result', 'How much?');
  await pass(2900);
  await hear('PartialResult', 'How much? And when?');
  await pass(2900);
  expect(sent()).toEqual([]);
  await pass(5000);
  expect(sent()).toEqual(['How much? And when?']);
});

test('who leaves while dictating is neither heard nor sent', async () => {
  const onAppState = jest.spyOn(AppState, 'addEventListener');
  const { sent } = await openInput(undefined, true);
  await fireEvent.press(button('dictate'));
  await hear('Result', 'How much?');
  await hear('PartialResult', 'How much?');
  await act(async () => onAppState.mock.calls.forEach(([, changed]) => changed('background')));
  expect(recogniser.cancel).toHaveBeenCalled();
  await pass(5000);
  expect(sent()).toEqual([]);
  expect(screen.getByTestId('chatbot-input')).toBeTruthy();
});

test('a conversation that begins anew while the customer dictates doesn’t listen by itself', async () => {
  const { dispatch } = await openInput();
  await fireEvent.press(button('dictate'));
  await act(async () => dispatch(ChatbotActions.resetConversation()));
  await act(async () => dispatch(ChatbotActions.startConversationSuccess({ conversationId: 'new', messages: [] })));
  expect(screen.getByTestId('chatbot-input')).toBeTruthy();
  expect(recogniser.start).toHaveBeenCalledTimes(1);
});

test('a question for an amount takes a number, and no speech', async () => {
  const { sent } = await openInput({ keyboardSettings: { layout: 'Number', open: true }, stt: 'Disable' });
  await fireEvent.press(button('dictate'));
  expect(recogniser.start).not.toHaveBeenCalled();
  expect(screen.getByTestId('chatbot-input').props.keyboardType).toBe('decimal-pad');
  await write('12.5');
  await pass(100);
  await fireEvent.press(button('send'));
  expect(sent()).toEqual(['12,5']);
});

test('an operation is left once, after a confirmation', async () => {
  const { asked, chatbot, dispatch } = await openInput({ exitMessage: 'Cancel it', requiresExitConfirmation: true });
  expect(screen.queryByTestId('chatbot-input')).toBeNull();
  await fireEvent.press(screen.getByText('Cancel it'));
  expect(asked('ProcessAction')).toEqual([]);
  const exit = screen.getByText('chatbot.cancelModal.exit');
  await fireEvent.press(exit);
  await fireEvent.press(exit);
  expect(asked('ProcessAction').map(({ data }) => data.action)).toEqual([{ type: 'CloseConversationalContext', label: 'Cancel it' }]);
  await pass(500);
  expect(screen.getByTestId('chatbot-input')).toBeTruthy();
  const { localId = '' } = chatbot().messages.at(-1) ?? {};
  await dispatch(ChatbotActions.sendActionFailure({ localId }));
  await pass(1000);
  expect(screen.getByText('Cancel it')).toBeTruthy();
  expect(screen.queryByTestId('chatbot-input')).toBeNull();
});

test.each([
  ['isn’t left any more', []],
  ['is left while the host’s screen to which it leads is still to open', ['NativeRedirect', 'CloseConversationalContext']],
])('an operation that ends while the customer is asked %s', async (_, types) => {
  const { asked, dispatch } = await openInput({ exitMessage: 'Cancel it', requiresExitConfirmation: true });
  await fireEvent.press(screen.getByText('Cancel it'));
  const action = { type: 'NativeRedirect', nativeRedirect: { type: 'transactionTransfer', payload: {} } } as const;
  if (types.length > 0) await dispatch(ChatbotActions.sendActionRequest({ localId: 'transfer', action }));
  await dispatch(ChatbotActions.sendActionSuccess({}));
  await fireEvent.press(screen.getByText('chatbot.cancelModal.exit'));
  expect(asked('ProcessAction').map(({ data }) => data.action)).toMatchObject(types.map((type) => ({ type })));
});

test.each([
  ['12.5', '12,5'],
  ['12,5', '12,5'],
  ['1.234,50', '1234,50'],
  ['1,234.50', '1234,50'],
  ['1.234.567,89', '1234567,89'],
  ['1.234', '1234'],
  ['1.234.567', '1234567'],
  ['1,234,567', '1234567'],
  ['1\u00a0234,50', '1234,50'],
  ['12,500', '12,500'],
  ['1,000', '1,000'],
  ['1,000', '1000', 'en'],
  ['1.000', '1000', 'en'],
  ['2,500.75', '2500,75', 'en'],
  ['12,5', '12,5', 'en'],
  ['1234,567', '1234,567', 'en'],
  ['1.2.3', '1,2.3'],
  ['1.5,25', '15,25'],
  [',5', '0,5'],
  ['€,50', '€0,50'],
  ['-36,77EUR', '-36,77EUR'],
  ['12.50, please.', '12,50, please.'],
  ['Send 12,50.', 'Send 12,50'],
  ['none', 'none'],
] as const)('the number in "%s" goes out as "%s"', (typed, sent, language: AvailableLanguages = 'pt') => {
  expect(formatNumberInput(typed, language)).toBe(sent);
});
