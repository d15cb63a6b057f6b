import { type Action, createAction, type PayloadAction } from '@reduxjs/toolkit';
import { call, describeFailure, detach, type Worker } from '@vantor/core/effects';
import { getRefusal } from '@vantor/core/errors';
import { isOffline } from '@vantor/core/reads';
import { call as callEffect, delay, put, race, take } from 'redux-saga/effects';
import { v4 as generateGuid } from 'uuid';
import { finishNativeAssignFlow, resetAssignStatuses } from '#effects/assignFlows.ts';
import { renewOnNewDay, renewQuietly } from '#effects/renewals.ts';
import { select } from '#effects/select.ts';
import { runSideEffectOperations } from '#effects/sideEffects.ts';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import type { ChangeReply } from '#service/replies/operations.ts';
import { DMMActions } from '#state/actions.ts';
import { changeExpected, type Expected, selectStanding, selectTold } from '#state/expected.ts';
import { countUnits } from '#state/pending-operations/countUnits.ts';
import type { CommandStageStatus } from '#state/pending-operations/types.ts';
import { type Command, type CommandOutcome, PATIENCE } from './Command.ts';
import { endCommand } from './endCommand.ts';
import { readAgain, readChoicesAgain } from './readAgain.ts';

const { global, pendingOperations, toasts } = DMMActions;
const { Done, Error: Failed } = CommandStageStatusEnum;

/** With a correlation id, the service is at work on the change; without, it has made it or refused to. */
type Reply = ChangeReply & { metadata: { correlationId?: string } };
const REFUSED: Reply = { metadata: { success: false } };

/** A change on which the service is at work, or may be. */
type Taken = Expected & { correlationId: string };

/** The service gets changes of the same thing one after the other: what the customer wished last holds. */
function* waitForTurn(commandId: string): Worker {
  while ((yield* select(selectStanding(commandId)))?.mustWait) yield take([changeExpected.type, global.commandEnded.type]);
}

/** What the service says to a change; nothing when its answer was lost. */
function* send(command: Command): Worker<Reply | undefined> {
  if (yield* call(isOffline)) return REFUSED; // nothing leaves a phone without a network
  try {
    const reply = yield* call(command.send);
    return reply.metadata.success ? reply : REFUSED;
  } catch (error) {
    console.log('A change failed: ', describeFailure(error));
    return getRefusal(error) ? REFUSED : undefined;
  }
}

function* endAtOnce({ concerns, onSuccess }: Command, correlationId: string, { metadata, data }: Reply): Worker<CommandOutcome> {
  yield put(global.commandEnded({ correlationId, status: metadata.success ? Done : Failed }));
  if (!metadata.success) {
    yield* detach(readChoicesAgain, concerns);
    return { outcome: 'refused' };
  }
  if (onSuccess) yield put(onSuccess);
  yield* detach(runSideEffectOperations, data?.sideEffectOperations ?? []);
  return { outcome: 'done', correlationId };
}

/** Milliseconds after a lost answer: when its change should have been made, and when it has been made or won't be. */
const AFTER_LOSS = [3000, 6000];
/** Milliseconds after which a change that wasn't found may have been made all the same. */
const LATE = 60_000;
/** Milliseconds after which the service won't tell the end of a change any more. */
const AT_LAST = [600_000];

/** Where the service doesn't tell the end: reads what was to be changed until it has the change, or can't get it any more. */
function* findOut({ concerns, isMade }: Command, taken: Taken, moments: readonly number[]): Worker<CommandStageStatus> {
  const start = Date.now();
  let made: string[] = [];
  for (const moment of moments) {
    yield delay(start + moment - Date.now());
    yield* readAgain(concerns);
    const told = yield* select(selectTold);
    made = concerns.filter((concern) => isMade(told, concern));
    if (made.length === concerns.length) break;
  }
  yield put(changeExpected({ ...taken, change: undefined })); // what was read has it
  const status = made.length > 0 ? Done : Failed;
  return { correlationId: taken.correlationId, status, requestedUnits: concerns.length, completedUnits: made.length };
}

type CommandEnded = ReturnType<typeof global.commandEnded>;
const isEndOf = (correlationId: string) => (action: Action) =>
  global.commandEnded.match(action) && action.payload.correlationId === correlationId;

/** Waits for the end, however it is told, and does what comes after it. */
function* conclude(command: Command, taken: Taken, moments: readonly number[]): Worker {
  const { concerns, toast, onSuccess, notIncludeSideEffects } = command;
  const { told, found } = (yield race({
    told: take(isEndOf(taken.correlationId)),
    found: callEffect(findOut, command, taken, moments),
  })) as { told: CommandEnded; found?: undefined } | { told?: undefined; found: CommandStageStatus };
  const { payload, meta } = told ?? (yield* endCommand(found));
  const { isDone, isComplete } = countUnits({ ...toast, ...payload });
  if (isDone && onSuccess) yield put(onSuccess);
  if (notIncludeSideEffects && !meta.isFollowed) yield* isDone ? finishNativeAssignFlow() : resetAssignStatuses();
  if (found) {
    yield* renewQuietly(); // whatever else has changed
    if (isDone) return;
    yield delay(LATE);
    return yield* renewQuietly();
  }
  if (isComplete) return;
  yield* detach(readChoicesAgain, concerns);
  yield* readAgain(concerns);
}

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

/** The service is at work on the change, or may be: without its id, the answer was lost. Sent again, the change could be made twice. */
function* follow(command: Command, begun: Expected, toldId?: string): Worker<CommandOutcome> {
  const { show, expect, toast, patience, notIncludeSideEffects, hold = pendingOperations.addPendingOperation } = command;
  const correlationId = toldId ?? begun.commandId;
  const taken = { ...begun, correlationId, change: expect && (toldId || !show) ? expect(correlationId) : show };
  yield put(changeExpected(taken));
  if (toast) yield put(toasts.addGlobalToastInfo({ correlationId, ...toast }));
  yield* detach(conclude, command, taken, toldId ? AT_LAST : AFTER_LOSS);
  if (toldId) {
    yield put(hold({ correlationId, notIncludeSideEffects }));
    return patience ? yield* waitForEnd(correlationId, patience) : { outcome: 'taken', correlationId };
  }
  const result = yield* waitForEnd(correlationId, patience ?? PATIENCE);
  if (result.outcome === 'late') yield put(changeExpected({ ...taken, change: undefined })); // nothing tells of it any more
  return result;
}

/** The one way of a change to the service, with its optimistic update. */
export function* carryOut(command: Command): Worker<CommandOutcome> {
  const { concerns, kind, isForAll, show, toast } = command;
  const commandId = generateGuid();
  const begun = { commandId, concerns, kind, isForAll, change: show, totalUnits: toast?.totalUnits };
  yield* renewOnNewDay();
  yield put(changeExpected(begun));
  yield* waitForTurn(commandId);
  const reply = yield* send(command);
  const correlationId = reply?.metadata.correlationId;
  return yield* reply && !correlationId ? endAtOnce(command, commandId, reply) : follow(command, begun, correlationId);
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
