import { ExcludedFromAnalysisModels } from '#enums/ExcludedFromAnalysisModels.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

/** The bank leaves the transaction out of the analysis, and the customer can't change that. */
export const isExcludedBySystem = ({ excludedFromAnalysis, excludedFromAnalysisReason }: DmmTransaction): boolean =>
  excludedFromAnalysis && excludedFromAnalysisReason !== ExcludedFromAnalysisModels.ExcludedByCustomer;
