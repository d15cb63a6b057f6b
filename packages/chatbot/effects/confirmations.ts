import { SESSION_ENDED } from '@vantor/core/api';
import { call, type Worker } from '@vantor/core/effects';
import { getRefusal } from '@vantor/core/errors';
import { isSameCustomer, type UserInfo } from '@vantor/core/state';
import type { Action } from 'redux';
import { put, take } from 'redux-saga/effects';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import type { FailureTexts, MessageComponent } from '#messages/index.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { placeOf, saying } from '#state/messages.ts';
import { select } from './select.ts';
import { takeTurn } from './takeTurn.ts';

/** What the store is told of an answer; aside when the customer has gone on to something else. */
type Telling = (isAside: boolean) => Action;

/** Answers for which the conversation closed too early. */
const lateAnswers = new Set<{ localId: string; customer: UserInfo; answer: Promise<Telling> }>();
/** The confirmed turns whose answer the open conversation waits for. */
const awaited = new Set<string>();

const selectCustomer = ({ appState }: ChatbotRootState) => appState.user.userInfo;
const selectConversation = ({ appState }: ChatbotRootState) => appState.chatbot;

/** Only without a word of the service's may it be done all the same. */
const explain = (failure: unknown, texts?: FailureTexts) => {
  const refusal = getRefusal(failure);
  if (!refusal) return texts?.unanswered;
  return refusal.code === SESSION_ENDED ? texts?.sessionEnded : refusal.errorMessage || texts?.refused;
};

function* untilBegun(): Worker {
  while ((yield* select(selectConversation)).conversationId === undefined) yield take();
}

function* tell(localId: string, telling: Telling, isLate = false): Worker {
  const { transactional, ...conversation } = yield* select(selectConversation);
  const isAside = isLate || transactional.openConfirmations?.[localId]?.place !== placeOf(conversation);
  if (isAside) yield* untilBegun();
  else yield put(ChatbotActions.clearOperationID());
  yield put(telling(isAside));
}

interface Confirmation<Reply> {
  localId: string;
  send: (onLeft: (answer: Promise<Reply>) => void) => Promise<Reply>;
  failureTexts?: FailureTexts;
  toReply: (component: MessageComponent) => Reply;
  toAction: (reply: Reply, isAside: boolean) => Action;
}

/** Has the service do what the customer has confirmed, and tells how that ended, whatever has become of the conversation. */
export function* confirmOperation<Reply>({ localId, send, failureTexts, toReply, toAction }: Confirmation<Reply>): Worker {
  const customer = yield* select(selectCustomer);
  const toTelling = async (answer: Promise<Reply>): Promise<Telling> => {
    const reply = await answer.catch((failure: unknown) => toReply(saying(explain(failure, failureTexts))));
    return (isAside) => toAction(reply, isAside);
  };
  const onLeft = (answer: Promise<Reply>) => void lateAnswers.add({ localId, customer, answer: toTelling(answer) });
  awaited.add(localId);
  try {
    const { reply: telling, isLate } = yield* takeTurn(() => toTelling(send(onLeft)));
    yield* tell(localId, telling, isLate);
  } finally {
    awaited.delete(localId);
  }
}

/** The customer hears how that ended which was confirmed before the module closed, or that nobody knows. */
export function* handleOpenConfirmations(): Worker {
  const customer = yield* select(selectCustomer);
  const late = [...lateAnswers].filter((answer) => isSameCustomer(answer.customer, customer));
  const { openConfirmations = {} } = (yield* select(selectConversation)).transactional;
  for (const [localId, { unanswered }] of Object.entries(openConfirmations)) {
    if (awaited.has(localId) || late.some((answer) => answer.localId === localId)) continue;
    const messages = [{ component: saying(unanswered) }];
    yield* tell(localId, (isAside) => ChatbotActions.sendActionSuccess({ messages, localSentMessageId: localId, isAside }));
  }
  for (const answer of late) {
    yield* untilBegun();
    yield put(ChatbotActions.toggleBotLoadingStatus({ botMessageStatus: BotMessageStatus.Loading }));
    yield* tell(answer.localId, yield* call(() => answer.answer));
    lateAnswers.delete(answer);
  }
}
