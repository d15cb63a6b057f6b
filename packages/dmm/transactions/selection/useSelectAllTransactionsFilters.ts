import { createSelector } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { areFiltersDirty } from '#filters/areFiltersDirty.ts';
import { convertTransactionFiltersToDto } from '#service/TransactionFiltersDto.ts';
import { getSearchTransactions, getSelectedTransactions } from '#state/transactions/selectors.ts';

const selectAllTransactionsFilters = createSelector(
  [(state) => getSearchTransactions(state)[TransactionsSearchIds.TransactionsListFull], getSelectedTransactions],
  (search, { areAllTransactionsSelected = false }) => {
    const isSearch = areAllTransactionsSelected && search?.cycleIds && search.continuationToken && areFiltersDirty(search.filters);
    return { areAllTransactionsSelected, filters: isSearch ? convertTransactionFiltersToDto(search.cycleIds, search.filters) : undefined };
  },
);

/** An operation on all results of a search of which there are more than the list has loaded is sent as `filters`, without their ids. */
export const useSelectAllTransactionsFilters = () => useSelector(selectAllTransactionsFilters);
