import { call, type Worker } from '@vantor/core/effects';
import { put, take } from 'redux-saga/effects';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import type { ConversationResponse, FlowAction } from '#messages/index.ts';
import { CBService } from '#service/CBService.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { select } from './select.ts';

type Confirmation = Extract<FlowAction, { type: 'Authentication' }>;

/** Answers to what was confirmed in a conversation that had closed by then. */
const lateAnswers = new Set<{ customer?: string; answer: Promise<ConversationResponse> }>();

const selectCustomer = ({ appState }: ChatbotRootState) => appState.user.userInfo.alias || appState.user.userInfo.sessionId;
const selectHasBegun = ({ appState }: ChatbotRootState) => appState.chatbot.conversationId !== undefined;

/** Has the service do what the customer has confirmed. Without its answer nobody knows whether that is done, so it isn't told as a failure. */
export function* confirmOperation({ unanswered: text, ...action }: Confirmation): Worker<ConversationResponse> {
  const customer = yield* select(selectCustomer);
  const orSay = (answer: Promise<ConversationResponse>) =>
    answer.catch((): ConversationResponse => ({ messages: [{ component: { uiComponentType: 'Text', text: { text } } }] }));
  const onLeft = (answer: Promise<ConversationResponse>) => lateAnswers.add({ customer, answer: orSay(answer) });
  return yield* call(() => orSay(CBService.processAction({ action }, true, onLeft)));
}

/** The conversation goes on with what was missing when it closed, or the next one does once it has begun. */
export function* handleLateAnswers(): Worker {
  const present = yield* select(selectCustomer);
  for (const late of lateAnswers) {
    if (late.customer !== present) continue;
    while (!(yield* select(selectHasBegun))) yield take();
    yield put(ChatbotActions.toggleBotLoadingStatus({ botMessageStatus: BotMessageStatus.Loading }));
    const { conversationId: _former, ...reply } = yield* call(() => late.answer);
    lateAnswers.delete(late);
    yield put(ChatbotActions.clearOperationID());
    yield put(ChatbotActions.sendActionSuccess(reply));
  }
}
