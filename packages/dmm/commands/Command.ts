import type { UnknownAction } from '@reduxjs/toolkit';
import type { CommandReply } from '#service/replies/operations.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { PendingOperation } from '#state/pending-operations/types.ts';
import type { ToastLabels } from './toastLabels.ts';

/** How long a customer waits for the service, in milliseconds. */
export const PATIENCE = 30_000;

/** A change that the service accepts and carries out later. */
export interface Command extends Omit<PendingOperation, 'correlationId'> {
  /** Ids of transactions, 'budget', 'tags'…: changes of the same thing follow one another, and this is read again when its end isn't clear. */
  concerns: readonly string[];
  send: () => Promise<CommandReply>;
  /** Shows the change, once the service has taken it. */
  expect?: (correlationId: string) => UnknownAction;
  /** In place of `addPendingOperation`. */
  hold?: (correlationId: string) => UnknownAction;
  /** Whether what was read has the change. */
  isMade?: (state: DmmRootState) => boolean;
  /** Tells the end on whatever page is open then, but for a refusal that a page waits for. */
  toast?: ToastLabels;
  /** How long a page waits for the end, in milliseconds. */
  patience?: number;
}

/**
 * "late": the service has taken the change and is still at work, which a page without patience hears at once. "unknown": the answer was lost,
 * and for as long as a customer waits nothing could tell what became of the change; the toast will. Who has shown the change before takes it
 * back when it is refused or unknown.
 */
export type CommandOutcome = { outcome: 'done' | 'late' | 'unknown'; correlationId: string } | { outcome: 'refused' };
