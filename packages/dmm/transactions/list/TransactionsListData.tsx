import { useStore } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { toFullPageFilters } from './toFullPageFilters.ts';
import { TransactionsPreview } from './TransactionsPreview.tsx';
import { type CycleType, useCycleIds } from './useCycleIds.ts';
import { type RemoteSearch, useRemoteTransactions } from './useRemoteTransactions.ts';

interface TransactionsListDataProps {
  dataProps: Pick<RemoteSearch, 'searchId' | 'filters'> & {
    cycleType: CycleType;
    /** For the type "specific". */
    cycleIds?: string[];
  };
  listProps: {
    /** Of the page of all transactions, when it is opened from here. */
    initialFiltersForFullPage: TransactionFilters;
    /** Said when there are none. */
    externalEmptyState: string;
  };
}

/** The transactions that match, searched for by itself. */
export const TransactionsListData = ({ dataProps, listProps }: TransactionsListDataProps) => {
  const { searchId, filters, cycleType, cycleIds: given } = dataProps;
  const { initialFiltersForFullPage, externalEmptyState } = listProps;
  const { navigate, canOpen } = useDmmNavigation();
  const store = useStore<DmmRootState>();
  const search = { searchId, filters, cycleIds: useCycleIds(cycleType, given) };
  const { transactionsSections, requestState, retry } = useRemoteTransactions(search);

  const seeMore = () => {
    DmmFirebaseActionEventsCreators.generalDetails.moreTransactions();
    navigate(DMMPaths.DMM_TRANSACTIONS_LIST, {
      filters: toFullPageFilters(store.getState(), search, initialFiltersForFullPage),
      externalEmptyState,
    });
  };
  return (
    <TransactionsPreview
      data={transactionsSections}
      requestState={requestState}
      onRetry={retry}
      emptyState={externalEmptyState}
      onSeeMore={canOpen(DMMPaths.DMM_TRANSACTIONS_LIST) ? seeMore : undefined}
    />
  );
};
