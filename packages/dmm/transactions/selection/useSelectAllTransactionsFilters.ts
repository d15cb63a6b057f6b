import { createSelector } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { areFiltersDirty } from '#filters/areFiltersDirty.ts';
import { convertTransactionFiltersToDto } from '#service/TransactionFiltersDto.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectAreAllTransactionsSelected, selectSearchTransactions } from '#state/transactions/selectors.ts';
import { toSelectableIds } from './toSelectableIds.ts';

const getFullList = (state: DmmRootState) => selectSearchTransactions(state, TransactionsSearchIds.TransactionsListFull);
const selectFullListIds = createSelector([(state) => getFullList(state).transactions], (transactions = []) =>
  toSelectableIds(transactions),
);

const selectAllTransactionsFilters = createSelector(
  [getFullList, (state) => selectAreAllTransactionsSelected(state, selectFullListIds(state))],
  ({ cycleIds, filters, continuationToken }, areAllTransactionsSelected) => {
    const isSearch = areAllTransactionsSelected && cycleIds && continuationToken && areFiltersDirty(filters);
    return { areAllTransactionsSelected, filters: isSearch ? convertTransactionFiltersToDto(cycleIds, filters) : undefined };
  },
);

/**
 * Whether all that the page of all transactions has loaded is selected. An operation on all results of a search of which there are more is
 * sent as `filters`, without their ids.
 */
export const useSelectAllTransactionsFilters = () => useSelector(selectAllTransactionsFilters);
