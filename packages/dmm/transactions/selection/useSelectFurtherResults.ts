import { difference } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NONE } from '#state/none.ts';
import { selectAreAllTransactionsSelected, selectSearchTransactions } from '#state/transactions/selectors.ts';
import type { TransactionsListOptions } from '../list/TransactionsListProps.ts';
import { toSelectableIds } from './toSelectableIds.ts';

/** While all results of a search are selected, those of its next page are too. */
export const useSelectFurtherResults = (
  searchId: TransactionsSearchIds,
  onSelectTransactions: TransactionsListOptions['onSelectTransactions'],
) => {
  const store = useStore<DmmRootState>();
  const { requestId, transactions = NONE } = useSelector((state: DmmRootState) => selectSearchTransactions(state, searchId));
  const before = useRef({ requestId, ids: toSelectableIds(NONE) });

  const extend = useEffectEvent(() => {
    const { current } = before;
    const ids = toSelectableIds(transactions);
    before.current = { requestId, ids };
    const isNextPage = current.requestId === requestId && ids.transactionIds.length > current.ids.transactionIds.length;
    if (!isNextPage || !selectAreAllTransactionsSelected(store.getState(), current.ids)) return;
    onSelectTransactions?.(difference(ids.transactionIds, ids.excludedTransactionIds), true);
  });
  useEffect(() => extend(), [requestId, transactions]);
};
