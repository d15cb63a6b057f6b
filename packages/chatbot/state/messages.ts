import { current } from '@reduxjs/toolkit';
import { v4 as uuid } from 'uuid';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import { UIComponentTypeEnum } from '#enums/UIComponentTypeEnum.ts';
import type { ConversationMessage, ConversationResponse, FailureTexts, MessageComponent, ReceivedMessage } from '#messages/index.ts';
import type { ChatbotState } from './ChatbotState.ts';
import { findPanelMessage, isAnswered, isOpenConfirmation, isPanelMessage } from './panelMessages.ts';

/** An answer, and the local id of the turn that it answers. */
export interface TurnSuccess extends Partial<ConversationResponse> {
  localSentMessageId?: string;
  /** Said in passing: what the customer was asked stays open. */
  isAside?: boolean;
}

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

/** Adds messages, beside which no other is new. */
export const addMessages = (state: ChatbotState, messages: ConversationMessage[]): void => {
  // A draft is made of each message that is read in the state itself: in a long conversation that takes its time.
  current(state.messages).forEach(({ isNewMessage }, index) => {
    const message = isNewMessage && state.messages[index];
    if (message) message.isNewMessage = false;
  });
  state.messages.push(...messages);
};

/** Adds a turn of the customer's, which answers the controls that stand open. A confirmation stays until the assistant says something to it. */
export const addTurn = (state: ChatbotState, turn: ConversationMessage): void => {
  const open = current(state.messages).flatMap((message, index) =>
    message.isNewMessage && (isPanelMessage(message) || isOpenConfirmation(message)) ? [index] : [],
  );
  addMessages(state, [turn]);
  for (const index of open) Object.assign(state.messages[index] ?? {}, { isNewMessage: true, answeredBy: turn.localId });
};

/** The customer has no answer yet to this turn. */
export const isWaiting = ({ pendingAction, errorSending }: ConversationMessage): boolean => Boolean(pendingAction) && !errorSending;

/** One turn is done with; the assistant goes on thinking while another waits. */
const settle = (state: ChatbotState, status: BotMessageStatus): void => {
  state.botMessageStatus = current(state.messages).some(isWaiting) ? BotMessageStatus.Loading : status;
};

/** Where a conversation stands: each turn of the customer's takes it on. */
export const placeOf = ({ conversationId = '', messages }: Pick<ChatbotState, 'conversationId' | 'messages'>): string =>
  `${conversationId} ${messages.findLast(({ isUserMessage }) => isUserMessage)?.localId ?? ''}`;

/** The customer has confirmed something: that it is open outlives the module. */
export const openConfirmation = (state: ChatbotState, localId: string, { unanswered }: Pick<FailureTexts, 'unanswered'>): void => {
  const { conversationId, messages } = current(state);
  state.transactional.openConfirmations = {
    ...state.transactional.openConfirmations,
    [localId]: { unanswered, place: placeOf({ conversationId, messages }) },
  };
};

/** The customer leaves what was in progress: nobody waits any more for the choices that were made there, so none counts as unsent. */
export const giveUpChoices = (state: ChatbotState): void => {
  current(state.messages).forEach(({ isUserMessage, pendingAction, errorSending, sent }, index) => {
    const choice = isUserMessage && !pendingAction && !errorSending && !sent && state.messages[index];
    if (choice) choice.sent = true;
  });
};

/** A turn goes out. */
export const messageRequest = (state: ChatbotState, turn?: ConversationMessage): void => {
  state.botMessageStatus = BotMessageStatus.Loading;
  if (turn) addTurn(state, turn);
};

/** The customer is in the middle of something that the answer has nothing to do with. */
const isBusy = ({ messages, chatContext, transactional }: ChatbotState, { operationId }: TurnSuccess): boolean =>
  (Boolean(chatContext.type || chatContext.configuration) && !isAnswered(messages, chatContext)) ||
  (transactional.operationId !== undefined && transactional.operationId !== operationId);

/** Adds what is said in passing. Its controls don't take the place of others that the customer is to choose from. */
const addAside = (state: ChatbotState, messages: ConversationMessage[]): void => {
  const panel = findPanelMessage(state.messages);
  const isChoosing = panel !== undefined && panel.component.uiComponentType !== UIComponentTypeEnum.Shortcuts;
  const added = messages.map((message) => ({ ...message, isNewMessage: !isChoosing || !isPanelMessage(message) }));
  state.messages.push(...added);
};

/** Stores an answer: what was sent, what came, and what the service keeps open. */
export const messageSuccess = (state: ChatbotState, success: TurnSuccess): void => {
  const { localSentMessageId, sentMessageId, isAside = false } = success;
  const turn = localSentMessageId && state.messages.findLast(({ localId }) => localId === localSentMessageId);
  if (turn) Object.assign(turn, { messageId: sentMessageId || turn.messageId, sent: true, pendingAction: undefined });
  if (localSentMessageId) delete state.transactional.openConfirmations?.[localSentMessageId];
  settle(state, BotMessageStatus.Success);

  // The choice of a transfer's receiver stays open while the assistant talks about it.
  const last = state.messages.findLast(({ errorSending }) => !errorSending);
  const isChoosingReceiver = last?.component.uiComponentType === UIComponentTypeEnum.MoneyTransfer && !last.hideMessage;
  const panel = isChoosingReceiver ? findPanelMessage(state.messages) : undefined;
  const alreadyPlayed = !state.settings.playAudio;
  const messages = (success.messages ?? []).map((message) =>
    createMessage({ ...message, sentMessageId, isNewMessage: true, alreadyPlayed }),
  );
  if (isAside) addAside(state, messages);
  else if (messages.length > 0) addMessages(state, messages);
  if (panel && !findPanelMessage(state.messages)) panel.isNewMessage = true;

  if (isAside && isBusy(state, success)) return;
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
