import { isAnyOf } from '@reduxjs/toolkit';
import { guarded, type Matcher, type Worker } from '@vantor/core/effects';
import { InterfaceActions } from '@vantor/core/state';
import type { Action } from 'redux';
import type { Channel, Task } from 'redux-saga';
import { actionChannel, call, cancel, flush, fork, join, put, race, take } from 'redux-saga/effects';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';

type ActionRequest = ReturnType<typeof ChatbotActions.sendActionRequest>;
type Leaving = ActionRequest | ReturnType<typeof ChatbotActions.leaveOperation>;
type CardRequest = ReturnType<typeof ChatbotActions.cardManagementRequest>;

/** For what belongs to the conversation: an answer that is still due when it starts anew stays out of the new one. */
export const untilReset = <Args extends unknown[]>(worker: (...args: Args) => Worker) =>
  function* (...args: Args): Worker {
    yield race([call(worker, ...args), take(ChatbotActions.resetConversation.match)]);
  };

const { SelectCard, LoadMoneyTransfer, MoneyTransfer, NativeRedirect, CloseConversationalContext } = ActionFlowTypeModelEnum;
const STEPS = new Set<string>([SelectCard, LoadMoneyTransfer, MoneyTransfer, NativeRedirect]);
const isStep = ({ payload }: ActionRequest | CardRequest) => !('action' in payload) || STEPS.has(payload.action.type);
const { clearConversationalContext, leaveOperation, sendActionFailure, sendActionRequest, sendActionSuccess } = ChatbotActions;
const isCancelling = (action: Action): action is ActionRequest =>
  sendActionRequest.match(action) && action.payload.action.type === CloseConversationalContext;

/** Whoever has left an operation isn't led on to its next step, or to the host's screen for it. */
export const untilLeft = <Request extends ActionRequest | CardRequest>(worker: (request: Request) => Worker) =>
  function* (request: Request): Worker {
    if (isStep(request)) yield race([call(worker, request), take(isAnyOf(clearConversationalContext, leaveOperation, isCancelling))]);
    else yield* worker(request);
  };

/** Whether an action tells what became of this turn. */
export const isOutcomeOf = (localId: string) => (action: Action) =>
  sendActionSuccess.match(action)
    ? action.payload.localSentMessageId === localId
    : sendActionFailure.match(action) && action.payload.localId === localId;

/** Whether the service lets the customer leave. Once the host asks its question again, nobody tells what became of leaving for the first. */
function* canLeave(leaving: Leaving): Worker<boolean> {
  const isAskedAgain = (action: Action) => leaveOperation.match(leaving) && ChatbotActions.sendInitialContextRequest.match(action);
  const answer = (yield take([clearConversationalContext.match, isAskedAgain, isOutcomeOf(leaving.payload.localId)])) as Action;
  return !sendActionFailure.match(answer);
}

/** Has a worker go on to its end. If the answer is a next step, it waits to hear whether the customer has left the operation meanwhile. */
export function* noticeLeaving<Answer extends object>(
  worker: Worker<Answer>,
  isNextStep: (answer: Answer) => boolean,
): Worker<Answer & { hasLeft: boolean }> {
  let leaving: Task | undefined;
  const watch = (yield fork(function* (): Worker {
    while (true) leaving = (yield fork(canLeave, (yield take(isAnyOf(leaveOperation, isCancelling))) as Leaving)) as Task;
  })) as Task;
  try {
    const answer = yield* worker;
    return { ...answer, hasLeft: leaving !== undefined && isNextStep(answer) && ((yield join(leaving)) as boolean) };
  } finally {
    yield cancel(watch);
  }
}

/** Each action waits for the ones before it. Those that still wait when the conversation starts anew are forgotten. */
export const inTurn = <A extends Action>(actions: Matcher<A>[], worker: (action: A) => Worker) =>
  fork(function* (): Worker {
    const queue = (yield actionChannel(actions.map(({ match }) => match))) as Channel<A>;
    while (true) {
      const action = (yield take(queue)) as A;
      const [, reset] = (yield race([call(guarded(worker), action), take(ChatbotActions.resetConversation.match)])) as unknown[];
      if (reset) yield flush(queue);
    }
  });

type Turn = { payload: { localId: string } };

/** Lets the customer go to the next screen of the host's, whatever came of this redirect. */
export const endingRedirect = <Action extends Turn>(worker: (action: Action) => Worker) =>
  function* (action: Action): Worker {
    try {
      yield* worker(action);
    } finally {
      yield put(ChatbotActions.endRedirect({ localId: action.payload.localId }));
    }
  };

/** Lowers the global loader at the end, whatever the end is. */
export const endingLoading = <Args extends unknown[]>(worker: (...args: Args) => Worker) =>
  function* (...args: Args): Worker {
    try {
      yield* worker(...args);
    } finally {
      yield put(InterfaceActions.hideLoading());
    }
  };
