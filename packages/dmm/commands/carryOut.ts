import { type Action, createAction, type PayloadAction } from '@reduxjs/toolkit';
import { call, describeFailure, detach, type Worker } from '@vantor/core/effects';
import { getRefusal } from '@vantor/core/errors';
import { isOffline } from '@vantor/core/reads';
import { union } from 'es-toolkit';
import { delay, put, race, take } from 'redux-saga/effects';
import { v4 as generateGuid } from 'uuid';
import { finishNativeAssignFlow, resetAssignStatuses } from '#effects/assignFlows.ts';
import { renewDashboardOnNewDay } from '#effects/newDay.ts';
import { select } from '#effects/select.ts';
import { runSideEffectOperations } from '#effects/sideEffects.ts';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import type { ChangeReply } from '#service/replies/operations.ts';
import { DMMActions } from '#state/actions.ts';
import { changeExpected, type Expected, selectStanding, selectTold } from '#state/expected.ts';
import { countUnits } from '#state/pending-operations/countUnits.ts';
import { type Command, type CommandOutcome, PATIENCE } from './Command.ts';
import { readAgain, readChoicesAgain } from './readAgain.ts';

const { global, pendingOperations, toasts } = DMMActions;
const { Done, Error: Failed } = CommandStageStatusEnum;

type Reply = ChangeReply & { metadata: { correlationId?: string } };
const REFUSED: Reply = { metadata: { success: false } };

/** The service gets changes of the same thing one after the other: what the customer wished last holds. */
function* waitForTurn(commandId: string): Worker {
  while ((yield* select(selectStanding(commandId)))?.mustWait) yield take([changeExpected.type, global.commandEnded.type]);
}

/** What the service says to a change; nothing when its answer was lost. */
function* send(command: Command): Worker<Reply | undefined> {
  try {
    return yield* call(command.send);
  } catch (error) {
    console.log('A change failed: ', describeFailure(error));
    return getRefusal(error) ? REFUSED : undefined;
  }
}

type CommandEnded = ReturnType<typeof global.commandEnded>;
const isEndOf = (correlationId: string) => (action: Action) =>
  global.commandEnded.match(action) && action.payload.correlationId === correlationId;

/** Waits as long as the page does. */
function* waitForEnd(correlationId: string, patience: number): Worker<CommandOutcome> {
  const end = { ended: take(isEndOf(correlationId)) };
  const { ended } = (yield race(patience < Infinity ? { ...end, isLate: delay(patience) } : end)) as { ended?: CommandEnded };
  if (!ended) return { outcome: 'late', correlationId };
  if (!ended.payload.status) return { outcome: 'taken', correlationId };
  if (ended.payload.status === Done) return { outcome: 'done', correlationId };
  yield put(toasts.removeGlobalToastInfo(correlationId)); // the page tells it
  return { outcome: 'refused' };
}

/** What comes after the end that the service has told. */
function* conclude({ concerns, toast, onSuccess, notIncludeSideEffects }: Command, correlationId: string): Worker {
  const { payload } = (yield take(isEndOf(correlationId))) as CommandEnded;
  const { isDone, isComplete } = countUnits({ ...toast, ...payload });
  if (isDone && onSuccess) yield put(onSuccess);
  if (notIncludeSideEffects) yield* isDone ? finishNativeAssignFlow() : resetAssignStatuses();
  if (isComplete) return;
  yield* detach(readChoicesAgain, concerns);
  yield* readAgain(concerns);
}

/** Milliseconds after a lost answer: when its change should have been made, and when it has been made or won't be. */
const MOMENTS = [3000, 6000];

/** Reads what was to be changed until it has the change, or can't get it any more. */
function* findOut({ concerns, isMade = () => false, onSuccess, notIncludeSideEffects }: Command, correlationId: string): Worker {
  const lostAt = Date.now();
  let made: string[] = [];
  for (const moment of MOMENTS) {
    yield delay(lostAt + moment - Date.now());
    yield* readAgain(concerns);
    const told = yield* select(selectTold);
    made = concerns.filter((concern) => isMade(told, concern));
    if (made.length === concerns.length) break;
  }
  const { ownConcerns = [] } = (yield* select(selectStanding(correlationId))) ?? {};
  const asked = union(made, ownConcerns);
  const isDone = made.length > 0;
  const status = isDone ? Done : asked.length > 0 ? Failed : undefined;
  yield put(global.commandEnded({ correlationId, status, requestedUnits: asked.length, completedUnits: made.length }));
  if (isDone && onSuccess) yield put(onSuccess);
  if (!notIncludeSideEffects) yield put(global.getDmmRequest({ showLoading: true })); // whatever else it has changed
  else if (isDone && ownConcerns.length > 0) yield* finishNativeAssignFlow(); // or a later one ends it
}

/** The service is at work on the change. */
function* follow(command: Command, begun: Expected, correlationId: string): Worker<CommandOutcome> {
  const { expect, hold, notIncludeSideEffects, patience, show, toast } = command;
  yield put(changeExpected({ ...begun, correlationId, change: expect?.(correlationId) ?? show }));
  if (toast) yield put(toasts.addGlobalToastInfo({ correlationId, ...toast }));
  yield* detach(conclude, command, correlationId);
  yield put(hold?.(correlationId) ?? pendingOperations.addPendingOperation({ correlationId, notIncludeSideEffects }));
  return patience ? yield* waitForEnd(correlationId, patience) : { outcome: 'taken', correlationId };
}

/** The answer was lost, and with it the id by which the service works on the change. Sent again, the change could be made twice. */
function* seekLost(command: Command, begun: Expected): Worker<CommandOutcome> {
  const { patience = PATIENCE, toast } = command;
  const correlationId = begun.commandId;
  const lost = { ...begun, correlationId, isLost: true };
  yield put(changeExpected(lost));
  if (toast) yield put(toasts.addGlobalToastInfo({ correlationId, ...toast }));
  yield* detach(findOut, command, correlationId);
  const result = yield* waitForEnd(correlationId, patience);
  if (result.outcome === 'late') yield put(changeExpected({ ...lost, change: undefined })); // nothing tells of it any more
  return result;
}

/** The one way of a change to the service. */
export function* carryOut(command: Command): Worker<CommandOutcome> {
  const { concerns, kind, show, toast } = command;
  const commandId = generateGuid();
  const begun = { commandId, concerns, kind, change: show, totalUnits: toast?.totalUnits };
  yield* renewDashboardOnNewDay();
  yield put(changeExpected(begun));
  yield* waitForTurn(commandId);
  const isSent = !(yield* call(isOffline)); // nothing leaves a phone without a network
  const reply = isSent ? yield* send(command) : REFUSED;
  if (reply?.metadata.success === false) {
    yield put(global.commandEnded({ correlationId: commandId, status: Failed }));
    if (isSent) yield* detach(readChoicesAgain, concerns);
    return { outcome: 'refused' };
  }
  if (!reply) return yield* seekLost(command, begun);
  const { correlationId } = reply.metadata;
  if (correlationId) return yield* follow(command, begun, correlationId);
  yield put(global.commandEnded({ correlationId: commandId, status: Done }));
  if (reply.data?.sideEffectOperations) yield* detach(runSideEffectOperations, reply.data.sideEffectOperations);
  return { outcome: 'done', correlationId: commandId };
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
