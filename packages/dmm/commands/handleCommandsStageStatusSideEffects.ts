import type { PayloadAction } from '@reduxjs/toolkit';
import { call, describeFailure, detach, type Worker } from '@vantor/core/effects';
import { waitForService } from '@vantor/core/reads';
import { isEqual } from 'es-toolkit';
import { delay, put } from 'redux-saga/effects';
import { select } from '#effects/select.ts';
import { runSideEffectOperations } from '#effects/sideEffects.ts';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { getPendingOperations } from '#state/pending-operations/selectors.ts';
import type { PendingOperation } from '#state/pending-operations/types.ts';
import { endCommand } from './endCommand.ts';

const { pendingOperations } = DMMActions;
const { Done, Error: Failed, Ongoing } = CommandStageStatusEnum;

const POLLING_INTERVAL = 3000;
/** Whatever the server says. */
const SHORTEST_INTERVAL = 1000;

/** Asks once how far the held commands are, and acts on the answer. Tells when to ask again, if any is still running. */
function* pollCommands(includeSideEffects: boolean): Worker<number | undefined> {
  const asked = yield* select(getPendingOperations);
  const reply = yield* call(DMMService.getCommandStageStatus, { correlationIds: asked, includeSideEffects });
  const { correlationIds: statuses = asked, pollingIntervalMilliseconds: interval = POLLING_INTERVAL } = reply.payload;
  const told = new Map(statuses.map((status) => [status.correlationId, status]));

  // What was added or has ended since it was asked about stays so.
  const before = yield* select(getPendingOperations);
  const held = before.map((operation): PendingOperation => told.get(operation.correlationId) ?? operation);
  if (!isEqual(held, before)) yield put(pendingOperations.updatePendingOperations(held));
  for (const command of held.filter(({ status }) => status === Done || status === Failed)) yield* endCommand(command);

  const hasProgress = statuses.some(({ status }) => status === Done || status === Ongoing);
  if (includeSideEffects && hasProgress && reply.sideEffectOperations) yield* detach(runSideEffectOperations, reply.sideEffectOperations);
  if (asked.some(({ correlationId }) => !told.has(correlationId))) throw new Error('The answer leaves out a command');
  return (yield* select(getPendingOperations)).length > 0 ? Math.max(interval, SHORTEST_INTERVAL) : undefined;
}

/** Polling: follows every held command until none is running, for as long as the service takes to tell. */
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
