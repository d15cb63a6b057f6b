import { ToastStatus } from '#constants/ToastStatus.ts';
import { countUnits } from '#state/pending-operations/countUnits.ts';
import type { HeldToast } from '#state/toasts/types.ts';

interface Outcome {
  feedbackStatus: ToastStatus;
  /** The key of a text, or a text. */
  label: string;
  /** The items that the text speaks of. */
  nTransactions: number;
}

/** What to tell the customer of a command that has ended, counted against what was asked for. */
export const outcomeOf = (toast: HeldToast): Outcome => {
  const { isDone, asked, completed, missing } = countUnits(toast);
  const labelFor = (count: number, singular: string, plural: string) => ({ label: count > 1 ? plural : singular, nTransactions: count });

  const partial = labelFor(missing, toast.partialSuccessLabelSingular, toast.partialSuccessLabelPlural);
  if (missing > 0 && partial.label && (isDone || completed > 0)) {
    return { feedbackStatus: isDone ? ToastStatus.WARNING : ToastStatus.ERROR, ...partial };
  }
  return isDone
    ? { feedbackStatus: ToastStatus.SUCCESS, ...labelFor(completed, toast.successLabelSingular, toast.successLabelPlural) }
    : { feedbackStatus: ToastStatus.ERROR, ...labelFor(asked, toast.errorLabelSingular, toast.errorLabelPlural) };
};
