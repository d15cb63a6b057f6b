import { type Action, createAction, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { call, describeFailure, detach, type Worker } from '@vantor/core/effects';
import { compact, pick } from 'es-toolkit';
import { delay, getContext, put, race, setContext, take } from 'redux-saga/effects';
import { v4 as generateGuid } from 'uuid';
import { finishNativeAssignFlow } from '#effects/assignFlows.ts';
import { renewDashboardOnNewDay } from '#effects/newDay.ts';
import { isOffline } from '#effects/phone.ts';
import { select } from '#effects/select.ts';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import type { CommandReply } from '#service/replies/operations.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { CommandStageStatus } from '#state/pending-operations/types.ts';
import { selectTransactionsByIds } from '#state/transactions/selectors.ts';
import { type Command, type CommandOutcome, PATIENCE } from './Command.ts';
import { countUnits } from './countUnits.ts';
import { readAgain } from './readAgain.ts';
import { readFigures } from './readFigures.ts';

const { global, pendingOperations, toasts } = DMMActions;
const { Done, Error: Failed } = CommandStageStatusEnum;

/** The latest answer that is awaited for each thing that can be changed. */
type Answers = Map<string, Promise<unknown>>;
const ANSWERS = 'commandAnswers';

/** For the root of the workers: those that it starts can carry out commands. */
export function* openCommands(): Worker {
  yield setContext({ [ANSWERS]: new Map<string, Promise<unknown>>() });
}

/** Nothing leaves a phone without a network. */
const UNSENT: CommandReply = { metadata: { success: false } };

/** The service gets changes of the same thing one after the other: what the customer wished last holds. */
function* sendInOrder({ concerns, send }: Command): Worker<CommandReply> {
  const answers = (yield getContext(ANSWERS)) as Answers;
  const earlier = compact(concerns.map((concern) => answers.get(concern)));
  const answer = Promise.allSettled(earlier).then(async () => ((await isOffline()) ? UNSENT : send()));
  for (const concern of concerns) answers.set(concern, answer);
  return yield* call(() => answer);
}

/** Reads have told what became of a change whose answer was lost. */
const lostCommandEnded = createAction<CommandStageStatus>('dmm/lostCommandEnded');

const isEnd = isAnyOf(global.commandEnded, lostCommandEnded);
type CommandEnded = ReturnType<typeof global.commandEnded>;
const isEndOf = (correlationId: string) => (action: Action) => isEnd(action) && action.payload.correlationId === correlationId;

/** What was only shown as changed is read again when the command hasn't done all that it was asked. */
function* checkEnd({ concerns, toast }: Command, correlationId: string): Worker {
  const { payload } = (yield take(isEndOf(correlationId))) as CommandEnded;
  if (!countUnits({ ...toast, ...payload }).isComplete) yield* readAgain(concerns);
}

/** The host's flow ends with the change. */
const patienceFor = ({ notIncludeSideEffects: isForHost, patience }: Command) => (isForHost ? Infinity : patience);

/** Waits as long as the page does. */
function* waitForEnd(correlationId: string, patience: number): Worker<CommandOutcome> {
  const end = { ended: take(isEndOf(correlationId)) };
  const { ended } = (yield race(patience < Infinity ? { ...end, isLate: delay(patience) } : end)) as { ended?: CommandEnded };
  if (!ended) return { outcome: 'late', correlationId };
  if (countUnits(ended.payload).isDone) return { outcome: 'done', correlationId };
  yield put(toasts.removeGlobalToastInfo(correlationId)); // the page tells it
  return { outcome: 'refused' };
}

/** Milliseconds after a lost answer: when its change should have been made, and when it has been made or won't be. */
const SOON = 3000;
const AT_LAST = 6000;

/** Reads what was to be changed until it has the change, or can't get it any more. */
function* findOut({ concerns, isMade = () => false, ...command }: Command, correlationId: string): Worker {
  const lostAt = Date.now();
  const selectConcerned = (state: DmmRootState) => selectTransactionsByIds(state, { ids: concerns }) ?? [];
  const before = yield* select(selectConcerned);
  let isDone = false;
  for (let wait = SOON, isLast = false; !isDone && !isLast; wait = lostAt + AT_LAST - Date.now()) {
    yield delay(wait);
    isLast = Date.now() - lostAt >= AT_LAST;
    yield* readAgain(concerns);
    isDone = yield* select(isMade);
  }
  const end = { correlationId, status: isDone ? Done : Failed };
  yield put(lostCommandEnded(end));
  yield put(toasts.updateGlobalToastInfoStatus([end]));
  if (isDone && command.onSuccess) yield put(command.onSuccess);
  if (isDone && command.notIncludeSideEffects) yield* finishNativeAssignFlow();
  yield* readFigures([...before, ...(yield* select(selectConcerned))]);
}

/** The answer was lost, and with it the id by which the service works on the change. Sent again, the change could be made twice. */
function* seekLost(command: Command): Worker<CommandOutcome> {
  const correlationId = generateGuid();
  yield put(global.answerLost());
  if (command.toast) yield put(toasts.addGlobalToastInfo({ correlationId, ...command.toast }));
  yield* detach(findOut, command, correlationId);
  const result = yield* waitForEnd(correlationId, patienceFor(command) || PATIENCE);
  return result.outcome === 'late' ? { outcome: 'unknown', correlationId } : result;
}

/** The service has taken the change, and is at work. */
function* follow(command: Command, correlationId: string): Worker<CommandOutcome> {
  const { expect, hold, toast } = command;
  const patience = patienceFor(command);
  const operation = { correlationId, ...pick(command, ['notIncludeSideEffects', 'onSuccess', 'onFailure']) };
  if (toast) yield put(toasts.addGlobalToastInfo({ correlationId, ...toast }));
  if (expect) yield put(expect(correlationId));
  yield* detach(checkEnd, command, correlationId);
  yield put(hold?.(correlationId) ?? pendingOperations.addPendingOperation(operation));
  return patience ? yield* waitForEnd(correlationId, patience) : { outcome: 'late', correlationId };
}

/** The one way of a change to the service. */
export function* carryOut(command: Command): Worker<CommandOutcome> {
  yield* renewDashboardOnNewDay();
  try {
    const { metadata } = yield* sendInOrder(command);
    return metadata.success ? yield* follow(command, metadata.correlationId) : { outcome: 'refused' };
  } catch (error) {
    console.log('A change failed: ', describeFailure(error));
    return Array.isArray(error) ? { outcome: 'refused' } : yield* seekLost(command); // a list is what the service itself says
  }
}

interface CarryOutRequest {
  command: Command;
  onOutcome: (outcome: CommandOutcome) => void;
}

/** `useCarryOut` makes it. */
export const carryOutRequest = createAction<CarryOutRequest>('dmm/carryOutRequest');

export function* handleCarryOutRequest({ payload: { command, onOutcome } }: PayloadAction<CarryOutRequest>): Worker {
  onOutcome(yield* carryOut(command));
}
