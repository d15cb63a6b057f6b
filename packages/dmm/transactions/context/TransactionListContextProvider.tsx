import { useHandler } from '@component-factory/base';
import { difference, union } from 'es-toolkit';
import { type ReactNode, useEffect, useMemo } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { type FlashTransactionItem, FlashTransactionItemType } from '#state/transactions/FlashTransactionItem.ts';
import { toFullPageFilters } from '../list/toFullPageFilters.ts';
import type { TransactionsListProps } from '../list/TransactionsListProps.ts';
import { toSelectableIds } from '../selection/toSelectableIds.ts';
import { useLoadAllResults } from '../selection/useLoadAllResults.ts';
import { TransactionListContext } from './TransactionListContext.ts';

type TransactionListContextProviderProps = Pick<
  TransactionsListProps,
  | 'data'
  | 'filters'
  | 'cycleIds'
  | 'searchId'
  | 'dayFilter'
  | 'autoFocusOnSearch'
  | 'externalEmptyState'
  | 'disableScroll'
  | 'initialFiltersForFullPage'
  | 'isPrimarySelection'
  | 'hasMoreTransactions'
  | 'onSelectTransactions'
  | 'onPressSelectAll'
  | 'onPressSelect'
  | 'onPressItem'
  | 'onPressCallout'
> & {
  /** Set when the list is first shown, and at each change. */
  initialSelectionMode?: SelectionBarMode;
  children: ReactNode;
};

const { clearAllSecondarySelectedTransactions, clearAllSelectedTransactions, updateSelectionMode } = DMMActions.transactions;

const idsOf = (data: readonly FlashTransactionItem[]) =>
  toSelectableIds(data.flatMap((row) => (row.type === FlashTransactionItemType.TRANSACTION ? row.data : [])));

/** The ways out of the list. They start from the state at the time of the press. */
const useFullPage = (list: Omit<TransactionListContextProviderProps, 'children'>) => {
  const { searchId, cycleIds, filters, initialFiltersForFullPage } = list;
  const { navigate } = useDmmNavigation();
  const store = useStore<DmmRootState>();
  const getFilters = () => toFullPageFilters(store.getState(), { searchId, cycleIds, filters }, initialFiltersForFullPage);
  const openFullPage = (autoFocusOnSearch = list.autoFocusOnSearch) => {
    const { dayFilter, externalEmptyState, disableScroll } = list;
    navigate(DMMPaths.DMM_TRANSACTIONS_LIST, {
      filters: getFilters(),
      dayFilter,
      externalEmptyState,
      disableScroll,
      autoFocusOnSearch,
    });
  };
  const openFilters = () => navigate(DMMPaths.DMM_ADVANCED_FILTERS, { filters: getFilters(), cycleIds });
  return { openFullPage, openFilters };
};

/** Surrounds one list of transactions. The screen decides, by its handlers, which selection the list changes. */
export const TransactionListContextProvider = ({ children, ...list }: TransactionListContextProviderProps) => {
  const { data, filters, isPrimarySelection = true, initialSelectionMode } = list;
  const dispatch = useDispatch();
  const { openFullPage, openFilters } = useFullPage(list);
  const loadAllResults = useLoadAllResults(list.searchId);
  const ids = useMemo(() => idsOf(data), [data]);

  useEffect(() => {
    if (initialSelectionMode) dispatch(updateSelectionMode(initialSelectionMode));
  }, [dispatch, initialSelectionMode]);

  const startSelection = () => {
    dispatch(updateSelectionMode(filters?.searchText ? SelectionBarMode.ACTIVE_MIX : SelectionBarMode.ACTIVE_CANCEL));
  };
  const handleSelectTransactions = useHandler((transactionIds: readonly string[], isSelected: boolean) => {
    DmmFirebaseActionEventsCreators.movementsList.select();
    list.onSelectTransactions?.(difference(transactionIds, ids.excludedTransactionIds), isSelected);
  });
  const value = {
    canSelect: true,
    ...ids,
    hasMore: list.hasMoreTransactions?.() ?? false,
    isPrimarySelection,
    handleSelectTransactions,
    handleOnPressSelectChip: useHandler(() => {
      list.onPressSelect?.(true);
      startSelection();
    }),
    handleOnPressCancelChip: useHandler(() => {
      list.onPressSelect?.(false);
      dispatch(updateSelectionMode(SelectionBarMode.INACTIVE));
      dispatch(clearAllSelectedTransactions());
    }),
    handleOnPressSelectAll: useHandler(async (isSelected: boolean) => {
      list.onPressSelectAll?.(isSelected);
      if (!isSelected) {
        dispatch(isPrimarySelection ? clearAllSelectedTransactions() : clearAllSecondarySelectedTransactions());
        return;
      }
      const others = await loadAllResults();
      if (!others) return;
      const further = toSelectableIds(others);
      handleSelectTransactions(union(ids.transactionIds, difference(further.transactionIds, further.excludedTransactionIds)), true);
    }),
    handleSeeMoreTransactions: useHandler(() => {
      DmmFirebaseActionEventsCreators.generalDetails.moreTransactions();
      openFullPage();
    }),
    handleSearchOnPreview: useHandler(() => openFullPage(true)),
    handleNavigateWithSelectionActive: useHandler(() => {
      startSelection();
      openFullPage();
    }),
    handleNavigateToAdvancedFilters: useHandler(openFilters),
    handleOnPressItem: useHandler(() => list.onPressItem?.()),
    handleOnPressCallout: useHandler(() => list.onPressCallout?.()),
  };
  // oxlint-disable-next-line react/jsx-no-constructed-context-values -- who reads it is drawn again only when their part is another
  return <TransactionListContext.Provider value={value}>{children}</TransactionListContext.Provider>;
};
