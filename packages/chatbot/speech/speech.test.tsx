import { act } from '@testing-library/react-native';
import { useModalContext } from '@vantor/core/screen-kit/modal';
import { AppState, DeviceEventEmitter } from 'react-native';
import { VolumeManager } from 'react-native-volume-manager';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { playSound } from './playSound.ts';
import { type TTSContextValue, useTTSContext } from './TTSContext.ts';
import { TTSProvider } from './TTSProvider.tsx';

jest.mock('./playSound.ts', () => ({ playSound: jest.fn() }));
jest.mock('../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../core/bridges/hostModules.ts'),
  NativeModuleLifecycleEvents: { addListener: () => undefined, removeListeners: () => undefined },
}));

/** What sounds, until it ends. */
let sounds: { audio: string; stop: AbortSignal; end: () => void }[];
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => undefined);
  sounds = [];
  jest.mocked(playSound).mockImplementation((audio, stop) => new Promise((end) => sounds.push({ audio, stop, end })));
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const pass = (milliseconds = 250) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const turn = (localId: string) => ChatbotActions.sendMessageRequest({ localId, action: { type: 'Text', payload: localId } });

const openChat = async (getAudio = async (id: string) => `sound of ${id}`) => {
  const onAppState = jest.spyOn(AppState, 'addEventListener');
  let speech: TTSContextValue | undefined;
  let modal: ReturnType<typeof useModalContext> | undefined;
  const Reader = () => {
    speech = useTTSContext();
    modal = useModalContext();
    return null;
  };
  const Chat = () => (
    <TTSProvider>
      <Reader />
    </TTSProvider>
  );
  const { store, chatbot, asked, unmount } = await openPage({
    route: ChatbotPaths.CHATBOT,
    component: Chat,
    answers: { GetMessageAudio: async ({ data }) => ({ data: { message: await getAudio(String(data.messageId)) } }) },
  });
  const answer = (...ids: string[]) =>
    act(async () => {
      const messages = ids.map((messageId) => ({ messageId, hasTTS: true, component: { uiComponentType: 'Text' } as const }));
      store.dispatch(ChatbotActions.sendMessageSuccess({ messages }));
    });
  return {
    answer,
    unmount,
    changeApp: (state: 'active' | 'background') => act(async () => onAppState.mock.calls.forEach(([, changed]) => changed(state))),
    changeHost: (event: string) => act(async () => DeviceEventEmitter.emit(`RNLifecycleWill${event}`, {})),
    cover: () => act(async () => modal?.openModal({ title: 'Question' })),
    uncover: () => act(async () => modal?.closeModal()),
    do: (change: (speech: TTSContextValue) => void) => act(async () => speech && change(speech)),
    say: () => act(async () => void store.dispatch(turn('question'))),
    set: (playAudio: boolean) =>
      act(async () => void store.dispatch(ChatbotActions.updateSettingsSuccess({ playAudio, autoSendAudioMessage: false }))),
    isBusy: () => speech?.hasMessagesInQueue,
    played: () => chatbot().messages.map(({ alreadyPlayed }) => alreadyPlayed),
    asked: () => asked('GetMessageAudio').map(({ data }) => data.messageId),
  };
};

test('the messages of an answer are spoken one after the other, and never again', async () => {
  const chat = await openChat();
  await chat.answer('a', 'b');
  await pass(150);
  expect(chat.played()).toEqual([true, true]);
  expect(chat.asked()).toEqual([]);
  await pass();
  expect(sounds.map(({ audio }) => audio)).toEqual(['sound of a']);
  await act(async () => sounds[0]?.end());
  await pass(150);
  expect(chat.asked()).toEqual(['a']);
  await pass();
  expect([chat.asked(), chat.isBusy()]).toEqual([['a', 'b'], true]);
  await act(async () => sounds[1]?.end());
  await pass(5000);
  expect([chat.asked(), chat.isBusy()]).toEqual([['a', 'b'], false]);
});

type Chat = Awaited<ReturnType<typeof openChat>>;
test.each<[string, (chat: Chat) => unknown]>([
  ['a tap on the message', (chat) => chat.do((speech) => speech.stopTTSByMessageId('a'))],
  ['a tap on one that waits', (chat) => chat.do((speech) => speech.stopTTSByMessageId('b'))],
  ['the next question', (chat) => chat.say()],
  ['leaving the app', (chat) => chat.changeApp('background')],
  ['a screen of the bank’s', (chat) => chat.changeHost('Disappear')],
  ['a dialog over the chat', (chat) => chat.cover()],
  ['leaving the chat', (chat) => chat.unmount()],
])('%s ends what sounds and what waits', async (_, stop) => {
  const chat = await openChat();
  await chat.answer('a', 'b');
  await pass();
  await chat.do((speech) => speech.stopTTSByMessageId('another'));
  expect(sounds[0]?.stop.aborted).toBe(false);
  await stop(chat);
  await pass(50);
  expect(sounds[0]?.stop.aborted).toBe(true);
  await act(async () => sounds[0]?.end());
  await pass(5000);
  expect(chat.asked()).toEqual(['a']);
});

test.each<[string, (chat: Chat) => unknown, (chat: Chat) => unknown]>([
  ['another app', (chat) => chat.changeApp('background'), (chat) => chat.changeApp('active')],
  ['a screen of the bank’s', (chat) => chat.changeHost('Disappear'), (chat) => chat.changeHost('Appear')],
  ['a dialog', (chat) => chat.cover(), (chat) => chat.uncover()],
])('what the assistant says behind %s stays unheard; what it says afterwards is spoken', async (_, leave, comeBack) => {
  const chat = await openChat();
  await leave(chat);
  await chat.answer('a');
  await pass(1000);
  await comeBack(chat);
  await pass(1000);
  expect(chat.asked()).toEqual([]);
  await chat.answer('b');
  await pass();
  expect(chat.asked()).toEqual(['b']);
});

test('sound that comes after speech was stopped stays unheard', async () => {
  let arrive = (_audio: string) => undefined as void;
  const chat = await openChat(() => new Promise((resolve) => (arrive = resolve)));
  await chat.answer('a');
  await pass();
  await chat.do((speech) => speech.stopTTS());
  arrive('late');
  await pass();
  expect([chat.asked(), chat.isBusy(), sounds.length]).toEqual([['a'], false, 0]);
});

test.each(['volume', 'switch', 'ringer', 'setting'])('nothing is asked for while the %s is off, nor later', async (part) => {
  if (part === 'volume') jest.spyOn(VolumeManager, 'getVolume').mockResolvedValue({ volume: 0 });
  const onSwitch = jest.spyOn(VolumeManager, 'addSilentListener');
  const onRinger = jest.spyOn(VolumeManager, 'addRingerListener');
  const chat = await openChat();
  if (part === 'switch') onSwitch.mock.calls[0]?.[0]({ isMuted: true, initialQuery: false });
  if (part === 'ringer') onRinger.mock.calls[0]?.[0]({ status: true, mode: 'VIBRATE' as never });
  if (part === 'setting') await chat.set(false);
  await chat.answer('a');
  await pass(1000);
  await chat.set(true);
  jest.restoreAllMocks();
  await pass(1000);
  expect([chat.asked(), chat.isBusy()]).toEqual([[], false]);
});

test('a message whose sound fails holds up no other', async () => {
  const chat = await openChat(async (id) => {
    if (id === 'a') throw 'Down';
    return 'sound';
  });
  await chat.answer('a', 'b', 'c');
  await pass();
  await pass();
  jest.mocked(playSound).mockRejectedValue(new Error('This is no sound'));
  await act(async () => sounds[0]?.end());
  await pass();
  expect([chat.asked(), chat.isBusy()]).toEqual([['a', 'b', 'c'], false]);
});
