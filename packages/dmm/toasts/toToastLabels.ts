import type { GlobalToastInfo } from '#state/toasts/types.ts';

type Labels = Omit<GlobalToastInfo, 'correlationId' | 'totalUnits'>;

/** Tells how a command ended in words that don't count. Done in part, it has failed. */
export const toToastLabels = (success: string, error: string): Labels => ({
  successLabelSingular: success,
  successLabelPlural: success,
  errorLabelSingular: error,
  errorLabelPlural: error,
  partialSuccessLabelSingular: error,
  partialSuccessLabelPlural: error,
});

/** The same in words that count, which stand together below one key. */
export const toCountingToastLabels = (texts: string): Labels => ({
  successLabelSingular: `${texts}.successSingular`,
  successLabelPlural: `${texts}.successPlural`,
  errorLabelSingular: `${texts}.errorSingular`,
  errorLabelPlural: `${texts}.errorPlural`,
  partialSuccessLabelSingular: `${texts}.partialSuccessSingular`,
  partialSuccessLabelPlural: `${texts}.partialSuccessPlural`,
});
