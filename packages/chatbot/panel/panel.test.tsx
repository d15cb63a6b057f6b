import { fireEvent, screen } from '@testing-library/react-native';
import { MultiLayerModalContextProvider } from '@vantor/core/screen-kit/layers';
import type { ReactNode } from 'react';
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
afterEach(() => jest.restoreAllMocks());

const inLayers = (content: ReactNode) => <MultiLayerModalContextProvider>{content}</MultiLayerModalContextProvider>;
const Panel = () => {
  const message = useSelector(selectAltMessage);
  return inLayers(message && <ChatAltInput message={message} />);
};

const openPanel = (component: object) => {
  const message = { messageId: 'asked', isNewMessage: true, component } as unknown as ReceivedMessage;
  const actions = [ChatbotActions.startConversationSuccess({ messages: [message] })];
  return openPage({ route: ChatbotPaths.CHATBOT, component: Panel, actions, answers: {} });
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
  expect(sent(page)).toMatchObject([{ type: 'Linked', payload: 'two', label: 'Second' }]);
});

test('what is chosen below the cards concerns the one in front', async () => {
  const cards = [{ id: 7, cardName: 'Gold', number: '1234 xxxx xxxx 5678', selectedCardId: 70 }];
  const page = await openPanel({ uiComponentType: 'CardsCarousel', cardsCarousel: { cards, buttons: [{ text: 'Choose' }] } });
  await fireEvent.press(screen.getByText('Choose'));
  expect(sent(page)).toMatchObject([{ type: 'SelectCard', label: 'Gold **** 5678', selectCard: { selectedCardId: 70 } }]);
  expect(screen.queryByText('Choose')).toBeNull();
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
  expect(sent(page)).toMatchObject(expected);
});
