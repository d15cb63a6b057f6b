import type { UnknownAction } from '@reduxjs/toolkit';
import type { ChangeReply, CommandReply } from '#service/replies/operations.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { PendingOperation } from '#state/pending-operations/types.ts';
import type { ToastLabels } from './toastLabels.ts';

/** How long a customer waits for the service, in milliseconds. */
export const PATIENCE = 30_000;

/** A change that the service accepts and carries out later, or makes at once. */
export interface Command {
  /** Ids of transactions, categories and tags, 'budget', 'tags'…: changes of the same thing follow one another, and this is read again when it isn't made. */
  concerns: readonly string[];
  /** Of two changes of one kind to the same thing the later one holds, and nobody hears that the earlier one has failed. */
  kind?: 'budget' | 'category' | 'cycle' | 'exclusion' | 'name' | 'tags';
  /** It changes more than others of its kind, such as all cycles: only one that does so, too, takes its place. */
  isForAll?: boolean;
  send: () => Promise<CommandReply | ChangeReply>;
  /**
   * The optimistic update: shows the change from the beginning. It isn't dispatched: the reducers lay it over what the service has told, anew
   * with each action, until the command has ended.
   */
  show?: UnknownAction;
  /** Shows it once the service has taken it, in place of `show`. Without `show`, also after a lost answer: what comes next builds on it. */
  expect?: (correlationId: string) => UnknownAction;
  /** In place of `addPendingOperation`. */
  hold?: (operation: PendingOperation) => UnknownAction;
  /** Whether the service has told of the change, as far as it is one of this thing: after a lost answer, nothing else tells. */
  isMade: (told: DmmRootState, concern: string) => boolean;
  /** Dispatched when the command is done. */
  onSuccess?: UnknownAction;
  /** The host has opened the module for this change: it closes it when that is made, in place of the service's follow-up operations. */
  notIncludeSideEffects?: boolean;
  /** Tells the end on whatever page is open then, but for a refusal that a page waits for. */
  toast?: ToastLabels;
  /** How long the page waits for the end, in milliseconds; without it, only for the service to take the change. */
  patience?: number;
}

/** "taken": the toast will tell the end, unless a later change takes the place of this one. "late": so it will, but the page has waited in vain. */
export type CommandOutcome = { outcome: 'taken' | 'done' | 'late'; correlationId: string } | { outcome: 'refused' };
