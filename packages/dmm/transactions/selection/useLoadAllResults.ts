import { describeFailure } from '@vantor/core/effects';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { ToastStatus } from '#constants/ToastStatus.ts';
import type { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NONE } from '#state/none.ts';
import { getSearchTransactions, getSelectedTransactions } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { useRetryToast } from '#toasts/useRetryToast.ts';
import { readFurtherResults } from './readFurtherResults.ts';

const { awaitAllTransactions, getSearchTransactionsNextPageSuccess } = DMMActions.transactions;

/** Completes a list, so that all of its search's results can be selected. Gives those that it lacked; nothing when they aren't wanted any more. */
export const useLoadAllResults = (searchId?: TransactionsSearchIds) => {
  const { t } = useTranslation();
  const store = useStore<DmmRootState>();
  const { showToast } = useRetryToast();
  const getSearch = () => (searchId ? getSearchTransactions(store.getState())[searchId] : undefined);

  return async (): Promise<readonly DmmTransaction[] | undefined> => {
    const search = getSearch();
    if (!searchId || !search?.continuationToken || search.isTransactionSetLocked) return NONE;
    const { requestId } = search;
    /** The selection has been given up, or something else is searched for. */
    const isWanted = () => getSelectedTransactions(store.getState()).isAwaitingAll && getSearch()?.requestId === requestId;
    store.dispatch(awaitAllTransactions(true));
    try {
      const transactions = await readFurtherResults(search);
      if (!isWanted()) return undefined;
      store.dispatch(getSearchTransactionsNextPageSuccess({ searchId, requestId, transactions }));
      return transactions;
    } catch (error) {
      console.log('Error selecting all movements: ', describeFailure(error));
      if (isWanted()) {
        showToast({ feedbackStatus: ToastStatus.ERROR, showButton: false, label: t('DMM.dashboard.detailsView.error.transactions') });
      }
      return undefined;
    } finally {
      store.dispatch(awaitAllTransactions(false));
    }
  };
};
