import { describeFailure } from '@vantor/core/effects';
import { useStore } from 'react-redux';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { EXCLUSION_LABELS, INCLUSION_LABELS } from '#effects/toastLabels.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { selectSelectedCycleContextId } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getTransactionCategoryId } from '#state/transactions/getTransactionCategoryId.ts';
import { getSearchTransactions, selectSecondarySelectedTransactions } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isExcludedBySystem } from '../../isExcludedBySystem.ts';
import { useSelectAllTransactionsFilters } from '../../selection/useSelectAllTransactionsFilters.ts';
import { readRemainingResults } from './readRemainingResults.ts';

const { pendingOperations, toasts, transactions: actions } = DMMActions;

/** Those that the change concerns, as the service takes them. */
const toRequests = (transactions: readonly DmmTransaction[], isToExcludeFromAnalysis: boolean) =>
  transactions
    .filter((transaction) => transaction.excludedFromAnalysis !== isToExcludeFromAnalysis && !isExcludedBySystem(transaction))
    .map((transaction) => ({
      isToExcludeFromAnalysis,
      cycleId: transaction.cycleId,
      accountId: transaction.accountId,
      transactionId: transaction.id,
      tagIds: transaction.tagIds,
      categoryId: Number(getTransactionCategoryId(transaction)),
      excludedFromAnalysis: isToExcludeFromAnalysis,
    }));

/** Takes the selected transactions out of the analysis, or back into it. The selection ends at once; a toast tells later what came of it. */
export const useExcludeSelection = () => {
  const store = useStore<DmmRootState>();
  const isSearchSelected = useSelectAllTransactionsFilters().filters !== undefined;

  return async (isToExcludeFromAnalysis: boolean) => {
    const { dispatch } = store;
    const state = store.getState();
    const contextId = selectSelectedCycleContextId(state);
    const search = getSearchTransactions(state)[TransactionsSearchIds.TransactionsListFull];
    const loaded = toRequests(selectSecondarySelectedTransactions(state), isToExcludeFromAnalysis);
    if (loaded.length === 0) return; // a second press
    dispatch(actions.updateExcludeTransactionsFromAnalysisRequest({ transactionsToExclude: loaded, isToExcludeFromAnalysis }));
    dispatch(actions.updateSelectionMode(SelectionBarMode.INACTIVE));
    dispatch(actions.clearAllSelectedTransactions());
    try {
      const others = isSearchSelected && search ? await readRemainingResults(search) : [];
      const change = {
        transactionsToExclude: [...loaded, ...toRequests(others, isToExcludeFromAnalysis)],
        isToExcludeFromAnalysis,
      };
      const { metadata } = await DMMService.excludeTransactionsFromAnalysis({ ...change, contextId });
      if (!metadata.success) throw new Error('The service refused the change');
      const { correlationId } = metadata;
      const labels = isToExcludeFromAnalysis ? EXCLUSION_LABELS : INCLUSION_LABELS;
      dispatch(actions.updateExcludeTransactionsFromAnalysisSuccess({ ...change, correlationId }));
      dispatch(pendingOperations.addPendingOperation({ correlationId }));
      dispatch(toasts.addGlobalToastInfo({ correlationId, totalUnits: change.transactionsToExclude.length, ...labels }));
    } catch (error) {
      console.log('Error excluding/including movements: ', describeFailure(error));
      dispatch(actions.updateExcludeTransactionsFromAnalysisFailure(loaded)); // the list tells it
    }
  };
};
