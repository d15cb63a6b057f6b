import type { UnknownAction } from '@reduxjs/toolkit';
import type { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';

/** A command that the server accepted and carries out later. */
export interface PendingOperation {
  correlationId: string;
  /** The server's follow-up operations aren't asked for. */
  notIncludeSideEffects?: boolean;
  /** Dispatched when the command is done. */
  onSuccess?: UnknownAction;
  /** Dispatched when the command has failed. */
  onFailure?: UnknownAction;
}

/** How far the server is with a command. */
export interface CommandStageStatus {
  correlationId: string;
  status?: CommandStageStatusEnum;
  requestedUnits?: number;
  completedUnits?: number;
}

/** A command that is being followed, in the form in which the server is asked about it. */
export type HeldOperation = CommandStageStatus & Pick<PendingOperation, 'notIncludeSideEffects'>;

export interface CategoryUpdateOperation {
  updatedTransactionId: string;
  correlationId: string;
  notIncludeSideEffects?: boolean;
}

export interface PendingOperationsState {
  pendingOperations: HeldOperation[];
}
