import type { PayloadAction } from '@reduxjs/toolkit';
import { isEqual, pick } from 'es-toolkit';
import { delay, put, spawn } from 'redux-saga/effects';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { CommandStageStatus, HeldOperation, PendingOperation } from '#state/pending-operations/types.ts';
import { finishNativeAssignFlow, resetAssignStatuses } from './assignFlows.ts';
import { keepCallbacks, takeCallback } from './commandCallbacks.ts';
import { runSideEffectOperations } from './sideEffects.ts';
import { call, describeFailure, select, type Worker } from './worker.ts';

const { pendingOperations, toasts } = DMMActions;
const { Done, Error: Failed, Ongoing } = CommandStageStatusEnum;
const POLLING_INTERVAL = 3000;

const selectHeld = ({ appState }: DmmRootState) => appState.dmm.pendingOperations.pendingOperations;
const hasEnded = ({ status }: CommandStageStatus) => status === Done || status === Failed;
const idsOf = (operations: HeldOperation[]) => operations.map(({ correlationId }) => correlationId);

/** Takes the server's statuses of the commands asked about; commands added since then stay. */
function* storeStatuses(asked: HeldOperation[], statuses: CommandStageStatus[]): Worker {
  if (asked.some((operation) => statuses.some((status) => isEqual(operation, status)))) return;
  const askedIds = idsOf(asked);
  const added = (yield* select(selectHeld)).filter(({ correlationId }) => !askedIds.includes(correlationId));
  yield put(pendingOperations.updatePendingOperations([...statuses, ...added]));
}

function* concludeCommands(ended: CommandStageStatus[]): Worker {
  for (const command of ended) {
    const callback = takeCallback(command);
    if (callback) yield put(callback);
  }
  if (ended.length === 0) return;
  yield put(pendingOperations.removePendingOperation(idsOf(ended)));
  const outcomes = ended.map((command) => pick(command, ['correlationId', 'status', 'requestedUnits', 'completedUnits']));
  yield put(toasts.updateGlobalToastInfoStatus(outcomes));
}

/** Asks once how far the held commands are, and acts on the answer. */
function* pollCommands(includeSideEffects: boolean): Worker<{ statuses: CommandStageStatus[]; interval: number }> {
  const held = yield* select(selectHeld);
  const reply = yield* call(DMMService.getCommandStageStatus, { correlationIds: held, includeSideEffects });
  const { correlationIds: statuses = held, pollingIntervalMilliseconds: interval = POLLING_INTERVAL } = reply.payload;

  const hasProgress = statuses.some(({ status }) => status === Done || status === Ongoing);
  if (includeSideEffects && hasProgress && reply.sideEffectOperations) yield spawn(runSideEffectOperations, reply.sideEffectOperations);
  yield* storeStatuses(held, statuses);
  yield* concludeCommands(statuses.filter(hasEnded));
  return { statuses, interval };
}

/** Follows every held command until none is running. */
export function* handleCommandsStageStatusSideEffects({ payload }: PayloadAction<PendingOperation>): Worker {
  keepCallbacks(payload);
  const context = yield* select(({ appState }) => appState.dmm.base.initialContext);
  const isAssignFlow = Boolean(context?.isToCategorize || context?.isToAddTags);
  try {
    let isDone = false;
    for (let isRunning = true; isRunning;) {
      const { statuses, interval } = yield* pollCommands(!payload.notIncludeSideEffects);
      isDone ||= statuses.some(({ correlationId, status }) => correlationId === payload.correlationId && status === Done);
      isRunning = !statuses.every(hasEnded);
      if (isRunning) yield delay(interval);
    }
    console.log('Will exit the loop, because there are no pending/ongoing operations in list to continue the iteration');
    if (!isAssignFlow || !payload.notIncludeSideEffects) return;
    if (isDone) yield* finishNativeAssignFlow();
    else yield* resetAssignStatuses();
  } catch (error) {
    console.log(describeFailure(error));
    if (isAssignFlow) yield* resetAssignStatuses();
  }
}
