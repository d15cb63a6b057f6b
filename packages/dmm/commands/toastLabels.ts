import type { GlobalToastInfo } from '#state/toasts/types.ts';

/** Texts or their keys, and how many items the command is sent for. */
export type ToastLabels = Omit<GlobalToastInfo, 'correlationId'>;

/** Tells how a command ended in words that don't count. Done in part, it has failed. */
export const toToastLabels = (success: string, error: string): ToastLabels => ({
  successLabelSingular: success,
  successLabelPlural: success,
  errorLabelSingular: error,
  errorLabelPlural: error,
  partialSuccessLabelSingular: error,
  partialSuccessLabelPlural: error,
});

/** The same in words that count, which stand together below one key. */
export const toCountingToastLabels = (texts: string, totalUnits: number): ToastLabels => ({
  successLabelSingular: `${texts}.successSingular`,
  successLabelPlural: `${texts}.successPlural`,
  errorLabelSingular: `${texts}.errorSingular`,
  errorLabelPlural: `${texts}.errorPlural`,
  partialSuccessLabelSingular: `${texts}.partialSuccessSingular`,
  partialSuccessLabelPlural: `${texts}.partialSuccessPlural`,
  totalUnits,
});

/** Of transactions that leave the analysis or come back into it. */
export const toExclusionLabels = (isToExclude: boolean, totalUnits?: number): ToastLabels => {
  const texts = `DMM.transactionsSections.toast.${isToExclude ? 'exclude' : 'include'}`;
  return {
    successLabelSingular: `${texts}Singular`,
    successLabelPlural: `${texts}Plural`,
    errorLabelSingular: `${texts}Error`,
    errorLabelPlural: `${texts}ErrorPlural`,
    partialSuccessLabelSingular: `${texts}PartialSuccessSingular`,
    partialSuccessLabelPlural: `${texts}PartialSuccessPlural`,
    totalUnits,
  };
};
