import type { Worker } from '@vantor/core/effects';
import { omit } from 'es-toolkit';
import { put } from 'redux-saga/effects';
import { select } from '#effects/select.ts';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { selectStanding } from '#state/expected.ts';
import { commandEnded } from '#state/globalActions.ts';
import type { CommandStageStatus } from '#state/pending-operations/types.ts';

/** Nobody hears that a change has failed when later ones have taken its place. */
export function* endCommand(end: CommandStageStatus): Worker<ReturnType<typeof commandEnded>> {
  const { isReplaced, isFollowed } = (yield* select(selectStanding(end.correlationId))) ?? {};
  const hasFailed = end.status === CommandStageStatusEnum.Error;
  const ended = commandEnded(isReplaced && hasFailed ? omit(end, ['status']) : end, isFollowed);
  yield put(ended);
  return ended;
}
