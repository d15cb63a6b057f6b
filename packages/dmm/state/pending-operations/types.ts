import type { CommandStageStatus } from '#service/replies/operations.ts';

export type { CommandStageStatus } from '#service/replies/operations.ts';

/** A command that the server accepted and carries out later, in the form in which it is asked about it. */
export interface PendingOperation extends CommandStageStatus {
  /** The server's follow-up operations aren't asked for. */
  notIncludeSideEffects?: boolean;
}

export interface CategoryUpdateOperation extends PendingOperation {
  updatedTransactionId: string;
}

export interface PendingOperationsState {
  pendingOperations: PendingOperation[];
}
