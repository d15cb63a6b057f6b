import type { SxColor } from '@component-factory/base';
import type { ReactNode } from 'react';
import type { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import type { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import type { SearchStatus, TransactionFilters } from '#state/searches/types.ts';
import type { FlashTransactionItem } from '#state/transactions/FlashTransactionItem.ts';
import type { ScrollHandler } from '../sections/TransactionsListSectionsProps.ts';
import type { CycleType } from './useCycleIds.ts';

/** What a screen decides about its list. */
export interface TransactionsListOptions {
  /** A few rows within a larger page, with the way to all transactions. */
  preview?: boolean;
  disableSearch?: boolean;
  disableMultipleSelection?: boolean;
  disableScroll?: boolean;
  autoFocusOnSearch?: boolean;
  /** Placeholders stand for the rows, whatever the search says. */
  showLoading?: boolean;
  /** Marks what the search has found in the rows. */
  showSearchHighlights?: boolean;
  /** Stands above the search. */
  headerComponent?: ReactNode;
  /** Stands below the last row. */
  footerComponent?: ReactNode;
  /** Said when there are no transactions. */
  externalEmptyState?: string;
  /** The day, an ISO text, that the screen shows. */
  dayFilter?: string;
  /** The header scrolls away, and the search stays at the top. */
  headerAboveSearch?: boolean;
  searchBackgroundColor?: SxColor;
  hideSearchOnScroll?: boolean;
  /** Keeps the first row below what lies over the list, in points. */
  headerHeight?: number;
  /** What the page of all transactions and the advanced filters start from. */
  initialFiltersForFullPage?: TransactionFilters;
  /** Ticks change the primary selection, unless this is false. */
  isPrimarySelection?: boolean;
  /** Set when the list is first shown. */
  selectionMode?: SelectionBarMode;
  onSelectTransactions?: (transactionIds: string[], isSelected: boolean) => void;
  /** Told before all are selected, or none. */
  onPressSelectAll?: (isSelected: boolean) => void;
  /** Told when the selection begins and when it is given up. */
  onPressSelect?: (isActive: boolean) => void;
  onPressItem?: () => void;
  onPressCallout?: () => void;
  onCleanFilters?: () => void;
  onScroll?: ScrollHandler;
}

/** A list over given rows; `TransactionsListData` adds what its search tells. */
export interface TransactionsListProps extends TransactionsListOptions {
  data: readonly FlashTransactionItem[];
  /** Of the search. Absent before it has begun, and for rows that need none. */
  status?: SearchStatus;
  filters?: TransactionFilters;
  cycleIds?: string[];
  searchId?: TransactionsSearchIds;
  totalAmount?: number;
  totalResults?: number;
  hasMoreTransactions?: () => boolean;
  onEndReached?: () => void;
  onRetryFetchTransactions?: (options: { resetTransactions: boolean }) => void;
  onRetryFetchStatistics?: () => void;
  onSearchTextChanged?: (searchText: string) => void;
  /** Lays the given fields over the list's filters. */
  onUpdateFilters?: (filters: TransactionFilters) => void;
}

export interface TransactionsListDataProps {
  dataProps: {
    searchId: TransactionsSearchIds;
    cycleType: CycleType;
    /** For the type "specific". */
    cycleIds?: string[];
    filters?: TransactionFilters;
    /** Opens each cycle with its month and its total. */
    showMonthStatistics?: boolean;
  };
  listProps: TransactionsListOptions;
}
