import { CBService, ChatbotActions } from '@vantor/chatbot';
import { ErrorHub } from '@vantor/core/errors';
import { Logger } from '@vantor/core/logging';
import { difference } from 'es-toolkit';
import { UIComponentTypeEnum } from '@vantor/chatbot/enums/UIComponentTypeEnum.ts';
import * as selectors from '@vantor/chatbot/state/selectors.ts';
import { services } from '../index.ts';
import { isRecord } from '../operation.ts';
import type { BotButton, FlowAction, MessageComponent } from './contracts.ts';
import { type Chat, openChat, received, settle } from './openChat.ts';

const DAY = 86_400_000;

test('a transfer, from the greeting to the host’s screen', async () => {
  const chat = await openChat();
  await chat.greet();
  expect(selectors.selectChatDialogMessages(chat.store.getState())).not.toHaveLength(0);
  expect(chat.panel()).toHaveProperty('shortcuts.buttons.length', 6);

  await chat.goTo('transfer');
  expect(chat.keyboard()).toBe('Number');
  for (const amount of ['lots', '1,000', '0,125']) {
    await chat.write(amount);
    expect(chat.keyboard()).toBe('Number');
  }
  await chat.write('1.234,50');
  expect(chat.keyboard()).toBe('Text');
  await chat.write('Ana');
  expect(chat.panel()).toHaveProperty('setupMoneyTransfer', { name: 'Ana', amount: 1234.5, canTransferMbWay: true });
  expect([chat.keyboard(), selectors.selectChatbotContextExitConfirmation(chat.store.getState())]).toEqual(['Text', true]);

  const recipients = ['351912345678', '934567890', '3361234567'].map((contact) => ({ name: 'Ana Sousa', contact }));
  await chat.act({ type: 'LoadMoneyTransfer', loadMoneyTransfer: { recipients } });
  const { beneficiaries, recipients: withMbWay } = chat.find('BeneficiariesMoneyTransfer')?.beneficiariesMoneyTransfer ?? {};
  expect(beneficiaries?.map(({ autoCompleteName }) => autoCompleteName)).toEqual(expect.arrayContaining(['Ana Sousa', 'Ana Marques']));
  expect(withMbWay).toEqual([{ telephone: '912345678', prefix: '351', transferType: 'MBWAY' }]);

  await chat.act({ type: 'MoneyTransfer', moneyTransfer: { transferType: 'MBWAY' } });
  expect(chat.panel()).toHaveProperty('nativeRedirect.operationType', 'MoneyTransfer');
  expect(chat.keyboard()).toBeUndefined();
  await chat.act({ type: 'NativeRedirect', nativeRedirect: { type: 'transactionTransfer', payload: {} } });
  expect(chat.panel()).toHaveProperty('shortcuts');

  const { messages } = chat.chatbot();
  expect(new Set(messages.map(({ messageId }) => messageId)).size).toBe(messages.length);
  expect(messages.every(({ createdOn }) => Math.abs(Date.parse(createdOn) - Date.now()) < 5000)).toBe(true);
});

test('the receivers of a transfer stay while the assistant talks about them', async () => {
  const chat = await openChat();
  await chat.greet();
  await chat.write('Send 1,020.50 euros to Ana!');
  const { valueDecimal, beneficiaryName, balloonTexts = [] } = chat.find('MoneyTransfer')?.moneyToTransfer ?? {};
  expect([valueDecimal, beneficiaryName]).toEqual([1020.5, 'Ana']);
  const [none, several] = balloonTexts.map(({ id }) => String(id));

  await chat.send({ type: 'AutomaticBallonText', payload: several });
  expect([chat.panel(), chat.keyboard()]).toEqual([expect.objectContaining({ uiComponentType: 'MoneyTransfer' }), 'Disable']);
  await chat.send({ type: 'AutomaticBallonText', payload: none });
  expect([chat.panel(), chat.keyboard()]).toEqual([expect.objectContaining({ uiComponentType: 'ButtonStructure' }), undefined]);
});

test('what couldn’t be sent is sent again', async () => {
  const chat = await openChat();
  await chat.greet();
  const behave = (behaviour: string) =>
    services('/api/behaviour', JSON.stringify({ alias: chat.alias, operation: 'ProcessMessage', behaviour }));
  await behave('failing');
  const localId = await chat.write('What’s my balance?');
  expect(chat.chatbot().messages.at(-1)).toMatchObject({ localId, errorSending: true });

  await behave('normal');
  chat.store.dispatch(ChatbotActions.resendMessageRequest({ localId }));
  await settle();
  expect(chat.chatbot().messages.find((message) => message.localId === localId)).toMatchObject({ sent: true, errorSending: false });
  expect(chat.find('SeeBalance')).toBeDefined();
});

test('a conversation goes on where it was when the module is opened again', async () => {
  const first = await openChat();
  await first.greet();
  await first.goTo('withdrawal');
  const before = first.chatbot();
  await settle(1000);
  first.close();

  const chat = await openChat('', first.alias);
  expect(chat.chatbot().messages).toEqual(before.messages);
  expect(chat.keyboard()).toBe('Number');
  await chat.write('40');
  expect(chat.find('CardsCarousel')?.cardsCarousel?.cards).toHaveLength(2);

  await chat.act({ type: 'SelectCard', label: 'Card', selectCard: { selectedCardId: '200926' } });
  expect(chat.find('OperationSummary')?.operationSummary).toHaveProperty('highlighted.value', 40);
  const confirm = (smsMessage: string) => chat.act({ type: 'Authentication', authentication: { credentialType: 'Sms', smsMessage } });
  await confirm('0000000');
  expect(chat.find('Authentication')).toBeDefined();
  await confirm('1234567');
  expect(chat.says()).toContain('482 117');
  await confirm('1234567');
  expect(chat.says()).toContain('too long');
});

test('who leaves a transfer while its receiver is told finds no mark beside that choice later', async () => {
  const chat = await openChat();
  await chat.greet();
  for (const text of ['Transferir', '20', 'Ana']) await chat.write(text);
  await services('/api/behaviour', JSON.stringify({ alias: chat.alias, operation: 'ProcessAction', behaviour: 'slow' }));
  chat.store.dispatch(ChatbotActions.pushNewUserMessage({ localId: 'choice', label: 'To Ana' }));
  const action = { type: 'MoneyTransfer', moneyTransfer: { transferType: 'MBWAY' } } as const;
  chat.store.dispatch(ChatbotActions.sendActionRequest({ localId: 'choice', action }));
  await chat.act({ type: 'CloseConversationalContext', label: 'Stop' });
  await settle(10_000);
  chat.close();
  const { messages } = (await openChat('', chat.alias)).chatbot();
  expect(messages.filter(({ errorSending }) => errorSending)).toEqual([]);
});

test('a confirmation that was open when the phone ended the app is told of at the next start, once', async () => {
  const first = await openChat();
  await first.greet();
  for (const text of ['cash', '40']) await first.write(text);
  await first.act({ type: 'SelectCard', label: 'Card', selectCard: { selectedCardId: '200926' } });
  await services('/api/behaviour', JSON.stringify({ alias: first.alias, operation: 'ProcessAction', behaviour: 'slow' }));
  const failureTexts = { unanswered: 'Look it up', refused: '', sessionEnded: '', about: '', startAgain: '' };
  await first.act({ type: 'Authentication', authentication: { credentialType: 'Sms', smsMessage: '1234567' }, failureTexts });
  await settle(1000);
  first.close();

  for (const _start of ['first', 'second']) {
    const { chatbot, close } = await openChat('', first.alias);
    await settle(1000);
    expect(JSON.stringify(chatbot().messages).match(/Look it up/g)).toHaveLength(1);
    expect(chatbot().chatContext.configuration).toBeUndefined();
    close();
  }
});

/** With these the customer or the module goes on without a button. */
const WITHOUT_BUTTON = new Set<UIComponentTypeEnum>([
  ...(['Accounts', 'Authentication', 'DirectDebit', 'MoneyTransfer', 'NativeRedirect', 'Security'] as const),
  ...(['BeneficiariesMoneyTransfer', 'CardsCarousel', 'SetupMoneyTransfer', 'Unsure'] as const),
]);

const buttonsIn = (value: unknown): BotButton[] => {
  if (Array.isArray(value)) return value.flatMap(buttonsIn);
  if (!isRecord(value)) return [];
  const isButton = 'payload' in value || 'nextFlow' in value || 'action' in value;
  return isButton && 'text' in value ? [value] : Object.values(value).flatMap(buttonsIn);
};

const press = async (chat: Chat, { type, action, payload = '', nextFlow, operationId }: BotButton) => {
  if (nextFlow?.mainFlow === 'CardManagement') await chat.manageCard({ nextFlow, cardId: '200918' });
  else if (nextFlow) await chat.act({ type: 'NativeRedirect' });
  else if (action === 'GetAccounts') await chat.act({ type: action, label: 'Accounts' });
  else if (action === 'ReportTransaction') {
    chat.store.dispatch(ChatbotActions.setOperationID({ operationId }));
    await chat.act({ type: action, label: 'Report' });
  } else if (type !== 'Share') await chat.goTo(payload);
};

test('every button leads on, and every type of message is read as it was sent', async () => {
  const logError = jest.spyOn(Logger, 'logError');
  const chat = await openChat();
  const types = new Set<string>();
  const pressed = new Set<string>();
  const waiting: BotButton[] = [];
  const look = () => {
    const components: MessageComponent[] = chat.latest();
    expect(received.splice(0)).toContainEqual(components);
    const buttons = buttonsIn(components);
    const leadsOn = buttons.length > 0 || chat.keyboard() || components.some(({ uiComponentType }) => WITHOUT_BUTTON.has(uiComponentType));
    expect([components, Boolean(leadsOn)]).toEqual([components, true]);
    for (const { uiComponentType } of components) types.add(uiComponentType);
    waiting.push(...buttons);
  };

  await chat.greet();
  look();
  for (let button = waiting.pop(); button; button = waiting.pop()) {
    const key = JSON.stringify([button.payload, button.action, button.nextFlow]);
    if (pressed.has(key)) continue;
    pressed.add(key);
    await press(chat, button);
    if (button.type !== 'Share') look();
  }
  for (const words of ['Send 20 euros to Ana', 'xyz', 'none of these', 'transfer', '20', 'Ana']) {
    await chat.write(words);
    look();
  }
  const actions: FlowAction[] = [
    { type: 'LoadMoneyTransfer', loadMoneyTransfer: { recipients: [] } },
    { type: 'NativeRedirect' },
    { type: 'SelectCard', selectCard: { selectedCardId: '200918' } },
    { type: 'BankingAssetTransactions', assetTransaction: { selectAssetId: 400118 } },
    { type: 'ReturnToAssistant', returnToAssistant: { serviceId: 's', notificationId: 'n', conversationId: 'c' } },
  ];
  for (const action of actions) {
    await chat.act(action);
    look();
  }
  await chat.write('cash');
  await chat.write('40');
  look();
  chat.store.dispatch(ChatbotActions.getTransferManagementOperationRequest({ localId: 'none', action: { type: 'Text', payload: 'None' } }));
  await settle();
  look();

  const missing = difference(Object.values(UIComponentTypeEnum), [...types]);
  expect(missing).toEqual(['UserInput', 'Unknown', 'MoneyToTransferSimulation']); // these don't come in a conversation
  expect(logError.mock.calls).toEqual([]);
});

test('a person calls back after some time', async () => {
  const chat = await openChat();
  await chat.greet();
  await chat.goTo('callBack');
  await settle(5000);
  expect(chat.find('HumanFallBack')).toBeDefined();
  await settle(2000);
  expect(chat.says()).toContain('is calling you');
});

test('who asks for a call twice gets one', async () => {
  const chat = await openChat();
  await chat.goTo('callBack');
  await chat.goTo('callBack');
  await settle(20_000);
  expect(JSON.stringify(chat.chatbot().messages).match(/Inês is calling you/g)).toHaveLength(1);
  expect(ErrorHub.getTopicValue('fatal')).toBeUndefined();
});

test('a card is blocked with the right code', async () => {
  const chat = await openChat();
  await chat.greet();
  const nextFlow = { mainFlow: 'CardManagement', subFlow: 'Block' };
  await chat.manageCard({ nextFlow, cardId: '200918' });
  expect(chat.find('Security')?.security).toMatchObject({ credential: '2-5-7', nextFlow });
  const confirm = (credential: string) =>
    chat.manageCard({ nextFlow, security: { credentialOption: ['MultiChannelPositions'], credential } });
  await confirm('0-0-0');
  expect(chat.find('Security')).toBeDefined();
  await confirm('1-2-3');
  expect(chat.says()).toContain('blocked');
});

test('a transfer is simulated against what the account holds', async () => {
  await openChat();
  const simulate = async (transferValue: string) => {
    const request = { destinataryName: 'Ana', accountNumber: '1', transferValue, transferType: 'Simulation' } as const;
    const { component } = await CBService.checkIsValidTransferSimulation(request);
    return component.map(({ uiComponentType }) => uiComponentType);
  };
  expect([await simulate('20'), await simulate('900000,00')]).toEqual([['MoneyToTransferSimulation'], ['QuickReply']]);
});

test.each([
  ['new', { isEnrolled: false, acceptedLastTermsAndConditions: false }, CBService.enrollUser],
  ['terms', { isEnrolled: true, acceptedLastTermsAndConditions: false }, CBService.acceptTermsAndConditions],
])('a customer of the kind "%s" comes in by accepting the terms', async (start, before, accept) => {
  const chat = await openChat(start);
  expect(chat.chatbot()).toMatchObject(before);
  expect(await accept({ termsAndConditionsId: 'older' })).toEqual({ accepted: false });
  const { termsAndConditionsId, content } = await CBService.getTermsAndConditionsDocument();
  expect(atob(content)).toMatch(/^%PDF/);
  expect(await accept({ termsAndConditionsId })).toEqual({ accepted: true });
  expect(await CBService.getUserData()).toMatchObject({ isEnrolled: true, acceptedLastTermsAndConditions: true });
});

test('news is read once, and the history has all that was said', async () => {
  const chat = await openChat();
  await chat.greet();
  const readNews = async () => {
    chat.store.dispatch(ChatbotActions.getBroadcastMessages({ broadcastLabel: 'News' }));
    await settle(200);
    return chat.says();
  };
  expect([await readNews(), await readNews()]).toEqual([expect.stringContaining('abroad'), expect.stringContaining('maintenance')]);
  expect((await CBService.getUserData()).totalBroadcastMessages).toBe(0);

  const dateEnd = new Date(Date.now() + DAY).toISOString();
  const { conversationHistory } = await CBService.getHistory({ dateStart: new Date(Date.now() - 30 * DAY).toISOString(), dateEnd });
  expect(conversationHistory).toHaveLength(10);
  const messages = conversationHistory.at(-1)?.messages ?? [];
  expect(messages.filter(({ isUserMessage }) => isUserMessage).map(({ component }) => component)).toEqual([
    { uiComponentType: 'Text', text: { text: 'News', textHtml: 'News' } },
    { uiComponentType: 'Text', text: { text: 'News', textHtml: 'News' } },
  ]);
});
