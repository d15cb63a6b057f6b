import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { TransactionListContextProvider } from '../context/TransactionListContextProvider.tsx';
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
  const { canOpen } = useDmmNavigation();
  const search = { searchId, filters, cycleIds: useCycleIds(cycleType, given) };
  const { transactionsSections, requestState, retry } = useRemoteTransactions(search);
  return (
    <TransactionListContextProvider {...search} {...listProps} data={transactionsSections}>
      <TransactionsPreview
        data={transactionsSections}
        requestState={requestState}
        onRetry={retry}
        emptyState={listProps.externalEmptyState}
        hasFullPage={canOpen(DMMPaths.DMM_TRANSACTIONS_LIST)}
      />
    </TransactionListContextProvider>
  );
};
