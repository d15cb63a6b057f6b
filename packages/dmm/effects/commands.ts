import type { Action, PayloadAction } from '@reduxjs/toolkit';
import { call, describeFailure, detach, type Worker } from '@vantor/core/effects';
import { isEqual, pick } from 'es-toolkit';
import { delay, put, race, take } from 'redux-saga/effects';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { CommandStageStatus, FollowCommandRequest, HeldOperation, PendingOperation } from '#state/pending-operations/types.ts';
import { finishNativeAssignFlow, resetAssignStatuses } from './assignFlows.ts';
import { readChangesAgain } from './readChangesAgain.ts';
import { select } from './select.ts';
import { runSideEffectOperations } from './sideEffects.ts';

const { global, pendingOperations, toasts } = DMMActions;
const { Done, Error: Failed, Ongoing } = CommandStageStatusEnum;

const POLLING_INTERVAL = 3000;
/** After as many in a row, the commands wait until another one starts. */
const MOST_FAILED_POLLS = 5;
/** How long a screen waits for a command. */
const FOLLOWING_TIME = 30_000;

const selectHeld = ({ appState }: DmmRootState) => appState.dmm.pendingOperations.pendingOperations;
const hasEnded = ({ status }: CommandStageStatus) => status === Done || status === Failed;
const isComplete = ({ status, requestedUnits = 0, completedUnits = requestedUnits }: CommandStageStatus) =>
  status === Done && completedUnits >= requestedUnits;

/** Takes the server's statuses of the commands asked about. What was added or has ended since then stays so. */
function* storeStatuses(asked: HeldOperation[], statuses: CommandStageStatus[]): Worker {
  if (asked.some((operation) => statuses.some((status) => isEqual(operation, status)))) return;
  const told = new Map(statuses.map((status) => [status.correlationId, status]));
  const held = (yield* select(selectHeld)).map((operation) => told.get(operation.correlationId) ?? operation);
  yield put(pendingOperations.updatePendingOperations(held));
}

/** Does what was asked for with a command; nothing when another polling has seen its end before. */
function* concludeCommand(outcome: CommandStageStatus): Worker {
  const command = yield* select(({ appState }) => appState.dmm.pendingOperations.commands[outcome.correlationId]);
  if (!command) return;
  yield put(global.commandEnded(outcome));
  const isDone = outcome.status === Done;
  const callback = isDone ? command.onSuccess : command.onFailure;
  if (callback) yield put({ ...callback }); // the store's own is frozen
  if (!isComplete(outcome)) yield* readChangesAgain();
  if (command.notIncludeSideEffects) yield* isDone ? finishNativeAssignFlow() : resetAssignStatuses();
}

/** Asks once how far the held commands are, and acts on the answer. Tells when to ask again, if any is still running. */
function* pollCommands(includeSideEffects: boolean): Worker<number | undefined> {
  const held = yield* select(selectHeld);
  const reply = yield* call(DMMService.getCommandStageStatus, { correlationIds: held, includeSideEffects });
  const { correlationIds: statuses = held, pollingIntervalMilliseconds: interval = POLLING_INTERVAL } = reply.payload;
  yield* storeStatuses(held, statuses);

  const ended = statuses.filter(hasEnded);
  for (const outcome of ended) yield* concludeCommand(outcome);

  const hasProgress = statuses.some(({ status }) => status === Done || status === Ongoing);
  if (includeSideEffects && hasProgress && reply.sideEffectOperations) yield* detach(runSideEffectOperations, reply.sideEffectOperations);

  if (ended.length > 0) {
    yield put(pendingOperations.removePendingOperation(ended.map(({ correlationId }) => correlationId)));
    const outcomes = ended.map((command) => pick(command, ['correlationId', 'status', 'requestedUnits', 'completedUnits']));
    yield put(toasts.updateGlobalToastInfoStatus(outcomes));
  }
  const toldIds = new Set(statuses.map(({ correlationId }) => correlationId));
  if (held.some(({ correlationId }) => !toldIds.has(correlationId))) throw new Error('The answer leaves out a command');
  return ended.length < statuses.length ? interval : undefined;
}

/** Follows every held command until none is running. A poll that fails tells nothing of them: it is made again, each time later. */
export function* handleCommandsStageStatusSideEffects({ payload }: PayloadAction<PendingOperation>): Worker {
  for (let failedPolls = 0; failedPolls < MOST_FAILED_POLLS;) {
    try {
      const interval = yield* pollCommands(!payload.notIncludeSideEffects);
      if (interval === undefined) {
        console.log('Will exit the loop, because there are no pending/ongoing operations in list to continue the iteration');
        return;
      }
      failedPolls = 0;
      yield delay(interval);
    } catch (error) {
      console.log(describeFailure(error));
      failedPolls += 1;
      if (failedPolls < MOST_FAILED_POLLS) yield delay(POLLING_INTERVAL * failedPolls);
    }
  }
  const context = yield* select(({ appState }) => appState.dmm.base.initialContext);
  if (context?.isToCategorize || context?.isToAddTags) yield* resetAssignStatuses();
}

/** Tells a screen how its command ended, or that it takes longer than a customer waits. */
export function* handleFollowCommand({ payload: { onEnd, ...command } }: PayloadAction<FollowCommandRequest>): Worker {
  yield put(pendingOperations.addPendingOperation(command));
  const { ended } = (yield race({
    ended: take((action: Action) => global.commandEnded.match(action) && action.payload.correlationId === command.correlationId),
    isLate: delay(FOLLOWING_TIME),
  })) as { ended?: ReturnType<typeof global.commandEnded> };
  if (ended) onEnd(ended.payload.status === Done ? 'done' : 'failed');
  else onEnd('late');
}
