import { TransactionsList } from './TransactionsList.tsx';
import type { TransactionsListDataProps } from './TransactionsListProps.ts';
import { useCycleIds } from './useCycleIds.ts';
import { useHeldFilters } from './useHeldFilters.ts';
import { useRemoteTransactions } from './useRemoteTransactions.ts';

/** A list of the transactions that match, searched for by itself. */
export const TransactionsListData = ({ dataProps, listProps }: TransactionsListDataProps) => {
  const { searchId, cycleType, showMonthStatistics } = dataProps;
  const allCycleIds = useCycleIds(cycleType, dataProps.cycleIds);
  const { filters, ...changes } = useHeldFilters(dataProps.filters, listProps.onCleanFilters);
  const search = { searchId, cycleIds: filters.cycleIds?.length ? filters.cycleIds : allCycleIds, filters };
  const { transactionsSections, fetchNextPage, ...results } = useRemoteTransactions({ ...search, showMonthStatistics });
  return <TransactionsList {...listProps} {...search} {...changes} {...results} data={transactionsSections} onEndReached={fetchNextPage} />;
};
