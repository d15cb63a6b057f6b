import { useDispatch, useStore } from 'react-redux';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { DMMActions } from '#state/actions.ts';
import { selectSelectedCycleContextId } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getTransactionCategoryId } from '#state/transactions/getTransactionCategoryId.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isExcludedBySystem } from './isExcludedBySystem.ts';

const { clearAllSelectedTransactions, updateExcludeTransactionFromAnalysisRequest, updateSelectionMode } = DMMActions.transactions;

/** Takes a transaction out of the analysis, or back into it. */
export const useToggleExclusion = () => {
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  return (transaction: DmmTransaction) => {
    if (isExcludedBySystem(transaction)) return;
    const { id: transactionId, cycleId, accountId, excludedFromAnalysis } = transaction;
    const contextId = selectSelectedCycleContextId(store.getState());
    dispatch(
      updateExcludeTransactionFromAnalysisRequest({
        transactionId,
        cycleId,
        accountId,
        contextId,
        isToExcludeFromAnalysis: !excludedFromAnalysis,
        categoryId: Number(getTransactionCategoryId(transaction)),
      }),
    );
    dispatch(clearAllSelectedTransactions());
    dispatch(updateSelectionMode(SelectionBarMode.INACTIVE));
  };
};
