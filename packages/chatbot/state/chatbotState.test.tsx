import type { UnknownAction } from '@reduxjs/toolkit';
import { userInitialState } from '@vantor/core/state';
import * as v from 'valibot';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import { messageComponent, type MessageComponent } from '#messages/MessageComponent.ts';
import { readAmount } from '#messages/readAmount.ts';
import { conversationReply } from '#messages/replies.ts';
import { ChatbotActions, ChatbotReducer } from './chatbotSlice.ts';
import type { ChatbotState } from './ChatbotState.ts';
import { selectAltMessage, selectChatDialogMessages } from './selectors.ts';
import { storedChatbotFields } from './storedChatbotFields.ts';

const read = (...components: object[]): MessageComponent[] => components.map((component) => v.parse(messageComponent, component));
const after = (...actions: UnknownAction[]): ChatbotState => actions.reduce(ChatbotReducer, ChatbotReducer(undefined, { type: 'start' }));
const inApp = (chatbot: ChatbotState) => ({ appState: { chatbot, user: userInitialState } });
const say = (localId: string) => ChatbotActions.sendMessageRequest({ localId, action: { type: 'Text', payload: localId } });
const push = (...components: object[]) => ChatbotActions.pushNewBotMessage({ components: read(...components) });

test.each([
  ['Text', {}, 'dialog'],
  ['Shortcuts', {}, 'panel'],
  ['DirectDebit', { directDebit: { directDebitUseCase: 'ListActive' } }, 'dialog'],
  ['DirectDebit', { directDebit: { directDebitUseCase: 'ToggleToInactive' } }, 'panel'],
  ['DirectDebit', {}, 'dialog'],
  ['SomethingNew', {}, 'dialog'],
])('a message of the type %s with %j belongs to the %s', (uiComponentType, payload, place) => {
  const state = inApp(after(push({ uiComponentType, ...payload })));
  expect([selectChatDialogMessages(state).length, selectAltMessage(state) ? 1 : 0]).toEqual(place === 'panel' ? [0, 1] : [1, 0]);
});

test('the panel shows the last message that is new and not hidden', () => {
  const [cards, accounts] = read({ uiComponentType: 'CardsCarousel' }, { uiComponentType: 'Accounts' });
  const shown = after(ChatbotActions.pushNewBotMessage({ components: [cards, accounts] as MessageComponent[] }));
  expect(selectAltMessage(inApp(shown))?.component).toEqual(accounts);
  const messageId = shown.messages[1]?.messageId ?? '';
  const hidden = ChatbotReducer(shown, ChatbotActions.toggleHideMessage({ messageId, hideMessage: true }));
  expect(selectAltMessage(inApp(hidden))?.component).toEqual(cards);
  expect(selectAltMessage(inApp(ChatbotReducer(hidden, say('l1'))))).toBeUndefined();
});

test.each([
  ['said', say('l')],
  ['done', ChatbotActions.sendActionRequest({ localId: 'l', action: { type: 'CloseConversationalContext', label: 'Leave' } })],
  ['chosen', ChatbotActions.getTransferManagementOperationRequest({ localId: 'l', action: { type: 'Text', payload: 'None' } })],
  ['shown', ChatbotActions.pushNewUserMessage({ localId: 'l', label: 'None' })],
])('a choice that was answered by what the customer has %s is open again if the service doesn’t take that', (_, turn) => {
  const component = (state: ChatbotState) => selectAltMessage(inApp(state))?.component.uiComponentType;
  const waiting = after(push({ uiComponentType: 'Accounts' }, { uiComponentType: 'MoneyTransfer' }), turn);
  const failed = ChatbotReducer(waiting, ChatbotActions.sendActionFailure({ localId: 'l' }));
  const messages = v.parse(storedChatbotFields.messages as v.GenericSchema<unknown, ChatbotState['messages']>, waiting.messages);
  const taken = ChatbotReducer(waiting, ChatbotActions.sendActionSuccess({ localSentMessageId: 'l' }));
  expect([waiting, failed, { ...waiting, messages }, taken].map(component)).toEqual([
    undefined,
    'MoneyTransfer',
    'MoneyTransfer',
    undefined,
  ]);
});

test('chips that were followed stay away when a later turn fails, and no choice of before takes their place', () => {
  const offered = after(push({ uiComponentType: 'Accounts' }, { uiComponentType: 'Shortcuts' }));
  const followed = [
    ChatbotActions.sendActionRequest({ localId: 'note', action: { type: 'SaveToHistory', label: 'Share' } }),
    ChatbotActions.hideChips({ messageId: offered.messages[1]?.messageId }),
  ].reduce(ChatbotReducer, offered);
  const failed = ChatbotReducer(ChatbotReducer(followed, say('l')), ChatbotActions.sendMessageFailure({ localId: 'l' }));
  expect([followed, failed].map((state) => selectAltMessage(inApp(state)))).toEqual([undefined, undefined]);
});

test('the lists stay the same while other fields change', () => {
  const before = after(push({ uiComponentType: 'Text' }));
  const later = ChatbotReducer(before, ChatbotActions.setOperationID({ operationId: 'o' }));
  expect(selectChatDialogMessages(inApp(later))).toBe(selectChatDialogMessages(inApp(before)));
});

test('the choice of a receiver stays open, with its context, while the assistant talks about it', () => {
  const contextualConfiguration = { exitMessage: 'Leave' };
  const success = ChatbotActions.sendActionSuccess;
  const choice = read({ uiComponentType: 'MoneyTransfer', moneyToTransfer: { value: '12,50' } });
  const choosing = after(
    success({ messages: choice.map((component) => ({ component })), conversationalContext: 'transfer', contextualConfiguration }),
  );
  const balloon = success({ localSentMessageId: 'l', messages: read({ uiComponentType: 'Text' }).map((component) => ({ component })) });
  const talking = ChatbotReducer(choosing, balloon);
  expect(talking.chatContext).toEqual({ type: 'transfer', configuration: contextualConfiguration });
  expect(selectAltMessage(inApp(talking))?.component).toEqual(choice[0]);
  expect(ChatbotReducer(talking, balloon)).toMatchObject({
    chatContext: {},
    messages: [{ isNewMessage: false }, { isNewMessage: false }, {}],
  });
  const messageId = choosing.messages[0]?.messageId ?? '';
  const chosen = ChatbotReducer(choosing, ChatbotActions.toggleHideMessage({ messageId, hideMessage: true }));
  expect(ChatbotReducer(chosen, balloon).chatContext).toEqual({});
});

test('with speech off nothing that comes is to be played', () => {
  const messages = read({ uiComponentType: 'Text' }).map((component) => ({ component }));
  const settings = { playAudio: false, autoSendAudioMessage: false };
  const state = after(ChatbotActions.updateSettingsSuccess(settings), ChatbotActions.sendMessageSuccess({ messages }));
  expect(state.messages).toMatchObject([{ alreadyPlayed: true }]);
});

test('what the customer does without a word gets no bubble', () => {
  const state = after(ChatbotActions.sendMessageRequest({ localId: 'l', action: { type: 'AutomaticBallonText', payload: '1' } }));
  expect(state).toMatchObject({ messages: [], botMessageStatus: BotMessageStatus.Loading });
});

test('of an answer only what makes no sense is left out', () => {
  const messages = [
    { component: { uiComponentType: 'Text', text: { text: 'Hi', later: 1 } }, later: 2 },
    { component: { uiComponentType: 'Hologram', hologram: {} } },
    {},
    { component: { uiComponentType: 'Text', text: 'Hi' } },
    { component: { uiComponentType: 'SeeBalance', seeBalance: { accounts: [{ id: 1, name: 'Main' }, 'none'] } } },
  ];
  const { output } = v.safeParse(conversationReply, { messages });
  expect(output).toEqual({
    messages: [
      messages[0],
      { component: { uiComponentType: 'Unknown', hologram: {} } },
      { component: { uiComponentType: 'Unknown' } },
      { component: { uiComponentType: 'SeeBalance', seeBalance: { accounts: [{ id: 1, name: 'Main' }] } } },
    ],
  });
});

test('texts that come as numbers, numbers that come as texts, and what can’t be read take nothing away', () => {
  const [cards, movements, assets] = read(
    { uiComponentType: 'CardsCarousel', cardsCarousel: { cards: [{ fiid: 1, accountType: 2, balance: '12,50', expiration: {} }] } },
    {
      uiComponentType: 'Transactions',
      seeTransactions: { accountId: '9', transactions: [{ category: '7', credit: 'yes', amountDecimal: {} }] },
    },
    { uiComponentType: 'BankingAssets', bankingAssets: { assets: [{ id: '3', fiid: 4, totalAmount: 5 }] } },
  );
  expect(cards).toMatchObject({ cardsCarousel: { cards: [{ fiid: '1', accountType: '2', balance: '12,50' }] } });
  expect(movements).toMatchObject({ seeTransactions: { accountId: 9, transactions: [{ category: 7, credit: undefined }] } });
  expect(assets).toMatchObject({ bankingAssets: { assets: [{ id: 3, fiid: '4', totalAmount: 5 }] } });
  const unreadable = 'seeTransactions' in movements! ? movements.seeTransactions?.transactions[0]?.amountDecimal : undefined;
  expect(readAmount(unreadable)).toBeNaN();
});

test('the conversation goes on at the next start, and what had no answer yet counts as not sent', () => {
  const before = after(
    push({ uiComponentType: 'Text', text: { text: 'Hi' } }),
    ChatbotActions.pushNewUserMessage({ localId: 'l0', label: 'Ana' }),
    ChatbotActions.sendActionSuccess({ localSentMessageId: 'l0' }),
    say('l1'),
    ChatbotActions.cardManagementRequest({ localId: 'l2', sentText: 'Block' }),
    ChatbotActions.cardManagementRequest({ localId: 'l3', sentText: 'Confirm', security: { credentialOption: ['Sms'] } }),
  );
  const stored = JSON.parse(JSON.stringify(before)) as Record<string, unknown>;
  const restored = Object.entries(storedChatbotFields).flatMap(([name, schema]) =>
    name in stored ? [[name, v.parse(schema as v.GenericSchema, stored[name])]] : [],
  );
  const { transactional, chatContext } = before;
  const [greeting, answered, first, second, confirmed] = before.messages;
  expect(Object.fromEntries(restored)).toEqual({
    messages: [greeting, answered, { ...first, errorSending: true }, { ...second, errorSending: true }, confirmed],
    transactional,
    chatContext,
    botMessageStatus: BotMessageStatus.Idle,
  });
});
