import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { useNetInfo } from '@react-native-community/netinfo';
import type { UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, render, waitFor } from '@testing-library/react-native';
import { ErrorHub } from '@vantor/core/errors';
import { type Answers, settle } from '@vantor/core/testing';
import { useState } from 'react';
import { AccessibilityInfo, Text } from 'react-native';
import { messageViews, type MessageViewProps } from '#message-views/views.ts';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { ChatDialog } from './ChatDialog.tsx';
import { ChatMessage } from './ChatMessage.tsx';
import { MessagesDelayProvider } from './MessagesDelayProvider.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => undefined);
  connect(true);
});
afterEach(() => jest.restoreAllMocks());

const connect = (isConnected: boolean | null) => jest.mocked(useNetInfo).mockReturnValue({ isConnected } as ReturnType<typeof useNetInfo>);

const {
  pushNewBotMessage,
  sendActionRequest,
  sendMessageRequest,
  setInitialContext,
  toggleHideMessage,
  toggleIsReturnToAssistant,
  toggleShowWalkthrough,
} = ChatbotActions;
const answerOf = (...texts: string[]) => ({
  data: { messages: texts.map((text) => ({ component: { uiComponentType: 'Text', text: { text } } })) },
});
const refuse = () => Promise.reject(new Error('Down'));
const stored = pushNewBotMessage({ components: [{ uiComponentType: 'Text', text: { text: 'From yesterday' } }] });

const Chat = () => (
  <MessagesDelayProvider>
    <ChatDialog />
  </MessagesDelayProvider>
);
const open = async (answers: Answers, actions: UnknownAction[] = [], brand = inAurelle) => {
  const page = await openPage({ route: ChatbotPaths.CHATBOT, component: Chat, answers, actions, brand });
  const wait = () => act(() => settle(50));
  await wait();
  return { ...page, wait };
};
const context = { contextBlockId: 'block', contextMessage: 'About my card' };

test('the assistant begins where nothing was said, once, though it brings controls alone', async () => {
  const controls = { component: { uiComponentType: 'Shortcuts', shortcuts: { buttons: [] } } };
  const { asked, dispatch, wait } = await open({ StartConversation: () => ({ data: { messages: [controls] } }) });
  await act(async () => dispatch(ChatbotActions.clearOperationID()));
  await wait();
  expect(asked('StartConversation')).toHaveLength(1);
});

test.each<[string, UnknownAction[], object[]]>([
  ['a block', [stored, setInitialContext(context)], [{ type: 'Linked', payload: 'block', label: 'About my card' }]],
  ['a text', [setInitialContext({ contextMessage: 'Hello' })], [{ type: 'Text', payload: 'Hello' }]],
  ['nothing over a stored conversation', [stored], []],
  ['nothing while a call-back goes on', [setInitialContext(context), toggleIsReturnToAssistant({ isReturnToAssistant: true })], []],
])('the chat opens with %s', async (_, actions, expected) => {
  const { asked } = await open({ ProcessMessage: () => answerOf('Yes') }, actions);
  expect(asked('ProcessMessage').map(({ data }) => data.action)).toEqual(expected);
  expect(asked('StartConversation')).toEqual([]);
});

test.each([
  ['is left', () => answerOf('Nothing was done')],
  ['leaves another question', () => ({ data: { ...answerOf('And?').data, contextualConfiguration: { exitMessage: 'Leave' } } })],
  ['can’t be left', refuse],
])('what the host wants to talk about comes once the operation that was open %s', async (_, left) => {
  const transfer = ChatbotActions.startConversationSuccess({
    messages: [{ component: { uiComponentType: 'Text', text: { text: 'How much?' } } }],
    contextualConfiguration: { requiresExitConfirmation: true, exitMessage: 'Stop it' },
  });
  let answer = () => {};
  const ended = new Promise<void>((resolve) => (answer = resolve));
  const end = () => ended.then<object>(left);
  const answers = { ProcessAction: end, ProcessMessage: () => answerOf('12,50') };
  const { asked, wait, chatbot } = await open(answers, [transfer, setInitialContext({ contextMessage: 'My balance' })]);
  expect(asked('ProcessAction').map(({ data }) => data.action)).toEqual([{ type: 'CloseConversationalContext', label: 'Stop it' }]);
  expect(asked('ProcessMessage')).toEqual([]);
  answer();
  await wait();
  expect(asked('ProcessAction')).toHaveLength(1);
  expect(asked('ProcessMessage').map(({ data }) => data.action)).toEqual([{ type: 'Text', payload: 'My balance' }]);
  expect(chatbot().messages.filter(({ isUserMessage }) => isUserMessage)).toMatchObject([{ component: { text: { text: 'My balance' } } }]);
  expect(ErrorHub.getTopicValue('fatal')).toBeUndefined();
});

test.each([
  [false, 1],
  [null, 0],
])('with the connection %s, an empty chat tells so: %s', async (isConnected, count) => {
  connect(isConnected);
  const { asked, queryAllByText } = await open({ StartConversation: () => answerOf('Hello') });
  expect(queryAllByText(/^Ups... a ligação/)).toHaveLength(count);
  expect(asked('StartConversation')).toEqual([]);
});

test('a new customer is shown around', async () => {
  const { navigate } = await open({}, [stored, toggleShowWalkthrough({ showWalkthrough: true })]);
  expect(navigate).toHaveBeenCalledWith(ChatbotPaths.CHATBOT_WALKTHROUGH);
});

test.each([inAurelle, inSolenne])('a failed message goes out again under its own bubble, and nothing else does', async (brand) => {
  let isDown = true;
  const page = await open({ ProcessMessage: () => (isDown ? refuse() : answerOf('Here you are')) }, [stored], brand);
  await act(async () => page.dispatch(sendMessageRequest({ localId: 'turn', action: { type: 'Text', payload: 'My balance' } })));
  await page.wait();
  isDown = false;
  await fireEvent.press(page.getByLabelText('chatbot.homePage.messageNotSentTitle'));
  await fireEvent.press(page.getByText('chatbot.homePage.tryAgain'));
  await page.wait();
  expect(page.asked('ProcessMessage')).toHaveLength(2);
  expect(page.asked('ProcessAction')).toEqual([]);
  expect(page.chatbot().messages.map(({ sent, errorSending }) => [sent, errorSending])).toEqual([
    [undefined, undefined],
    [true, false],
    [undefined, undefined],
  ]);
  expect(page.queryByRole('button', { name: 'chatbot.homePage.messageNotSentTitle' })).toBeNull();
});

test('what failed and can’t be sent again is marked all the same', async () => {
  const page = await open({ ProcessAction: refuse }, [stored]);
  await act(async () => page.dispatch(sendActionRequest({ localId: 'turn', action: { type: 'ReportTransaction', label: 'Report it' } })));
  await page.wait();
  expect(page.getByRole('image', { name: 'chatbot.homePage.messageNotSentTitle' })).toBeOnTheScreen();
});

test('a second tap meets nothing of what the customer’s turn has moved', async () => {
  const page = await open({}, [stored]);
  const isShielded = () => page.queryByTestId('second-tap-shield') !== null;
  expect(isShielded()).toBe(false);
  await act(async () => page.dispatch(sendMessageRequest({ localId: 'turn', action: { type: 'Text', payload: 'My balance' } })));
  await waitFor(() => expect(isShielded()).toBe(true), { interval: 5 });
  await waitFor(() => expect(isShielded()).toBe(false));
});

test.each([true, false])('of what could be meant, a double tap sends one; the options go: %s', async (hideOnClick) => {
  const buttons = [
    { text: 'None', index: 2 },
    { text: 'Cards', index: 0 },
    { text: 'Loans', index: 1 },
  ];
  const unsure = { text: 'Which?', buttons, hideOnClick };
  const page = await open({}, [pushNewBotMessage({ components: [{ uiComponentType: 'Unsure', unsure }] })]);
  expect(page.getAllByText(/^(None|Cards|Loans)$/).map(({ props: { children } }) => children as string)).toEqual([
    'Cards',
    'Loans',
    'None',
  ]);
  const option = page.getByText('Loans');
  await fireEvent.press(option);
  await fireEvent.press(option);
  await page.wait();
  expect(page.asked('ProcessMessage').map(({ data }) => data.action)).toEqual([{ type: 'Text', payload: 'Loans' }]);
  expect(page.chatbot().messages).toHaveLength(2);
  expect(page.queryByText('Cards') === null).toBe(hideOnClick);
  expect(page.getByText('Which?')).toBeOnTheScreen();
});

test('a screen reader says a whole answer at once, and not again when a part of it goes', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  const { chatbot, dispatch, wait } = await open({ StartConversation: () => answerOf('Hello!', 'What can I do?') });
  const { messageId } = chatbot().messages[1] ?? {};
  await act(async () => dispatch(toggleHideMessage({ messageId: messageId ?? '', hideMessage: true })));
  await wait();
  expect(announce.mock.calls).toEqual([['Hello! What can I do?']]);
});

test('what a message holds doesn’t turn up on another that takes its place in the list', async () => {
  const Holder = ({ message }: MessageViewProps) => <Text>{useState(message.messageId)[0]}</Text>;
  Object.assign(messageViews, { SendEmail: Holder });
  const draw = (messageId: string) => {
    const message = {
      messageId,
      createdOn: '',
      isNewMessage: false,
      alreadyPlayed: true,
      component: { uiComponentType: 'SendEmail' },
    } as const;
    return <ChatMessage message={message} isSequential={false} />;
  };
  const { rerender, getByText } = await render(draw('first'));
  await rerender(draw('second'));
  expect(getByText('second')).toBeOnTheScreen();
});
