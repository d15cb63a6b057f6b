import { type Action, createAction, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { call, describeFailure, detach, type Worker } from '@vantor/core/effects';
import { getRefusal } from '@vantor/core/errors';
import { isOffline } from '@vantor/core/reads';
import { compact, pick } from 'es-toolkit';
import { delay, getContext, put, race, setContext, take } from 'redux-saga/effects';
import { v4 as generateGuid } from 'uuid';
import { finishNativeAssignFlow } from '#effects/assignFlows.ts';
import { renewDashboardOnNewDay } from '#effects/newDay.ts';
import { select } from '#effects/select.ts';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { DMMActions } from '#state/actions.ts';
import { changeExpected, changeSettled, selectTold } from '#state/expected.ts';
import type { CommandStageStatus } from '#state/pending-operations/types.ts';
import { type Command, type CommandOutcome, PATIENCE } from './Command.ts';
import { countUnits } from './countUnits.ts';
import { readAgain } from './readAgain.ts';

const { global, pendingOperations, toasts } = DMMActions;
const { Done, Error: Failed } = CommandStageStatusEnum;

/** The latest command for each thing that can be changed, and its answer. */
type Latest = Map<string, { command: Command; answer: Promise<unknown> }>;
const LATEST = 'latestCommands';

/** For the root of the workers: those that it starts can carry out commands. */
export function* openCommands(): Worker {
  const latest: Latest = new Map();
  yield setContext({ [LATEST]: latest });
}

/** Nothing leaves a phone without a network. */
const UNSENT = { metadata: { success: false } };

/** The service gets changes of the same thing one after the other: what the customer wished last holds. */
function* sendInOrder(command: Command): Worker<Awaited<ReturnType<Command['send']>>> {
  const latest = (yield getContext(LATEST)) as Latest;
  const earlier = compact(command.concerns.map((concern) => latest.get(concern)?.answer));
  const answer = Promise.allSettled(earlier).then(async () => ((await isOffline()) ? UNSENT : command.send()));
  for (const concern of command.concerns) latest.set(concern, { command, answer });
  return yield* call(() => answer);
}

/** A change that isn't made leaves those before it as they are. */
function* withdraw(command: Command): Worker {
  const latest = (yield getContext(LATEST)) as Latest;
  for (const concern of command.concerns) if (latest.get(concern)?.command === command) latest.delete(concern);
}

/** What reads have told of a change whose answer was lost; without a status when a later change has taken its place. */
const lostCommandEnded = createAction<CommandStageStatus>('dmm/lostCommandEnded');

const isEnd = isAnyOf(global.commandEnded, lostCommandEnded);
type CommandEnded = ReturnType<typeof global.commandEnded>;
const isEndOf = (correlationId: string) => (action: Action) => isEnd(action) && action.payload.correlationId === correlationId;

/** Waits as long as the page does. */
function* waitForEnd(correlationId: string, patience: number): Worker<CommandOutcome> {
  const end = { ended: take(isEndOf(correlationId)) };
  const { ended } = (yield race(patience < Infinity ? { ...end, isLate: delay(patience) } : end)) as { ended?: CommandEnded };
  if (!ended) return { outcome: 'late', correlationId };
  if (!ended.payload.status) return { outcome: 'taken', correlationId };
  if (countUnits(ended.payload).isDone) return { outcome: 'done', correlationId };
  yield put(toasts.removeGlobalToastInfo(correlationId)); // the page tells it
  return { outcome: 'refused' };
}

/** Whether a later change makes this one as well. */
function* isCarriedOn(command: Command): Worker<boolean> {
  const latest = (yield getContext(LATEST)) as Latest;
  const later = command.concerns.map((concern) => latest.get(concern)?.command);
  return [command, ...later].every((one) => one?.isWhole) && !later.includes(command);
}

/** What hasn't been done as it was asked is read again. */
function* settle(command: Command, commandId: string, correlationId: string): Worker {
  const { concerns, toast } = command;
  const { payload } = (yield take(isEndOf(correlationId))) as CommandEnded;
  const { isDone, isComplete: isMade } = countUnits({ ...toast, ...payload });
  if (!isMade && (yield* isCarriedOn(command))) yield put(toasts.removeGlobalToastInfo(correlationId)); // the later one's tells the end
  if (!isDone) yield* withdraw(command);
  yield put(changeSettled({ commandId, isMade }));
  if (!isMade) yield* readAgain(concerns);
}

/** The service has taken the change, and is at work. */
function* follow(command: Command, commandId: string, correlationId: string): Worker<CommandOutcome> {
  const { concerns, expect, hold, patience, toast } = command;
  const operation = { correlationId, ...pick(command, ['notIncludeSideEffects', 'onSuccess', 'onFailure']) };
  if (toast) yield put(toasts.addGlobalToastInfo({ correlationId, ...toast }));
  if (expect) yield put(changeExpected({ commandId, concerns, change: expect(correlationId) }));
  yield* detach(settle, command, commandId, correlationId);
  yield put(hold?.(correlationId) ?? pendingOperations.addPendingOperation(operation));
  return patience ? yield* waitForEnd(correlationId, patience) : { outcome: 'taken', correlationId };
}

/** Milliseconds after a lost answer: when its change should have been made, and when it has been made or won't be. */
const SOON = 3000;
const AT_LAST = 6000;

/** Reads what was to be changed until it has the change, or can't get it any more. */
function* findOut(command: Command, correlationId: string): Worker {
  const { concerns, isMade = () => false } = command;
  const lostAt = Date.now();
  let made: string[] = [];
  for (let wait = SOON, isLast = false; made.length < concerns.length && !isLast; wait = lostAt + AT_LAST - Date.now()) {
    yield delay(wait);
    isLast = Date.now() - lostAt >= AT_LAST;
    yield* readAgain(concerns);
    const told = yield* select(selectTold);
    made = concerns.filter((concern) => isMade(told, concern));
  }
  const latest = (yield getContext(LATEST)) as Latest;
  // Where a later change has taken its place, nothing tells that this one has failed.
  const isLatest = (concern: string) => [command, undefined].includes(latest.get(concern)?.command);
  const asked = concerns.filter((concern) => made.includes(concern) || isLatest(concern));
  const isDone = made.length > 0;
  const status = isDone ? Done : asked.length > 0 ? Failed : undefined;
  const end = { correlationId, status, requestedUnits: asked.length, completedUnits: made.length };
  yield put(changeSettled({ commandId: correlationId, isMade: false })); // what was read has it
  yield put(lostCommandEnded(end));
  yield put(status ? toasts.updateGlobalToastInfoStatus([end]) : toasts.removeGlobalToastInfo(correlationId));
  if (isDone && command.onSuccess) yield put(command.onSuccess);
  if (!command.notIncludeSideEffects) yield put(global.getDmmRequest({ showLoading: true })); // whatever else it has changed
  else if (isDone && concerns.every(isLatest)) yield* finishNativeAssignFlow(); // a later one ends it
}

/** The answer was lost, and with it the id by which the service works on the change. Sent again, the change could be made twice. */
function* seekLost(command: Command, correlationId: string): Worker<CommandOutcome> {
  const { patience = PATIENCE, toast } = command;
  if (toast) yield put(toasts.addGlobalToastInfo({ correlationId, ...toast }));
  yield* detach(findOut, command, correlationId);
  const result = yield* waitForEnd(correlationId, patience);
  yield put(changeSettled({ commandId: correlationId, isMade: false })); // nothing tells of it any more
  return result;
}

/** The one way of a change to the service. */
export function* carryOut(command: Command): Worker<CommandOutcome> {
  const { concerns, show } = command;
  const commandId = generateGuid();
  yield* renewDashboardOnNewDay();
  yield put(changeExpected({ commandId, concerns, change: show }));
  let isMade = false;
  try {
    const { metadata } = yield* sendInOrder(command);
    if (metadata.success && 'correlationId' in metadata) return yield* follow(command, commandId, metadata.correlationId);
    isMade = metadata.success;
  } catch (error) {
    console.log('A change failed: ', describeFailure(error));
    if (!getRefusal(error)) return yield* seekLost(command, commandId);
  }
  yield put(changeSettled({ commandId, isMade }));
  if (isMade) return { outcome: 'done', correlationId: commandId };
  yield* withdraw(command);
  return { outcome: 'refused' };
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
