import type { PayloadAction } from '@reduxjs/toolkit';
import { call, describeFailure, detach, type Worker } from '@vantor/core/effects';
import { waitForService } from '@vantor/core/reads';
import { isEqual, pick } from 'es-toolkit';
import { delay, put } from 'redux-saga/effects';
import { finishNativeAssignFlow, resetAssignStatuses } from '#effects/assignFlows.ts';
import { select } from '#effects/select.ts';
import { runSideEffectOperations } from '#effects/sideEffects.ts';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { getPendingOperations } from '#state/pending-operations/selectors.ts';
import type { CommandStageStatus, HeldOperation, PendingOperation } from '#state/pending-operations/types.ts';

const { global, pendingOperations, toasts } = DMMActions;
const { Done, Error: Failed, Ongoing } = CommandStageStatusEnum;

const POLLING_INTERVAL = 3000;
/** Whatever the server says. */
const SHORTEST_INTERVAL = 1000;

const hasEnded = ({ status }: CommandStageStatus) => status === Done || status === Failed;

/** Takes the server's statuses of the commands asked about. What was added or has ended since then stays so. */
function* storeStatuses(asked: HeldOperation[], statuses: CommandStageStatus[]): Worker {
  if (asked.some((operation) => statuses.some((status) => isEqual(operation, status)))) return;
  const told = new Map(statuses.map((status) => [status.correlationId, status]));
  const held = (yield* select(getPendingOperations)).map((operation) => told.get(operation.correlationId) ?? operation);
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
  if (command.notIncludeSideEffects) yield* isDone ? finishNativeAssignFlow() : resetAssignStatuses();
}

/** Asks once how far the held commands are, and acts on the answer. Tells when to ask again, if any is still running. */
function* pollCommands(includeSideEffects: boolean): Worker<number | undefined> {
  const held = yield* select(getPendingOperations);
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
  return ended.length < statuses.length ? Math.max(interval, SHORTEST_INTERVAL) : undefined;
}

/** Follows every held command until none is running, for as long as the service takes to tell. */
export function* handleCommandsStageStatusSideEffects({ payload }: PayloadAction<PendingOperation>): Worker {
  let awaySince: number | undefined;
  for (;;) {
    try {
      const interval = yield* pollCommands(!payload.notIncludeSideEffects);
      if (interval === undefined) {
        console.log('Will exit the loop, because there are no pending/ongoing operations in list to continue the iteration');
        return;
      }
      awaySince = undefined;
      yield delay(interval);
    } catch (error) {
      console.log(describeFailure(error));
      awaySince ??= Date.now();
      yield* waitForService(awaySince);
    }
  }
}
