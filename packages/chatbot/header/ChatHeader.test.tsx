import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { MultiLayerModalContextProvider } from '@vantor/core/screen-kit/layers';
import { type Answers, settle } from '@vantor/core/testing';
import { act } from 'react';
import { BackHandler } from 'react-native';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { ChatHeader } from './ChatHeader.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: {} }) }));
jest.mock('../../../component-factory/base/platform/measureOnPage.ts', () => ({
  measureOnPage: (_view: unknown, answer: (...frame: number[]) => void) => answer(0, 0, 400, 48),
}));
beforeEach(() => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

const Header = () => (
  <MultiLayerModalContextProvider>
    <ChatHeader />
  </MultiLayerModalContextProvider>
);
const operation = { messages: [], contextualConfiguration: { requiresExitConfirmation: true, exitMessage: 'Stop paying' } };
const customer = { isEnrolled: true, totalBroadcastMessages: 2, settings: { playAudio: true, autoSendAudioMessage: false } };

/** The network takes its time. */
const late =
  <Answer,>(answer: () => Answer) =>
  async () => {
    await settle(500);
    return answer();
  };

const open = async ({
  answers = {},
  isBusy = false,
  brand = inAurelle,
}: {
  answers?: Answers;
  isBusy?: boolean;
  brand?: typeof inAurelle;
}) => {
  const actions = [
    ChatbotActions.getInitialContextSuccess(customer),
    ...(isBusy ? [ChatbotActions.startConversationSuccess(operation), ChatbotActions.setOperationID({ operationId: 'payment' })] : []),
  ];
  const page = await openPage({ route: ChatbotPaths.CHATBOT, component: Header, answers, actions, brand });
  await act(() => settle(400)); // a page that has just opened takes no presses
  return { ...page, acted: () => page.asked('ProcessAction').map(({ data }) => data.action) };
};
const pressTwice = async (element: Parameters<typeof fireEvent.press>[0]) => {
  await fireEvent.press(element);
  await fireEvent.press(element);
};
const cross = () => screen.getByRole('button', { name: /close|fechar/i });

type BackListener = Parameters<typeof BackHandler.addEventListener>[1];
/** The latest listener that takes the press is the last to hear of it. */
const listenToBack = () => {
  const listeners: BackListener[] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => listeners.splice(listeners.indexOf(listener), 1) } as never;
  });
  return () => act(async () => listeners.findLast((listener) => listener({} as never)));
};

test('a press on the cross closes the module once, and once more where the host hasn’t', async () => {
  const dismiss = jest.spyOn(NativeBridgeNavigation, 'dismiss').mockImplementation();
  const { acted } = await open({});
  await pressTwice(cross());
  await act(() => settle(1500));
  expect(dismiss).toHaveBeenCalledTimes(1);
  await act(() => settle(1500));
  await pressTwice(cross());
  await act(() => settle(1000));
  expect(dismiss).toHaveBeenCalledTimes(2);
  expect(acted()).toEqual([]);
});

test('the phone’s back button asks as the cross does', async () => {
  const dismiss = jest.spyOn(NativeBridgeNavigation, 'dismiss').mockImplementation();
  const pressBack = listenToBack();
  await open({ isBusy: true });
  await pressBack();
  expect(screen.getByText('chatbot.exitModal.title')).toBeOnTheScreen();
  await pressBack();
  await act(() => settle(1500));
  expect(screen.queryByText('chatbot.exitModal.title')).toBeNull();
  expect(dismiss).not.toHaveBeenCalled();
});

test('the second brand’s open menu has the row above it, which closes it or leaves the chat', async () => {
  const dots = () => screen.findByRole('button', { name: /more|mais/i }, { timeout: 4000 });
  const isOpen = () => screen.queryByText('chatbot.homePage.menu.buttons.config', { includeHiddenElements: true }) !== null;
  await open({ isBusy: true, brand: inSolenne });
  await fireEvent.press(await dots());
  await act(() => settle(1000));
  await fireEvent.press(cross());
  await act(() => settle(500));
  expect(isOpen()).toBe(true);
  await fireEvent.press(screen.getByText('chatbot.exitModal.back'));
  await act(() => settle(1000));
  await fireEvent.press(await dots());
  await act(() => settle(500));
  expect(isOpen()).toBe(false);

  const dismiss = jest.spyOn(NativeBridgeNavigation, 'dismiss').mockImplementation();
  await open({ brand: inSolenne });
  await fireEvent.press(await dots());
  await act(() => settle(1000));
  await fireEvent.press(cross());
  await act(() => settle(1000));
  expect([isOpen(), dismiss.mock.calls.length]).toEqual([false, 1]);
});

test('who leaves an operation gives it up first, and stays while the service refuses', async () => {
  const dismiss = jest.spyOn(NativeBridgeNavigation, 'dismiss').mockImplementation();
  let isDown = true;
  const ProcessAction = late(() => (isDown ? Promise.reject('Down') : { data: { messages: [] } }));
  const next = { messages: [{ component: { uiComponentType: 'SetupMoneyTransfer' } }], conversationalContext: 'receiver' };
  const answers = { ProcessAction, ProcessMessage: late(() => ({ data: next })) };
  const { acted, chatbot, dispatch } = await open({ answers, isBusy: true });
  await fireEvent.press(cross());
  await pressTwice(screen.getByText('chatbot.exitModal.exit'));
  await act(() => settle(1500));
  expect(acted().filter((action) => (action as { type: string }).type === 'CloseConversationalContext')).toHaveLength(1);
  expect(chatbot().chatContext.configuration).toMatchObject({ exitMessage: 'Stop paying' });
  expect(dismiss).not.toHaveBeenCalled();

  isDown = false;
  await dispatch(ChatbotActions.sendMessageRequest({ localId: 'amount', action: { type: 'Text', payload: '20' } }));
  await fireEvent.press(screen.getByText('chatbot.exitModal.exit'));
  await waitFor(() => expect(dismiss).toHaveBeenCalledTimes(1), { timeout: 4000 });
  expect(acted().at(-1)).toMatchObject({ type: 'CloseConversationalContext', label: 'Stop paying' });
  expect([chatbot().chatContext, chatbot().transactional.operationId]).toEqual([{}, undefined]);
  expect(chatbot().messages.map(({ component }) => component.uiComponentType)).not.toContain('SetupMoneyTransfer');
});

test('a message of the bank’s comes into the conversation after the operation that runs there', async () => {
  const broadcasts = [{ broadcastId: 'summer', messages: [{ component: { uiComponentType: 'Text', text: { text: 'Summer' } } }] }];
  const answers = { ProcessAction: late(() => ({ data: { messages: [] } })), GetBroadcastMessages: () => ({ data: { broadcasts } }) };
  const { acted, chatbot } = await open({ answers, isBusy: true });
  await pressTwice(screen.getByText('Ver'));
  expect(acted()).toEqual([]);
  await pressTwice(screen.getByText('chatbot.broadcast.exitModal.exit'));
  await pressTwice(screen.getByText('Ver', { includeHiddenElements: true })); // rests while the assistant is busy
  await act(() => settle(2500));
  expect(acted()).toMatchObject([
    { type: 'CloseConversationalContext', label: 'Stop paying' },
    { type: 'SaveToHistory', label: 'chatbot.broadcast.viewMessages' },
    { type: 'MarkBroadcastMessagesAsRead' },
  ]);
  expect(chatbot().messages.at(-1)?.component).toMatchObject({ text: { text: 'Summer' } });
  expect(screen.getByText('chatbot.broadcast.newMessage')).toBeTruthy();
});

test.each([
  ['a sheet', inAurelle, 2],
  ['a drawer', inSolenne, 1],
])('settings open in %s; a switch moves when the service has stored it', async (_place, brand, count) => {
  const replies = [() => Promise.reject('Down'), () => ({ data: { playAudio: true, autoSendAudioMessage: true } })];
  const { asked } = await open({ answers: { UpdateSettings: late(() => replies.shift()!()) }, brand });
  await fireEvent.press(screen.getByRole('button', { name: /more|mais/i }));
  await act(() => settle(500));
  await fireEvent.press(screen.getByText('chatbot.homePage.menu.buttons.config'));
  await act(() => settle(500));

  const switches = () => screen.getAllByRole('switch');
  const last = () => switches().at(-1)!;
  expect(switches()).toHaveLength(count);
  for (const isStored of [false, true]) {
    await fireEvent.press(last());
    expect(switches().every(({ props }) => props.accessibilityState.disabled)).toBe(true);
    await act(() => settle(700));
    expect(last().props.accessibilityState).toMatchObject({ checked: isStored });
  }
  expect(asked('UpdateSettings').map(({ data }) => data)).toMatchObject(
    [1, 2].map(() => ({ playAudio: true, autoSendAudioMessage: true })),
  );
});
