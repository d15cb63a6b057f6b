import type { PayloadAction } from '@reduxjs/toolkit';
import { isEqual, pick } from 'es-toolkit';
import { delay, put, spawn } from 'redux-saga/effects';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { CommandStageStatus, HeldOperation, PendingOperation } from '#state/pending-operations/types.ts';
import { finishNativeAssignFlow, resetAssignStatuses } from './assignFlows.ts';
import { runSideEffectOperations } from './sideEffects.ts';
import { call, describeFailure, select, type Worker } from './worker.ts';

const { pendingOperations, toasts } = DMMActions;
const { Done, Error: Failed, Ongoing } = CommandStageStatusEnum;
const POLLING_INTERVAL = 3000;

/** What was asked for with each command, by correlation id, until its end. It outlives the polling that the command started. */
const started = new Map<string, PendingOperation>();

const selectHeld = ({ appState }: DmmRootState) => appState.dmm.pendingOperations.pendingOperations;
const hasEnded = ({ status }: CommandStageStatus) => status === Done || status === Failed;

/** Takes the server's statuses of the commands asked about. What was added or has ended since then stays so. */
function* storeStatuses(asked: HeldOperation[], statuses: CommandStageStatus[]): Worker {
  if (asked.some((operation) => statuses.some((status) => isEqual(operation, status)))) return;
  const told = new Map(statuses.map((status) => [status.correlationId, status]));
  const askedIds = new Set(asked.map(({ correlationId }) => correlationId));
  const held = (yield* select(selectHeld)).flatMap((operation) => {
    const { correlationId } = operation;
    return told.get(correlationId) ?? (askedIds.has(correlationId) ? [] : operation);
  });
  yield put(pendingOperations.updatePendingOperations(held));
}

/** Does what was asked for with a command; nothing when another polling has seen its end before. */
function* concludeCommand({ correlationId, status }: CommandStageStatus): Worker {
  const command = started.get(correlationId);
  started.delete(correlationId);
  const callback = status === Done ? command?.onSuccess : command?.onFailure;
  if (callback) yield put(callback);
  if (command?.notIncludeSideEffects) yield* status === Done ? finishNativeAssignFlow() : resetAssignStatuses();
}

/** Asks once how far the held commands are, and acts on the answer. Tells when to ask again, if any is still running. */
function* pollCommands(includeSideEffects: boolean): Worker<number | undefined> {
  const held = yield* select(selectHeld);
  const reply = yield* call(DMMService.getCommandStageStatus, { correlationIds: held, includeSideEffects });
  const { correlationIds: statuses = held, pollingIntervalMilliseconds: interval = POLLING_INTERVAL } = reply.payload;

  const hasProgress = statuses.some(({ status }) => status === Done || status === Ongoing);
  if (includeSideEffects && hasProgress && reply.sideEffectOperations) yield spawn(runSideEffectOperations, reply.sideEffectOperations);
  yield* storeStatuses(held, statuses);

  const ended = statuses.filter(hasEnded);
  for (const command of ended) yield* concludeCommand(command);
  if (ended.length > 0) {
    yield put(pendingOperations.removePendingOperation(ended.map(({ correlationId }) => correlationId)));
    const outcomes = ended.map((command) => pick(command, ['correlationId', 'status', 'requestedUnits', 'completedUnits']));
    yield put(toasts.updateGlobalToastInfoStatus(outcomes));
  }
  return ended.length < statuses.length ? interval : undefined;
}

/** Follows every held command until none is running. */
export function* handleCommandsStageStatusSideEffects({ payload }: PayloadAction<PendingOperation>): Worker {
  started.set(payload.correlationId, payload);
  try {
    for (;;) {
      const interval = yield* pollCommands(!payload.notIncludeSideEffects);
      if (interval === undefined) break;
      yield delay(interval);
    }
    console.log('Will exit the loop, because there are no pending/ongoing operations in list to continue the iteration');
  } catch (error) {
    console.log(describeFailure(error));
    const context = yield* select(({ appState }) => appState.dmm.base.initialContext);
    if (context?.isToCategorize || context?.isToAddTags) yield* resetAssignStatuses();
  }
}
