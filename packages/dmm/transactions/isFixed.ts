import { ExcludedFromAnalysisModels } from '#enums/ExcludedFromAnalysisModels.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

/** The customer can't change the transaction, nor select it: the bank leaves it out of the analysis. */
export const isFixed = (transaction?: DmmTransaction): boolean =>
  transaction !== undefined &&
  transaction.excludedFromAnalysis &&
  transaction.excludedFromAnalysisReason !== ExcludedFromAnalysisModels.ExcludedByCustomer;
