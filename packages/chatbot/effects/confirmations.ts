import { call, type Worker } from '@vantor/core/effects';
import { put, take } from 'redux-saga/effects';
import type { Action } from 'redux';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import type { MessageComponent } from '#messages/index.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { select } from './select.ts';

/** What the store is told of answers to what was confirmed in a conversation that had closed by then. */
const lateAnswers = new Set<{ customer?: string; answer: Promise<Action> }>();

const selectCustomer = ({ appState }: ChatbotRootState) => appState.user.userInfo.alias || appState.user.userInfo.sessionId;
const selectHasBegun = ({ appState }: ChatbotRootState) => appState.chatbot.conversationId !== undefined;

interface Confirmation<Reply> {
  send: (onLeft: (answer: Promise<Reply>) => void) => Promise<Reply>;
  /** What the assistant says when no answer comes. */
  unanswered?: string;
  toReply: (component: MessageComponent) => Reply;
  /** For an answer that comes after the conversation has closed. */
  toAction: (reply: Reply) => Action;
}

/** Has the service do what the customer has confirmed. Without its answer nobody knows whether that is done, so it isn't told as a failure. */
export function* confirmOperation<Reply>({ send, unanswered: text, toReply, toAction }: Confirmation<Reply>): Worker<Reply> {
  const customer = yield* select(selectCustomer);
  const orSay = (answer: Promise<Reply>) => answer.catch(() => toReply({ uiComponentType: 'Text', text: { text } }));
  const onLeft = (answer: Promise<Reply>) => void lateAnswers.add({ customer, answer: orSay(answer).then(toAction) });
  return yield* call(() => orSay(send(onLeft)));
}

/** The conversation goes on with what was missing when it closed, or the next one does once it has begun. */
export function* handleLateAnswers(): Worker {
  const present = yield* select(selectCustomer);
  for (const late of lateAnswers) {
    if (late.customer !== present) continue;
    while (!(yield* select(selectHasBegun))) yield take();
    yield put(ChatbotActions.toggleBotLoadingStatus({ botMessageStatus: BotMessageStatus.Loading }));
    const answer = yield* call(() => late.answer);
    lateAnswers.delete(late);
    yield put(ChatbotActions.clearOperationID());
    yield put(answer);
  }
}
