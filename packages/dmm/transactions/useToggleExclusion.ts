import { useDispatch, useStore } from 'react-redux';
import { DMMActions } from '#state/actions.ts';
import { selectSelectedCycleId } from '#state/base/selectors.ts';
import { selectSelectedCycleContextId } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getCategoryNumber } from '#state/transactions/getCategoryNumber.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isFixed } from './isFixed.ts';

/** Takes a transaction out of the analysis, or back into it. */
export const useToggleExclusion = () => {
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  return (transaction: DmmTransaction) => {
    if (isFixed(transaction)) return;
    const { id: transactionId, accountId, excludedFromAnalysis } = transaction;
    const state = store.getState();
    dispatch(
      DMMActions.transactions.updateExcludeTransactionFromAnalysisRequest({
        transactionId,
        accountId,
        cycleId: transaction.cycleId || selectSelectedCycleId(state),
        contextId: selectSelectedCycleContextId(state),
        isToExcludeFromAnalysis: !excludedFromAnalysis,
        categoryId: getCategoryNumber(transaction),
      }),
    );
  };
};
