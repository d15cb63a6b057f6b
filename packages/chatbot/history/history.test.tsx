import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { PortalHost, PortalProvider } from '@gorhom/portal';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { MultiLayerModalContextProvider } from '@vantor/core/screen-kit/layers';
import { settle } from '@vantor/core/testing';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { openPage } from '#testing/openPage.tsx';
import { HistoryModal } from './HistoryModal.tsx';
import { useChatHistory } from './useChatHistory.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key.split('.').at(-1), i18n: {} }) }));
beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

const say = (text: string, minute: number, isUserMessage = false) => ({
  messageId: text,
  createdOn: `2026-03-0${minute}T10:00:00.000Z`,
  isUserMessage,
  component: { uiComponentType: 'Text', text: { textHtml: text } },
});
const buttons = [{ text: 'Answer', payload: 'block' }];
const conversations = [
  {
    conversationStartDate: '2026-03-05T09:00:00.000Z',
    deviceId: 'Phone',
    messages: [say('Newest <b>card</b>', 6), say('My card', 5, true)],
  },
  {
    conversationStartDate: '2026-03-01T09:00:00.000Z',
    deviceId: 'Tablet',
    messages: [
      say('Old card', 2),
      { messageId: 'kept', component: { uiComponentType: 'QuickReply', quickReply: { text: 'Kept', buttons, hideOnClick: true } } },
      { messageId: 'gone', component: { uiComponentType: 'QuickReply', quickReply: { text: 'Gone', buttons: [{ text: 'Unseen' }] } } },
      { messageId: 'toggle', component: { uiComponentType: 'DirectDebit', directDebit: { directDebitUseCase: 'ToggleToInactive' } } },
    ],
  },
];

const Page = () => (
  <PortalProvider shouldAddRootHost={false}>
    <MultiLayerModalContextProvider>
      <HistoryModal />
      <PortalHost name="root" />
    </MultiLayerModalContextProvider>
  </PortalProvider>
);
const pass = (time: number) => act(() => settle(time));
const open = async (answer: () => object, brand = inAurelle) => {
  const page = await openPage({ route: ChatbotPaths.CHATBOT, component: Page, answers: { GetChatbotHistory: answer }, brand });
  await pass(500);
  return page;
};
const count = () => screen.queryByText(/^\d+ \/ \d+$/)?.props.children as string | undefined;
const search = async (text: string) => {
  await fireEvent.changeText(screen.getByPlaceholderText('placeholder'), text);
  await pass(400);
};

test.each([inAurelle, inSolenne])(
  'what was said stands under its conversation’s date, and its answers can’t be given again',
  async (brand) => {
    const { asked } = await open(() => ({ data: { conversationHistory: conversations } }), brand);
    expect(screen.getAllByText(/^(Old card|Kept|Gone|My card|Newest )/)).toHaveLength(5);
    expect(screen.getAllByText(/Tablet/).length).toBeGreaterThan(0);
    expect(screen.queryByText('Unseen')).toBeNull();
    await fireEvent.press(screen.getByText('Answer'));
    await pass(50);
    expect(asked('ProcessMessage')).toEqual([]);
  },
);

test('a search counts what it found and steps from the newest to the oldest', async () => {
  await open(() => ({ data: { conversationHistory: conversations } }));
  await search('c');
  expect(count()).toBeUndefined();
  await search(' CÁRD');
  const [older, newer] = [
    screen.getByRole('button', { name: 'Resultado seguinte' }),
    screen.getByRole('button', { name: 'Resultado anterior' }),
  ];
  expect(count()).toBe('1 / 3');
  expect(newer).toBeDisabled();
  await fireEvent.press(older);
  await fireEvent.press(older);
  expect(count()).toBe('3 / 3');
  expect(older).toBeDisabled();
  await search('<b>');
  expect(count()).toBe('0 / 0');
});

test('in the second brand, the search’s keyboard leaves its room to the filter', async () => {
  await open(() => ({ data: { conversationHistory: conversations } }), inSolenne);
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  await fireEvent.press(screen.getByText('changeFilter'));
  expect(dismiss).toHaveBeenCalledTimes(1);
});

test.each([
  ['a refusal', () => Promise.reject('Down')],
  ['an empty answer', () => ({ data: {} })],
])('%s leaves the list empty, and says so once it is known', async (_, answer) => {
  await open(async () => {
    await settle(700);
    return answer();
  });
  expect(screen.queryByText('emptyList')).toBeNull();
  await pass(600);
  expect(screen.getByText('emptyList')).toBeOnTheScreen();
});

test('the same days again load anew, and an answer that comes too late changes nothing', async () => {
  const [late, latest] = ['Late', 'Latest'].map((text) => ({
    data: { conversationHistory: [{ conversationStartDate: '2026-03-05T09:00:00.000Z', messages: [say(text, 5)] }] },
  }));
  const answers = [() => settle(1500).then(() => late), () => latest];
  const { asked } = await open(() => answers.shift()!() as object);
  await fireEvent.press(screen.getByText('changeFilter'));
  await pass(500);
  await fireEvent.press(screen.getByText('showResults'));
  await pass(1500);
  expect(screen.getByText('Latest')).toBeOnTheScreen();
  expect(screen.queryByText('Late')).toBeNull();
  const [first, second] = asked('GetChatbotHistory').map(({ data }) => data);
  expect(second).toEqual(first);
});

const OpenedHistory = () => {
  const { openHistory, historyDrawer } = useChatHistory();
  // oxlint-disable-next-line react/exhaustive-deps -- once
  useEffect(() => openHistory(), []);
  return historyDrawer;
};
const Chat = () => (
  <PortalProvider shouldAddRootHost={false}>
    <MultiLayerModalContextProvider>
      <OpenedHistory />
      <PortalHost name="root" />
    </MultiLayerModalContextProvider>
  </PortalProvider>
);

test.each([inAurelle, inSolenne])('what is asked in the history leads back to the conversation, which answers it', async (brand) => {
  const assets = [{ id: 1, name: 'Savings', assetType: 'Account', selectAssetId: '1' }];
  const messages = [{ messageId: 'assets', component: { uiComponentType: 'BankingAssets', bankingAssets: { assets } } }];
  const conversationHistory = [{ conversationStartDate: '2026-03-05T09:00:00.000Z', messages }];
  const answers = { GetChatbotHistory: () => ({ data: { conversationHistory } }), ProcessAction: () => ({ data: { messages: [] } }) };
  const { asked } = await openPage({ route: ChatbotPaths.CHATBOT, component: Chat, answers, brand });
  await pass(1000);
  await fireEvent.press(screen.getByRole('button', { name: 'Mais informações' }));
  await fireEvent.press(screen.getByText('viewTransactions'));
  await pass(1500);
  expect(asked('ProcessAction')).toHaveLength(2);
  expect(screen.queryByText('pageTitle1')).toBeNull();
});
