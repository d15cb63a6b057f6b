import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { useNetInfo } from '@react-native-community/netinfo';
import { NavigationContainer, useRoute } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, render } from '@testing-library/react-native';
import { ModalContextProvider } from '@vantor/core/screen-kit/modal';
import { DeviceEventEmitter, Text } from 'react-native';
import { Provider } from 'react-redux';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { startFlow } from '#testing/startFlow.ts';
import { ChatbotFlow } from './ChatbotFlow.tsx';
import { ChatbotPaths } from './ChatbotPaths.ts';
import { pages } from './pages.ts';

const mockAskForPush = jest.fn();
jest.mock('../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../core/bridges/hostModules.ts'),
  NativeModuleNotifications: { arePushNotificationsAvailableAsync: () => mockAskForPush() },
  NativeModuleLifecycleEvents: { addListener: () => undefined, removeListeners: () => undefined },
}));
const Page = () => <Text>{`page ${useRoute().name}`}</Text>;
for (const path of Object.values(ChatbotPaths)) Object.assign(pages, { [path]: () => Page });

beforeEach(() => {
  jest.useFakeTimers();
  mockAskForPush.mockReset().mockResolvedValue(true);
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => undefined);
  setConnected(true);
});
afterEach(() => jest.useRealTimers());

const setConnected = (isConnected: boolean | null) =>
  jest.mocked(useNetInfo).mockReturnValue({ isConnected } as ReturnType<typeof useNetInfo>);
const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const { getInitialContextRequest, getInitialContextSuccess, resetConversation, setInitialContext, toggleIsReturnToAssistant } =
  ChatbotActions;
const enrolled = getInitialContextSuccess({ isEnrolled: true, acceptedLastTermsAndConditions: true });

type Props = Parameters<typeof ChatbotFlow>[0];
const open = async (props: Props = {}, before: UnknownAction[] = [], wrapper = inAurelle) => {
  const { store } = startFlow(undefined, before);
  const dispatched = jest.spyOn(store, 'dispatch');
  const actions = () => dispatched.mock.calls.flat();
  const flow = () => (
    <Provider store={store}>
      <NavigationContainer>
        <ModalContextProvider>
          <ChatbotFlow {...props} />
        </ModalContextProvider>
      </NavigationContainer>
    </Provider>
  );
  const screen = await render(flow(), { wrapper });
  await pass();
  const dispatch = (action: UnknownAction) => act(async () => void store.dispatch(action));
  const shown = () => screen.queryAllByText(/^page /).map(({ props: { children } }) => children as string);
  return { ...screen, dispatch, shown, types: () => actions().map(({ type }) => type), actions, again: () => screen.rerender(flow()) };
};

test.each([
  ['not enrolled', inAurelle, { isEnrolled: false }, 'chatbot/onboarding'],
  ['without the latest terms', inAurelle, { isEnrolled: true }, 'chatbot/conditions-summary'],
  ['without the latest terms, in the second brand', inSolenne, { isEnrolled: true }, 'chatbot/conditions-pdf-preview'],
  ['who has both', inSolenne, { isEnrolled: true, acceptedLastTermsAndConditions: true }, 'chatbot'],
])('a customer %s', async (_, wrapper, data, path) => {
  const { shown, dispatch } = await open({}, [], wrapper);
  expect(shown()).toEqual([]);
  await dispatch(getInitialContextSuccess(data));
  expect(shown()).toEqual([`page ${path}`]);
  await dispatch(enrolled);
  expect(shown()).toEqual(['page chatbot']);
});

test('opens with what the host wants to talk about, and has taken it once that is said', async () => {
  const chatbot = { contextBlockId: 'b1', contextMessage: 'My card', isChatbotFirstStart: true };
  const onTaken = jest.fn();
  const { actions, dispatch } = await open({ additionalProps: { chatbot }, onTaken });
  expect(actions().slice(0, 3)).toEqual([
    setInitialContext({ contextBlockId: 'b1', contextMessage: 'My card' }),
    resetConversation(),
    getInitialContextRequest(),
  ]);
  expect(onTaken).not.toHaveBeenCalled();
  await dispatch(ChatbotActions.cleanInitialContext());
  expect(onTaken).toHaveBeenCalled();
});

test.each([
  ['never comes', () => new Promise(() => undefined)],
  ['fails', () => Promise.reject(new Error('no host'))],
  [
    'can’t be asked for',
    () => {
      throw new TypeError('no function');
    },
  ],
])('the flow goes on when the answer about push notifications %s', async (_, ask) => {
  mockAskForPush.mockImplementation(ask);
  const { shown } = await open({ additionalProps: {} }, [enrolled]);
  await pass(1000);
  expect(shown()).toEqual(['page chatbot']);
});

test('waits offline for the connection, and asks for the customer’s data once', async () => {
  setConnected(false);
  const { getByText, queryByText, again, types } = await open();
  expect(getByText('chatbot.flow.offlineModalTitle')).toBeTruthy();
  expect(types()).not.toContain(getInitialContextRequest.type);
  for (const isConnected of [true, false, true]) {
    setConnected(isConnected);
    await again();
  }
  await pass(1000);
  expect(queryByText('chatbot.flow.offlineModalTitle')).toBeNull();
  expect(types().filter((type) => type === getInitialContextRequest.type)).toHaveLength(1);
});

describe('a call-back', () => {
  const pushNotification = { serviceId: 's1', conversationId: 'c1', notificationId: 'n1' };
  const resumed: string[] = [resetConversation.type, toggleIsReturnToAssistant.type, ChatbotActions.sendActionRequest.type];
  const conversationActions = (types: string[]) => types.filter((type) => resumed.includes(type));
  const inOperation = ChatbotActions.sendMessageSuccess({
    conversationId: 'c0',
    contextualConfiguration: { requiresExitConfirmation: true },
  });

  test('that opened the module goes on, also on a first start', async () => {
    setConnected(null);
    const { types, actions } = await open({ additionalProps: { pushNotification, isChatbotFirstStart: true } }, [inOperation]);
    expect(conversationActions(types())).toEqual([resetConversation.type, ...resumed]);
    expect(actions()).toContainEqual(
      expect.objectContaining({
        payload: { localId: expect.any(String) as string, action: { type: 'ReturnToAssistant', returnToAssistant: pushNotification } },
      }),
    );
  });

  const confirming = ChatbotActions.pushNewBotMessage({ components: [{ uiComponentType: 'Security' }] });

  test.each([
    ['an operation', 'chatbot.c2c.continue', inOperation, resumed],
    ['an operation', 'chatbot.c2c.cancel', inOperation, []],
    ['a confirmation', 'chatbot.c2c.cancel', confirming, []],
  ])('during %s asks first: %s', async (_, button, inProgress, expected) => {
    const onTaken = jest.fn();
    const { types, getByText, dispatch } = await open({ additionalProps: { pushNotification }, onTaken }, [enrolled, inProgress]);
    await pass(1000);
    expect([conversationActions(types()), onTaken.mock.calls]).toEqual([[], []]);
    await fireEvent.press(getByText(button));
    expect(conversationActions(types())).toEqual(expected);
    expect(onTaken.mock.calls).toHaveLength(expected.length > 0 ? 0 : 1);
    await dispatch(ChatbotActions.sendActionSuccess({ conversationId: 'c1' }));
    expect(onTaken).toHaveBeenCalled();
  });

  test('without all its ids changes nothing, and after the flow has gone neither does another', async () => {
    const { types, unmount } = await open({}, [enrolled]);
    await act(async () => DeviceEventEmitter.emit('RNPushNotificationsModule', { ...pushNotification, serviceId: '' }));
    await unmount();
    DeviceEventEmitter.emit('RNPushNotificationsModule', pushNotification);
    expect(conversationActions(types())).toEqual([]);
  });
});
