import { current } from '@reduxjs/toolkit';
import { v4 as uuid } from 'uuid';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import { UIComponentTypeEnum } from '#enums/UIComponentTypeEnum.ts';
import type { ConversationMessage, ConversationResponse, FailureTexts, MessageComponent, ReceivedMessage } from '#messages/index.ts';
import type { ChatbotState, OpenConfirmation } from './ChatbotState.ts';
import { findPanelMessage, hidesChips, isAnswered, isForm, isNewForm, isPanelMessage } from './panelMessages.ts';

/** An answer, and the local id of the turn that it answers. */
export interface TurnSuccess extends Partial<ConversationResponse> {
  localSentMessageId?: string;
  /** Said in passing: what the customer was asked stays open. */
  isAside?: boolean;
}

export const saying = (text?: string): MessageComponent => ({ uiComponentType: 'Text', text: { text } });

/** Gives a message what it lacks of what every message has. */
export const createMessage = (message: ReceivedMessage): ConversationMessage => ({
  ...message,
  messageId: message.messageId || uuid(),
  createdOn: message.createdOn ?? new Date().toISOString(),
  isNewMessage: message.isNewMessage ?? false,
  alreadyPlayed: message.alreadyPlayed ?? false,
});

export const createBotMessages = (components: MessageComponent[] = []) =>
  components.map((component) => createMessage({ component, isNewMessage: true }));

export const createUserMessage = (text: string, turn: Partial<ReceivedMessage>) =>
  createMessage({
    component: { uiComponentType: UIComponentTypeEnum.Text, text: { text, textHtml: text } },
    isUserMessage: true,
    isNewMessage: true,
    order: 0,
    ...turn,
  });

type Test = (message: ConversationMessage) => boolean;

/** Changes the messages that are meant. */
const changeMessages = (state: ChatbotState, isMeant: Test, change: Partial<ConversationMessage>): void => {
  // A draft is made of each message that is read in the state itself: in a long conversation that takes its time.
  current(state.messages).forEach((message, index) => {
    if (isMeant(message)) Object.assign(state.messages[index] ?? {}, change);
  });
};

/** Adds messages. What one has the customer confirm stays the same, whatever the conversation comes to before the code does. */
const append = (state: ChatbotState, messages: ConversationMessage[], operationId = state.transactional.operationId): void => {
  const { cardId, sourceAccount } = state.transactional;
  const confirms = { operationId, cardId, sourceAccount };
  state.messages.push(...messages.map((message) => (isForm(message) ? { ...message, confirms } : message)));
};

/** Adds messages, beside which no other is new. */
export const addMessages = (state: ChatbotState, messages: ConversationMessage[], operationId?: string): void => {
  changeMessages(state, ({ isNewMessage }) => isNewMessage, { isNewMessage: false });
  append(state, messages, operationId);
};

/** The customer is to choose or to confirm something there. */
const isOpen: Test = (message) => message.isNewMessage && (isPanelMessage(message) || isNewForm(message));

/** Adds what the customer says in passing: the controls that stand open stay so. */
export const addNote = (state: ChatbotState, note: ConversationMessage): void => {
  changeMessages(state, (message) => message.isNewMessage && !isOpen(message), { isNewMessage: false });
  state.messages.push(note);
};

/** Adds a turn of the customer's, which answers the controls that stand open. They are open again if the service doesn't take it. */
export const addTurn = (state: ChatbotState, turn: ConversationMessage): void => {
  const before = current(state.messages);
  changeMessages(state, (message) => isOpen(message) && !hidesChips(before, message), { answeredBy: turn.localId });
  addNote(state, turn);
};

/** The customer has no answer yet to this turn. */
export const isWaiting = ({ pendingAction, errorSending }: ConversationMessage): boolean => Boolean(pendingAction) && !errorSending;

/** One turn is done with; the assistant goes on thinking while another waits. */
const settle = (state: ChatbotState, status: BotMessageStatus): void => {
  state.botMessageStatus = current(state.messages).some(isWaiting) ? BotMessageStatus.Loading : status;
};

/** Where a conversation stands: each turn of the customer's takes it on. */
export const placeOf = ({ conversationId = '', messages }: Pick<ChatbotState, 'conversationId' | 'messages'>): string =>
  `${conversationId} ${messages.findLast(({ isUserMessage, isNote }) => isUserMessage && !isNote)?.localId ?? ''}`;

/** The customer has confirmed something: that it is open outlives the module. */
export const openConfirmation = (state: ChatbotState, localId: string, { unanswered, about, startAgain }: FailureTexts): void => {
  const { conversationId, messages } = current(state);
  state.chatContext.answeredBy = localId;
  state.transactional.openConfirmations = {
    ...state.transactional.openConfirmations,
    [localId]: { unanswered, about, startAgain, place: placeOf({ conversationId, messages }) },
  };
};

/** The customer leaves what was in progress: nobody waits any more for the choices that were made there, so none counts as unsent. */
export const giveUpChoices = (state: ChatbotState): void => {
  const isChoice: Test = ({ isUserMessage, pendingAction, errorSending, sent }) =>
    Boolean(isUserMessage) && !pendingAction && !errorSending && !sent;
  changeMessages(state, isChoice, { sent: true });
};

/** A turn goes out. */
export const messageRequest = (state: ChatbotState, turn?: ConversationMessage): void => {
  state.botMessageStatus = BotMessageStatus.Loading;
  if (turn) addTurn(state, turn);
};

/** The customer is in the middle of something that the answer has nothing to do with. */
const isBusy = ({ messages, chatContext, transactional }: ChatbotState, { operationId }: TurnSuccess): boolean =>
  messages.some(isNewForm) ||
  (Boolean(chatContext.type || chatContext.configuration) && !isAnswered(messages, chatContext)) ||
  (transactional.operationId !== undefined && transactional.operationId !== operationId);

/** Adds what is said in passing. It offers no choice beside another that is open, or beside a confirmation. */
const addAside = (state: ChatbotState, messages: ConversationMessage[], operationId?: string): void => {
  const before = current(state.messages);
  const panel = findPanelMessage(before);
  const isChoosing = panel !== undefined && panel.component.uiComponentType !== UIComponentTypeEnum.Shortcuts;
  const isConfirming = before.some(isNewForm);
  if (isConfirming && messages.some(isForm)) return; // one could be taken for the other
  const isAsked = isChoosing || isConfirming;
  const added = messages.map((message) => ({ ...message, isNewMessage: !isAsked || !isPanelMessage(message) }));
  append(state, added, operationId);
};

/** What became of a confirmation when the customer has gone on. It asks for no other: they may be confirming something else by now. */
const toLate = (messages: ReceivedMessage[], { about, startAgain }: OpenConfirmation): ReceivedMessage[] => {
  if (messages.length === 0 || !about) return messages;
  const told = messages.filter((message) => !isForm(message));
  const words = told.length < messages.length ? [{ component: saying(startAgain) }] : [];
  return [{ component: saying(about) }, ...told, ...words];
};

/** Stores an answer: what was sent, what came, and what the service keeps open. */
export const messageSuccess = (state: ChatbotState, success: TurnSuccess): void => {
  const { localSentMessageId, sentMessageId, isAside = false } = success;
  const turn = localSentMessageId && state.messages.findLast(({ localId }) => localId === localSentMessageId);
  if (turn) Object.assign(turn, { messageId: sentMessageId || turn.messageId, sent: true, pendingAction: undefined });
  const late = isAside ? state.transactional.openConfirmations?.[localSentMessageId ?? ''] : undefined;
  if (localSentMessageId) delete state.transactional.openConfirmations?.[localSentMessageId];
  settle(state, BotMessageStatus.Success);
  const isApart = late !== undefined || (isAside && isBusy(current(state), success));

  // The choice of a transfer's receiver stays open while the assistant talks about it.
  const last = state.messages.findLast(({ errorSending }) => !errorSending);
  const isChoosingReceiver = last?.component.uiComponentType === UIComponentTypeEnum.MoneyTransfer && !last.hideMessage;
  const panel = isChoosingReceiver ? findPanelMessage(state.messages) : undefined;
  const alreadyPlayed = !state.settings.playAudio || late !== undefined; // the service's voice wouldn't say what a late one is about
  const { messages: said = [] } = success;
  const messages = (late ? toLate(said, late) : said).map((message) =>
    createMessage({ ...message, sentMessageId, isNewMessage: true, alreadyPlayed }),
  );
  if (isAside) addAside(state, messages, success.operationId);
  else if (messages.length > 0) addMessages(state, messages, success.operationId);
  // Without a word, too, the service has taken what the customer answered or gave up.
  else if (localSentMessageId) changeMessages(state, ({ answeredBy }) => answeredBy === localSentMessageId, { isNewMessage: false });
  if (panel && !findPanelMessage(state.messages)) panel.isNewMessage = true;

  if (isApart) return;
  const { conversationId, operationId, conversationalContext, contextualConfiguration } = success;
  if (conversationId) state.conversationId = conversationId;
  if (operationId) state.transactional.operationId = operationId;
  if (conversationalContext || contextualConfiguration || !isChoosingReceiver)
    state.chatContext = { type: conversationalContext, configuration: contextualConfiguration };
};

/** The latest turn with this local id wasn't taken. */
export const messageFailure = (state: ChatbotState, localId: string): void => {
  const turn = state.messages.findLast((message) => message.localId === localId);
  if (turn) turn.errorSending = true;
  settle(state, BotMessageStatus.Error);
};
