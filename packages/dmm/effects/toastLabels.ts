import type { GlobalToastInfo } from '#state/toasts/types.ts';

type ToastLabels = Omit<GlobalToastInfo, 'correlationId' | 'totalUnits'>;

export const EXCLUSION_LABELS: ToastLabels = {
  successLabelSingular: 'DMM.transactionsSections.toast.excludeSingular',
  successLabelPlural: 'DMM.transactionsSections.toast.excludePlural',
  errorLabelSingular: 'DMM.transactionsSections.toast.excludeError',
  errorLabelPlural: 'DMM.transactionsSections.toast.excludeErrorPlural',
  partialSuccessLabelSingular: 'DMM.transactionsSections.toast.excludePartialSuccessSingular',
  partialSuccessLabelPlural: 'DMM.transactionsSections.toast.excludePartialSuccessPlural',
};

export const INCLUSION_LABELS: ToastLabels = {
  successLabelSingular: 'DMM.transactionsSections.toast.includeSingular',
  successLabelPlural: 'DMM.transactionsSections.toast.includePlural',
  errorLabelSingular: 'DMM.transactionsSections.toast.includeError',
  errorLabelPlural: 'DMM.transactionsSections.toast.includeErrorPlural',
  partialSuccessLabelSingular: 'DMM.transactionsSections.toast.includePartialSuccessSingular',
  partialSuccessLabelPlural: 'DMM.transactionsSections.toast.includePartialSuccessPlural',
};

const DELETION_SUCCESS = 'DMM.categorization.customCategorization.toast.success';
const DELETION_ERROR = 'DMM.categorization.customCategorization.toast.error';

export const DELETION_LABELS: ToastLabels = {
  successLabelSingular: DELETION_SUCCESS,
  successLabelPlural: DELETION_SUCCESS,
  errorLabelSingular: DELETION_ERROR,
  errorLabelPlural: DELETION_ERROR,
  partialSuccessLabelSingular: DELETION_ERROR,
  partialSuccessLabelPlural: DELETION_ERROR,
};
