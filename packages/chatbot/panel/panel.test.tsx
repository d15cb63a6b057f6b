import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NativeBridgeAutoComplete } from '@vantor/core/bridges';
import { ErrorHub } from '@vantor/core/errors';
import { MultiLayerModalContextProvider } from '@vantor/core/screen-kit/layers';
import { type Answers, settle } from '@vantor/core/testing';
import type { ReactNode } from 'react';
import { Linking } from 'react-native';
import { checkMultiple, type PermissionStatus, request } from 'react-native-permissions';
import Share from 'react-native-share';
import { useSelector } from 'react-redux';
import { ChipsQuickReply } from '#links/ChipsQuickReply.tsx';
import type { ReceivedMessage } from '#messages/ConversationMessage.ts';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { selectAltMessage } from '#state/selectors.ts';
import { openPage } from '#testing/openPage.tsx';
import { ChatAltInput } from './ChatAltInput.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: {} }) }));
beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  ErrorHub.removeTopic('fatal');
});

const inLayers = (content: ReactNode) => <MultiLayerModalContextProvider>{content}</MultiLayerModalContextProvider>;
const Panel = () => {
  const message = useSelector(selectAltMessage);
  return inLayers(message && <ChatAltInput message={message} />);
};

const openPanel = (component: object, answers: Answers = {}) => {
  const message = { messageId: 'asked', isNewMessage: true, component } as unknown as ReceivedMessage;
  const actions = [ChatbotActions.startConversationSuccess({ messages: [message] })];
  return openPage({ route: ChatbotPaths.CHATBOT, component: Panel, actions, answers });
};
const sent = (page: Awaited<ReturnType<typeof openPanel>>) =>
  [...page.asked('ProcessMessage'), ...page.asked('ProcessAction')].map(({ data }) => data.action);

test('shortcuts stand in the service’s order, and one leads on once', async () => {
  const buttons = [
    { text: 'Second', index: 2, type: 'Block', payload: 'two' },
    { text: 'First', index: 1, type: 'Block', payload: 'one' },
  ];
  const page = await openPanel({ uiComponentType: 'Shortcuts', shortcuts: { buttons } });
  expect(screen.getAllByText(/First|Second/).map(({ children }) => children[0])).toEqual(['First', 'Second']);
  await fireEvent.press(screen.getByText('Second'));
  await waitFor(() => expect(sent(page)).toMatchObject([{ type: 'Linked', payload: 'two', label: 'Second' }]));
});

test('what was said last can be shared', async () => {
  const open = jest.spyOn(Share, 'open').mockRejectedValue(new Error('Cancelled'));
  const say = (text: string) => ({ uiComponentType: 'Text' as const, text: { text } });
  const page = await openPanel(say('Old'));
  const shortcuts = { uiComponentType: 'Shortcuts' as const, shortcuts: { buttons: [{ text: 'Share it', type: 'Share' as const }] } };
  await act(async () => page.dispatch(ChatbotActions.pushNewBotMessage({ components: [say('Open'), say('until 3'), shortcuts] })));
  await fireEvent.press(screen.getByText('Share it'));
  expect(open.mock.calls).toEqual([[{ message: 'Open until 3' }]]);
  await waitFor(() => expect(sent(page)).toMatchObject([{ type: 'SaveToHistory', label: 'Share it' }]));
});

test('each account has its balance in its own currency, if that can be read', async () => {
  const accounts = [
    { id: 1, name: 'Dollars', accountingBalanceDecimal: 2310.75, currency: 'USD' },
    { id: 2, name: 'Euros', accountingBalance: '12,50' },
    { id: 3, name: 'Nobody knows', accountingBalance: 'n/a' },
  ];
  await openPanel({ uiComponentType: 'Accounts', accounts: { accounts, cards: [] } });
  for (const balance of ['2.310,75\u00A0USD', '12,50\u00A0EUR']) expect(screen.getByLabelText(balance)).toBeOnTheScreen();
  expect(screen.getByText(/^—/)).toBeOnTheScreen();
});

test('what is chosen below the cards concerns the one in front', async () => {
  const cards = [{ id: 7, cardName: 'Gold', number: '1234 xxxx xxxx 5678', selectedCardId: 70 }];
  const component = { uiComponentType: 'CardsCarousel', cardsCarousel: { cards, buttons: [{ text: 'Choose' }] } };
  const page = await openPanel(component, { ProcessAction: () => ({ data: {} }) });
  await fireEvent.press(screen.getByText('Choose'));
  await waitFor(() =>
    expect(sent(page)).toMatchObject([{ type: 'SelectCard', label: 'Gold **** 5678', selectCard: { selectedCardId: 70 } }]),
  );
  expect(screen.queryByText('Choose')).toBeNull();
});

test('a movement is reported by its name, amount and day', async () => {
  const transactions = [{ description: 'Compra', amount: 12.5, transactionDate: '2026-03-05', selectedTransactionId: '9' }];
  const component = { uiComponentType: 'ReportTransaction', reportTransactions: { transactions, button: [] } };
  const page = await openPanel(component, { ProcessAction: () => ({ data: {} }) });
  await fireEvent.press(screen.getByText('Compra'));
  const label = 'Compra (12,50EUR), 05 mar 2026';
  const reportTransactionSelected = { label, selectedTransactionId: '9' };
  await waitFor(() => expect(sent(page)).toMatchObject([{ type: 'ReportTransactionSelected', label, reportTransactionSelected }]));
});

test('the only receiver is chosen at once, and after a failure by the customer', async () => {
  jest.spyOn(NativeBridgeAutoComplete, 'getAutoCompleteAccounts').mockResolvedValue(['045120873401']);
  const beneficiaries = [{ autoCompleteName: 'Rui' }];
  const component = { uiComponentType: 'BeneficiariesMoneyTransfer', beneficiariesMoneyTransfer: { beneficiaries, recipients: [] } };
  const page = await openPanel(component, { ProcessAction: () => Promise.reject('Down') });
  const chosen = () => page.asked('ProcessAction').filter(({ data }) => (data.action as { type: string }).type === 'MoneyTransfer').length;
  await act(() => settle(200));
  expect(chosen()).toBe(1);
  await fireEvent.press(screen.getByText('Rui'));
  await act(() => settle(200));
  expect(chosen()).toBe(2);
  expect(screen.getByText('Rui')).toBeOnTheScreen();
});

test('a receiver who couldn’t be noted in the history is chosen all the same', async () => {
  jest.spyOn(NativeBridgeAutoComplete, 'getAutoCompleteAccounts').mockResolvedValue(['045120873401']);
  const beneficiaries = [{ autoCompleteName: 'Rui' }];
  const component = { uiComponentType: 'BeneficiariesMoneyTransfer', beneficiariesMoneyTransfer: { beneficiaries, recipients: [] } };
  const page = await openPanel(component, {
    ProcessAction: ({ data }) => ((data.action as { type: string }).type === 'SaveToHistory' ? Promise.reject('Down') : { data: {} }),
  });
  await act(() => settle(200));
  expect(sent(page)).toMatchObject([{ type: 'SaveToHistory' }, { type: 'MoneyTransfer' }]);
  expect(ErrorHub.getTopicValue('fatal')).toBeUndefined();
});

test.each([
  ['Yes', [{ type: 'Linked', payload: 'go' }]],
  ['No', []],
])('a confirmation that is answered with %s', async (answer, expected) => {
  const buttons = [
    { text: 'No', index: 0, payload: 'stay' },
    { text: 'Yes', index: 1, payload: 'go' },
  ];
  const Question = () => inLayers(<ChipsQuickReply messageId="asked" buttons={buttons} hideButtonIndex={1} />);
  const page = await openPage({ route: ChatbotPaths.CHATBOT, component: Question, answers: {} });
  await fireEvent.press(screen.getByText(answer));
  await waitFor(() => expect(sent(page)).toMatchObject(expected));
});

test.each<[PermissionStatus, string[]]>([
  ['granted', ['https://bank.example/map']],
  ['blocked', []],
])('a page that looks for what is near opens if the customer answers "%s"', async (answer, opened) => {
  let status: PermissionStatus = 'denied';
  jest.mocked(checkMultiple).mockImplementation(async (types) => Object.fromEntries(types.map((type) => [type, status])) as never);
  jest.mocked(request).mockImplementation(async () => (status = answer));
  const buttons = [{ text: 'Map', type: 'Link', payload: 'https://bank.example/map' }];
  const page = await openPanel({ uiComponentType: 'Shortcuts', shortcuts: { buttons } }, { ProcessAction: () => ({ data: {} }) });
  const pages = () =>
    screen.queryAllByTestId('webview', { includeHiddenElements: true }).map(({ props }): unknown => (props.source as { uri: string }).uri);

  await fireEvent.press(screen.getByText('Map'));
  expect(screen.queryAllByText('Map', { includeHiddenElements: true })).toHaveLength(0);
  await fireEvent.press(screen.getByText('chatbot.inAppBrowser.disclaimer.affirmativeButton'));
  expect(pages()).toEqual([]);
  await fireEvent.press(screen.getByText('chatbot.usePermission.continue.denied'));
  await act(() => settle());
  expect(pages()).toEqual(opened);
  await waitFor(() => expect(sent(page)).toMatchObject([{ type: 'SaveToHistory', label: 'Map' }]));
});

test.each([
  ['https://bank.example/help', 'affirmativeButton', 'SaveToHistory', 1],
  ['https://bank.example/help', 'negativeButton', 'SaveToHistory', 0],
  ['tvqApp://cards', undefined, 'NativeRedirect', 0],
])('the link %s, answered with %s', async (payload, answer, type, opened) => {
  const Answers = () => inLayers(<ChipsQuickReply messageId="asked" buttons={[{ text: 'See', type: 'Link', payload }]} />);
  const page = await openPage({ route: ChatbotPaths.CHATBOT, component: Answers, answers: {} });
  const pages = () => screen.queryAllByTestId('webview', { includeHiddenElements: true });
  await fireEvent.press(screen.getByText('See'));
  expect(pages()).toHaveLength(0);
  const disclaimer = (button: string) => screen.queryByText(`chatbot.inAppBrowser.disclaimer.${button}`);
  expect(disclaimer('title') !== null).toBe(answer !== undefined);
  if (answer) await fireEvent.press(disclaimer(answer)!);
  expect(pages()).toHaveLength(opened);
  await waitFor(() => expect(sent(page)).toMatchObject([{ type, label: 'See' }]));
});

test('an answer that leads to an app store leaves the app', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const payload = 'https://play.google.com/store/apps';
  const Answers = () => inLayers(<ChipsQuickReply messageId="asked" buttons={[{ text: 'Rate', type: 'Link', payload }]} />);
  await openPage({ route: ChatbotPaths.CHATBOT, component: Answers, answers: {} });
  await fireEvent.press(screen.getByText('Rate'));
  expect(open).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('chatbot.inAppBrowser.disclaimer.affirmativeButton'));
  expect(open.mock.calls).toEqual([[payload]]);
});

test('an answer that is tapped twice is given once', async () => {
  const Answers = () => inLayers(<ChipsQuickReply messageId="asked" buttons={[{ text: 'Yes', payload: 'go' }]} />);
  const page = await openPage({ route: ChatbotPaths.CHATBOT, component: Answers, answers: {} });
  await fireEvent.press(screen.getByText('Yes'));
  await fireEvent.press(screen.getByText('Yes'));
  expect(page.chatbot().messages.filter(({ isUserMessage }) => isUserMessage)).toHaveLength(1);
});

test('cards that replace others show from the first', async () => {
  const cardsOf = (...names: string[]) => ({
    uiComponentType: 'CardsCarousel' as const,
    cardsCarousel: { cards: names.map((cardName) => ({ cardName })), buttons: [{ text: 'Choose' }] },
  });
  const page = await openPanel(cardsOf('Gold', 'Silver'));
  await fireEvent(screen.getByRole('slider'), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  await act(() => settle(1000));
  await act(async () => page.dispatch(ChatbotActions.pushNewBotMessage({ components: [cardsOf('Blue', 'Green')] })));
  await fireEvent.press(screen.getByText('Choose'));
  await waitFor(() => expect(sent(page)).toMatchObject([{ type: 'SelectCard', label: 'Blue' }]));
});
