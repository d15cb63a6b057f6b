/*
 * Checks for four kinds of message that choosing a chip hides both Yes and No, and that a refused
 * request brings them back. Each case pushes a bot message into the state, renders the
 * conversation and presses Yes. The service's answer stays pending until the test rejects it, so
 * the time between press and failure can be looked at.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ErrorHub } from '@vantor/core/errors';
import { MultiLayerModalContextProvider } from '@vantor/core/screen-kit/layers';
import type { MessageComponent } from '#messages/index.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { ChatMessage } from '../chat/ChatMessage.tsx';
import { useFlattenedMessages } from '../chat/useFlattenedMessages.ts';

// Translated texts come out as their keys, while the chips keep the names given in the test data.
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: {} }) }));
beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
// Restores the console and drops the 'fatal' topic, so that one case's failure doesn't carry over
// into the next.
afterEach(() => {
  jest.restoreAllMocks();
  ErrorHub.removeTopic('fatal');
});

const Messages = () =>
  useFlattenedMessages().map((message) => <ChatMessage key={message.messageId} message={message} isSequential={false} />);
const Conversation = () => (
  <MultiLayerModalContextProvider>
    <Messages />
  </MultiLayerModalContextProvider>
);

const buttons = [
  { text: 'No', index: 0, payload: 'stay' },
  { text: 'Yes', index: 1, payload: 'go' },
];
/**
 * Being const, its arrays are readonly; the Transactions case spreads them into new ones to fit
 * the component's type.
 */
const movements = {
  accountId: 9,
  transactions: [{ description: 'Café' }],
  buttons: [
    { text: 'No', type: 'Action', action: 'ReportTransaction' },
    { text: 'Yes', type: 'Operation', action: 'GetAccounts' },
  ],
} as const;

test.each<MessageComponent>([
  { uiComponentType: 'ConfirmationMessage', confirmationMessage: { text: 'Sure?', buttons, confirmButton: 1 } },
  { uiComponentType: 'QuickReply', quickReply: { text: 'Sure?', buttons, hideOnClick: true } },
  { uiComponentType: 'Unsure', unsure: { text: 'Sure?', buttons, hideOnClick: true } },
  {
    uiComponentType: 'Transactions',
    seeTransactions: { ...movements, transactions: [...movements.transactions], buttons: [...movements.buttons] },
  },
])('the chips of $uiComponentType are gone once one is chosen, and back if that fails', async (component) => {
  // Does nothing until a request is made: answer then puts the reject of its promise here. It must
  // therefore be called after the press.
  let refuse = (_reason: string): void => undefined;
  const answer = () => new Promise<never>((_, reject) => (refuse = reject));
  // Whichever of the two requests a chip sends, it is left pending.
  const answers = { ProcessMessage: answer, ProcessAction: answer };
  const actions = [ChatbotActions.pushNewBotMessage({ components: [component] })];
  await openPage({ route: 'chatbot', component: Conversation, actions, answers });
  // Queries afresh on each call and gives an empty list when no chip is there, where getAllByRole
  // would throw.
  const chips = () => screen.queryAllByRole('button', { name: /^(Yes|No)$/ });

  await fireEvent.press(screen.getByRole('button', { name: 'Yes' }));
  // Nothing has been answered yet, so the press alone must have hidden the chips.
  await waitFor(() => expect(chips()).toHaveLength(0));
  refuse('Down');
  await waitFor(() => expect(chips()).toHaveLength(2));
});
