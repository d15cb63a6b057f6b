import type { CommandStageStatus } from '../pending-operations/types.ts';

/** What to tell the customer when a command ends; the labels are keys of texts or texts. */
export interface GlobalToastInfo {
  correlationId: string;
  successLabelSingular: string;
  successLabelPlural: string;
  errorLabelSingular: string;
  errorLabelPlural: string;
  partialSuccessLabelSingular: string;
  partialSuccessLabelPlural: string;
  /** How many items the command was sent for. */
  totalUnits?: number;
}

/** A toast with its command's outcome, once there is one. */
export type HeldToast = GlobalToastInfo & CommandStageStatus;

export interface ToastsState {
  globalToastInfo: HeldToast[];
  areToastsBlocked: boolean;
}
