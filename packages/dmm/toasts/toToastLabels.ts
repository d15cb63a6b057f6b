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
