import type { Worker } from '@vantor/core/effects';
import { omit } from 'es-toolkit';
import { put } from 'redux-saga/effects';
import { select } from '#effects/select.ts';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { selectStanding } from '#state/expected.ts';
import { commandEnded } from '#state/globalActions.ts';
import type { CommandStageStatus } from '#state/pending-operations/types.ts';

/** Tells whether later changes have taken the place of this one. Then nobody hears that it has failed. */
export function* endCommand(end: CommandStageStatus): Worker<boolean> {
  const { isReplaced = false } = (yield* select(selectStanding(end.correlationId))) ?? {};
  const hasFailed = end.status === CommandStageStatusEnum.Error;
  yield put(commandEnded(isReplaced && hasFailed ? omit(end, ['status']) : end));
  return isReplaced;
}
