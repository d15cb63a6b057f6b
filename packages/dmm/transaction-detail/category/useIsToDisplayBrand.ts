import type { DmmTransaction } from '#state/transactions/types.ts';
import { isExclusionRunning } from '#transactions/isExclusionRunning.ts';

interface BrandChoice {
  transaction?: DmmTransaction;
  /** Also while the transaction gets another category. */
  displayDuringCategorization: boolean;
}

/** Whether the merchant stands for the transaction, and not its category alone. */
export const useIsToDisplayBrand = ({ transaction, displayDuringCategorization }: BrandChoice): boolean => {
  if (!transaction?.brandLogo || transaction.excludedFromAnalysis || isExclusionRunning(transaction)) return false;
  return displayDuringCategorization || !transaction.isPendingCategorizationRequest;
};
