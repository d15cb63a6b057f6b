import { Box } from '@component-factory/base';
import { useSelector } from 'react-redux';
import { areFiltersDirty } from '#filters/areFiltersDirty.ts';
import type { TransactionsListProps } from '../list/TransactionsListProps.ts';
import { SelectionBar } from '../selection/SelectionBar.tsx';
import { selectIsSelecting } from '../selection/selectIsSelecting.ts';
import { SearchField, type SearchFieldProps } from './SearchField.tsx';
import { SearchResultsHeader } from './SearchResultsHeader.tsx';

type SearchTransactionsProps = SearchFieldProps &
  Pick<TransactionsListProps, 'status' | 'totalAmount' | 'totalResults' | 'onRetryFetchStatistics'>;

/** Stands above a full list: its search, what that has found, and the way to select some of it. */
export const SearchTransactions = ({ status, totalAmount, totalResults, onRetryFetchStatistics, ...props }: SearchTransactionsProps) => {
  const isSelecting = useSelector(selectIsSelecting);
  return (
    <Box styles={{ flexDirection: 'column' }}>
      {!isSelecting && <SearchField {...props} />}
      {areFiltersDirty(props.filters) && (
        <SearchResultsHeader
          status={status}
          totalAmount={totalAmount}
          totalResults={totalResults}
          onRetryFetchStatistics={onRetryFetchStatistics}
        />
      )}
      <SelectionBar totalResults={totalResults} />
    </Box>
  );
};
