import type { UnknownAction } from 'redux';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import type { CommandStageStatus, PendingOperation } from '#state/pending-operations/types.ts';

type Callbacks = Pick<PendingOperation, 'onSuccess' | 'onFailure'>;

/** By the command's correlation id; they outlive the polling that was running when the command was sent. */
const callbacks = new Map<string, Callbacks>();

export const keepCallbacks = ({ correlationId, onSuccess, onFailure }: PendingOperation): void => {
  if (onSuccess || onFailure) callbacks.set(correlationId, { onSuccess, onFailure });
};

/** What to dispatch for a command that has ended; only the first caller gets it. */
export const takeCallback = ({ correlationId, status }: CommandStageStatus): UnknownAction | undefined => {
  const { onSuccess, onFailure } = callbacks.get(correlationId) ?? {};
  callbacks.delete(correlationId);
  return status === CommandStageStatusEnum.Done ? onSuccess : onFailure;
};
