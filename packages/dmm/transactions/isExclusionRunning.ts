import { RequestState } from '#constants/RequestState.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';

/** The transaction is being taken out of the analysis, or back into it. */
export const isExclusionRunning = (transaction?: DmmTransaction): boolean =>
  transaction?.updatedExcludedRequestStatus === RequestState.LOADING;
