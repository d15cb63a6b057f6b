import { useStore } from 'react-redux';
import { toExclusionLabels } from '#commands/toastLabels.ts';
import { useCarryOut } from '#commands/useCarryOut.ts';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { selectSelectedCycleContextId } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getCategoryNumber } from '#state/transactions/getCategoryNumber.ts';
import { getTransactionById, selectSecondarySelectedTransactions } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isFixed } from '../../isFixed.ts';

const actions = DMMActions.transactions;

/** Those that the change concerns, as the service takes them. */
const toRequests = (transactions: readonly DmmTransaction[], isToExcludeFromAnalysis: boolean) =>
  transactions
    .filter((transaction) => transaction.excludedFromAnalysis !== isToExcludeFromAnalysis && !isFixed(transaction))
    .map((transaction) => ({
      isToExcludeFromAnalysis,
      cycleId: transaction.cycleId,
      accountId: transaction.accountId,
      transactionId: transaction.id,
      tagIds: transaction.tagIds,
      categoryId: getCategoryNumber(transaction),
      excludedFromAnalysis: isToExcludeFromAnalysis,
    }));

/** Takes the selected transactions out of the analysis, or back into it. The selection ends at once; a toast tells later what came of it. */
export const useExcludeSelection = () => {
  const store = useStore<DmmRootState>();
  const carryOut = useCarryOut();

  return async (isToExcludeFromAnalysis: boolean) => {
    const { dispatch } = store;
    const state = store.getState();
    const contextId = selectSelectedCycleContextId(state);
    const transactionsToExclude = toRequests(selectSecondarySelectedTransactions(state), isToExcludeFromAnalysis);
    if (transactionsToExclude.length === 0) return; // a second press
    const change = { transactionsToExclude, isToExcludeFromAnalysis };
    dispatch(actions.updateSelectionMode(SelectionBarMode.INACTIVE));
    dispatch(actions.clearAllSelectedTransactions());
    const ids = transactionsToExclude.map(({ transactionId }) => transactionId);
    const { outcome } = await carryOut({
      concerns: ids,
      kind: 'exclusion',
      send: () => DMMService.excludeTransactionsFromAnalysis({ ...change, contextId }),
      show: actions.updateExcludeTransactionsFromAnalysisRequest(change),
      expect: () => actions.updateExcludeTransactionsFromAnalysisSuccess(change),
      isMade: (told, id) => getTransactionById(told)[id]?.excludedFromAnalysis === isToExcludeFromAnalysis,
      toast: toExclusionLabels(isToExcludeFromAnalysis, ids.length),
    });
    if (outcome === 'refused') dispatch(actions.updateExcludeTransactionsFromAnalysisFailure(transactionsToExclude)); // the list tells it
  };
};
