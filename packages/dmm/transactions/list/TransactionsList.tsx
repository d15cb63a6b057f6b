import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { RequestState } from '#constants/RequestState.ts';
import { NONE } from '#state/none.ts';
import type { FlashTransactionItem } from '#state/transactions/FlashTransactionItem.ts';
import { TransactionListContextProvider } from '../context/TransactionListContextProvider.tsx';
import { SearchTransactions } from '../search/SearchTransactions.tsx';
import { SearchTransactionsButton } from '../search/SearchTransactionsButton.tsx';
import { TransactionsListSections } from '../sections/TransactionsListSections.tsx';
import { NextTransactions } from './NextTransactions.tsx';
import { ShowMoreTransactionsButton } from './ShowMoreTransactionsButton.tsx';
import { TransactionsEmptyStateText } from './TransactionsEmptyStateText.tsx';
import { TransactionsError } from './TransactionsError.tsx';
import type { TransactionsListProps } from './TransactionsListProps.ts';
import { TransactionsLoading } from './TransactionsLoading.tsx';

/** What stands in place of the rows. */
const Placeholder = (props: TransactionsListProps) => {
  const { preview, status, showLoading, onRetryFetchTransactions, onEndReached } = props;
  const { t } = useTranslation();
  const hasMore = props.hasMoreTransactions?.();
  const hasFailed = status?.transactions === RequestState.ERROR;
  if (hasFailed || (hasMore && status?.nextTransactionsPage === RequestState.ERROR)) {
    const retry = () => (hasFailed ? onRetryFetchTransactions?.({ resetTransactions: true }) : onEndReached?.());
    return <TransactionsError text={t('DMM.dashboard.detailsView.error.transactions')} onPress={retry} />;
  }
  if (showLoading || hasMore || status?.transactions !== RequestState.SUCCESS) return <TransactionsLoading preview={preview} />;
  return (
    <>
      <TransactionsEmptyStateText {...props} />
      {preview && <ShowMoreTransactionsButton />}
    </>
  );
};

/** Below the last row. */
const Footer = ({ preview, footerComponent, hasMoreTransactions, ...props }: TransactionsListProps) => (
  <>
    {footerComponent}
    {preview ? <ShowMoreTransactionsButton /> : hasMoreTransactions?.() && <NextTransactions {...props} />}
  </>
);

/** Each search shows its results from the first one on. */
const useStartOfResults = ({ filters }: TransactionsListProps) => {
  const list = useRef<FlashListRef<FlashTransactionItem>>(null);
  const question = JSON.stringify(filters);
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [question]);
  return list;
};

const Content = (props: TransactionsListProps) => {
  const { data, status, filters, preview = false, showLoading = false, autoFocusOnSearch = false } = props;
  const list = useStartOfResults(props);
  // The search comes back after each selection, then without the keyboard.
  const [hasBeenFocused, setHasBeenFocused] = useState(false);
  const hasRows = data.length > 0 && !showLoading && status?.transactions !== RequestState.ERROR;
  const search = preview ? (
    <SearchTransactionsButton />
  ) : (
    <SearchTransactions {...props} autoFocus={autoFocusOnSearch && !hasBeenFocused} onFocus={() => setHasBeenFocused(true)} />
  );
  return (
    <TransactionsListSections
      {...props}
      ref={list}
      data={hasRows ? data : NONE}
      searchText={filters?.searchText}
      isSearching={hasRows && status?.transactions === RequestState.LOADING}
      listHeaderComponent={props.headerComponent}
      searchComponent={!props.disableSearch && search}
      listEmptyComponent={<Placeholder {...props} />}
      listFooterComponent={hasRows && <Footer {...props} />}
      onEndReached={props.hasMoreTransactions?.() ? props.onEndReached : undefined}
    />
  );
};

/** Transactions with their search, and what stands in their place while there are none. */
export const TransactionsList = ({ selectionMode, ...props }: TransactionsListProps) => (
  <TransactionListContextProvider {...props} initialSelectionMode={selectionMode}>
    <Content {...props} />
  </TransactionListContextProvider>
);
