import { use } from 'react';
import { createContext, useContextSelector } from '@vantor/core/screen-kit';
import { NONE } from '#state/none.ts';

/** What the rows and controls of a transactions list share. */
interface TransactionListContextValue {
  /** Transactions can be selected. Rows outside of a list only open theirs. */
  canSelect: boolean;
  /** Ticks change the primary selection, else the secondary one. */
  isPrimarySelection: boolean;
  /** Of all rows, in their order. */
  transactionIds: readonly string[];
  /** Of the rows that the bank leaves out of the analysis: they can't be selected. */
  excludedTransactionIds: readonly string[];
  /** There are more than the rows. */
  hasMore: boolean;
  handleSelectTransactions: (transactionIds: readonly string[], isSelected: boolean) => void;
  handleOnPressSelectChip: () => void;
  handleOnPressCancelChip: () => void;
  /** Those that the list has yet to load are selected too. */
  handleOnPressSelectAll: (isSelected: boolean) => Promise<void>;
  /** Opens the page of all transactions, as do the next three but one. */
  handleSeeMoreTransactions: () => void;
  handleSearchOnPreview: () => void;
  handleNavigateWithSelectionActive: () => void;
  handleNavigateToAdvancedFilters: () => void;
  handleOnPressItem: () => void;
  handleOnPressCallout: () => void;
}

const stay = () => undefined;

export const TransactionListContext = createContext<TransactionListContextValue>({
  canSelect: false,
  isPrimarySelection: true,
  transactionIds: NONE,
  excludedTransactionIds: NONE,
  hasMore: false,
  handleSelectTransactions: stay,
  handleOnPressSelectChip: stay,
  handleOnPressCancelChip: stay,
  handleOnPressSelectAll: async () => {},
  handleSeeMoreTransactions: stay,
  handleSearchOnPreview: stay,
  handleNavigateWithSelectionActive: stay,
  handleNavigateToAdvancedFilters: stay,
  handleOnPressItem: stay,
  handleOnPressCallout: stay,
});

/** What a part of the list needs; outside of a list the handlers do nothing. */
export const useTransactionListContext = <Part>(selector: (value: TransactionListContextValue) => Part): Part =>
  useContextSelector(TransactionListContext, selector);

/** The list as it is at the time of a press: `value`. Its changes draw nothing again. */
export const useTransactionList = (): { readonly value: TransactionListContextValue } => use(TransactionListContext.source);
