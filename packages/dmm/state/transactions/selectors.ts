import { createSelector } from '@reduxjs/toolkit';
import { compact, sumBy, uniq } from 'es-toolkit';
import { isSameDate } from '@vantor/core/utilities';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import { getCategoriesDefinitions, getCustomCategories } from '../categories/selectors.ts';
import { createListSelector } from '../createListSelector.ts';
import { getContextCycles } from '../cycles/selectors.ts';
import type { DmmRootState } from '../DmmRootState.ts';
import { NONE } from '../none.ts';
import { perArgument } from '../perArgument.ts';
import type { SearchTransactionsEntry } from '../searches/types.ts';
import { convertTransactionsToFlashListTransactions } from './convertTransactionsToFlashListTransactions.ts';
import { getTransactionCategoryId } from './getTransactionCategoryId.ts';
import type { DmmTransaction, TransactionsState } from './types.ts';

export const selectTransactionsEntireState = ({ appState }: DmmRootState) => appState.dmm.transactions;
/** All of them, by id. */
export const getTransactionById = (state: DmmRootState) => selectTransactionsEntireState(state).transactionsById;
export const getSearchTransactions = (state: DmmRootState) => selectTransactionsEntireState(state).searchTransactions;
export const getSelectedTransactions = (state: DmmRootState) => selectTransactionsEntireState(state).selectedTransactions;
export const getSelectionMode = (state: DmmRootState) => selectTransactionsEntireState(state).selectionMode;
export const getUncategorizedTransactionsByCycle = (state: DmmRootState) =>
  selectTransactionsEntireState(state).uncategorizedTransactionsByCycle;
export const getSelectedTransactionPrimarySelectionIds = (state: DmmRootState) => getSelectedTransactions(state).primarySelection;
export const getSelectedTransactionSecondarySelectionIds = (state: DmmRootState) => getSelectedTransactions(state).secondarySelection;

type TransactionsById = TransactionsState['transactionsById'];

/** Skips what isn't stored. */
const pickTransactions = (transactionsById: TransactionsById, ids: readonly string[]): DmmTransaction[] =>
  compact(ids.map((id) => transactionsById[id]));

export type SelectedSearch = Partial<SearchTransactionsEntry> & {
  /** The results, in their order; absent without a stored search. */
  transactions?: DmmTransaction[];
  initialFilters?: SearchTransactionsEntry['initial']['filters'];
  initialCycleIds?: string[];
};

export const selectSearchTransactions = perArgument((searchId: string, isToLeaveOutExcluded = false) => {
  const getSearch = (state: DmmRootState): SearchTransactionsEntry | undefined => getSearchTransactions(state)[searchId];
  const selectTransactions = createListSelector(
    [getTransactionById, (state: DmmRootState) => getSearch(state)?.transactionIds],
    (transactionsById, ids) => {
      const transactions = ids && pickTransactions(transactionsById, ids);
      return isToLeaveOutExcluded ? transactions?.filter(({ excludedFromAnalysis }) => !excludedFromAnalysis) : transactions;
    },
  );
  return createSelector([getSearch, selectTransactions], (search, transactions): SelectedSearch => ({
    ...search,
    transactions,
    initialFilters: search?.initial.filters,
    initialCycleIds: search?.initial.cycleIds,
  }));
});

export const selectSearchTransactionsById = (state: DmmRootState, transactionId?: string): DmmTransaction | undefined =>
  transactionId ? getTransactionById(state)[transactionId] : undefined;

export const selectSearchTransactionsByIds = perArgument((ids?: readonly string[]) =>
  createListSelector([getTransactionById], (transactionsById) => ids && pickTransactions(transactionsById, ids)),
);
export const selectTransactionsByIds = (state: DmmRootState, { ids }: { ids?: readonly string[] }) =>
  selectSearchTransactionsByIds(state, ids);

/** Only of those whose category the service describes; a category can come more than once. */
export const selectCategoriesIdsByTransactionsIds = perArgument((ids: readonly string[] = []) =>
  createListSelector([getTransactionById], (transactionsById) =>
    compact(pickTransactions(transactionsById, ids).map(({ category }) => category?.categoryId)),
  ),
);

export const selectSecondarySelectedTransactions = createListSelector(
  [getTransactionById, getSelectedTransactionSecondarySelectionIds],
  pickTransactions,
);
export const selectSecondarySelectedTransactionLength = (state: DmmRootState) => getSelectedTransactionSecondarySelectionIds(state).length;

const selectPrimaryIds = createSelector([getSelectedTransactionPrimarySelectionIds], (ids) => new Set(ids));
const selectSecondaryIds = createSelector([getSelectedTransactionSecondarySelectionIds], (ids) => new Set(ids));

export const selectIsTransactionSelected = (state: DmmRootState, transactionId: string, isPrimarySelection?: boolean): boolean =>
  (isPrimarySelection ? selectPrimaryIds : selectSecondaryIds)(state).has(transactionId);

export interface TransactionsToBeSelected {
  transactionIds: readonly string[];
  /** They don't count. */
  excludedTransactionIds: readonly string[];
}

export const selectAreAllTransactionsSelected = createSelector(
  [
    selectSecondaryIds,
    (_state: DmmRootState, { transactionIds }: TransactionsToBeSelected) => transactionIds,
    (_state: DmmRootState, { excludedTransactionIds }: TransactionsToBeSelected) => excludedTransactionIds,
  ],
  (selectedIds, transactionIds, excludedTransactionIds) => {
    const excludedIds = new Set(excludedTransactionIds);
    const counted = transactionIds.filter((id) => !excludedIds.has(id));
    return counted.length > 0 && counted.every((id) => selectedIds.has(id));
  },
);

/** The cycle that all the given transactions are in, if there is one. */
export const selectCycleToDisable = createSelector(
  [getTransactionById, (_state: DmmRootState, ids: readonly string[]) => ids],
  (transactionsById, ids) => {
    const [cycleId, ...others] = uniq(pickTransactions(transactionsById, ids).map((transaction) => transaction.cycleId));
    return others.length ? undefined : cycleId;
  },
);

/** Those that the customer is asked to place in a cycle. */
export const selectOffCycleTransactions = createListSelector(
  [getTransactionById, (state: DmmRootState) => selectTransactionsEntireState(state).offCycleTransactionIds],
  pickTransactions,
);

const selectPrimarySelectedTransactions = createListSelector(
  [getTransactionById, getSelectedTransactionPrimarySelectionIds],
  pickTransactions,
);
const getCyclesById = (state: DmmRootState) => getContextCycles(state).data;

export const selectFlashOffCycleTransactionList = createSelector(
  [selectOffCycleTransactions, getCyclesById],
  (transactions, contextCycleInfo) => convertTransactionsToFlashListTransactions({ transactions, contextCycleInfo }).transactionsSections,
);
export const selectFlashTransactionSelectedList = createSelector(
  [selectPrimarySelectedTransactions, getCyclesById],
  (transactions, contextCycleInfo) => convertTransactionsToFlashListTransactions({ transactions, contextCycleInfo }).transactionsSections,
);

/** In the given cycles; without them, in all. */
export const selectUncategorizedTransactionsByCycleCount = createSelector(
  [
    (state: DmmRootState) => getUncategorizedTransactionsByCycle(state).uncategorizedTransactionsByCycleData,
    (_state: DmmRootState, { cycleIds }: { cycleIds?: readonly string[] }) => cycleIds,
  ],
  (counts, cycleIds) => sumBy(counts, ({ cycleId, count }) => (!cycleIds || cycleIds.includes(cycleId) ? count : 0)),
);

export interface UncategorizedChoice {
  searchId: string;
  /** Keeps the transactions of this day. */
  date?: string;
  /** Taken as they are, when there are any. */
  transactionsSelectedIds?: readonly string[];
  /** Leaves out those whose new category is on its way. */
  selectAll?: boolean;
}

export const selectUncategorizedTransactionIds = perArgument(
  ({ searchId, date, transactionsSelectedIds, selectAll }: UncategorizedChoice) =>
    createListSelector(
      [getTransactionById, (state: DmmRootState) => getSearchTransactions(state)[searchId]?.transactionIds],
      (transactionsById, foundIds): readonly string[] | undefined => {
        if (transactionsSelectedIds?.length) return transactionsSelectedIds;
        const isKept = (transaction: DmmTransaction) =>
          !transaction.excludedFromAnalysis &&
          (!date || isSameDate(transaction.date || transaction.customerFacingDate, date)) &&
          !(selectAll && transaction.isPendingCategorizationRequest);
        return (
          foundIds &&
          pickTransactions(transactionsById, foundIds)
            .filter(isKept)
            .map(({ id }) => id)
        );
      },
    ),
);

interface TransactionsChoice {
  transactionIds?: readonly string[];
}
const getChosenIds = (_state: DmmRootState, { transactionIds = NONE }: TransactionsChoice): readonly string[] => transactionIds;

export const selectAreTransactionsCategorized = createSelector([getTransactionById, getChosenIds], (transactionsById, ids) =>
  pickTransactions(transactionsById, ids).every((transaction) => getTransactionCategoryId(transaction) !== UN_CATEGORIZED_ID),
);

/** The positions of the transactions that still need a category. */
const selectUncategorizedIndexes = createSelector([getTransactionById, getChosenIds], (transactionsById, ids) =>
  pickTransactions(transactionsById, ids).flatMap((transaction, index) =>
    getTransactionCategoryId(transaction) === UN_CATEGORIZED_ID && !transaction.pendingCategoryId ? [index] : [],
  ),
);

/** The next one after the current, else the last one before it; -1 for none. */
export const selectNextClosestUncategorizedIndex = (state: DmmRootState, choice: TransactionsChoice & { currentIndex: number }): number => {
  const indexes = selectUncategorizedIndexes(state, choice);
  return indexes.find((index) => index > choice.currentIndex) ?? indexes.findLast((index) => index < choice.currentIndex) ?? -1;
};

interface IconChoice<Icon> {
  categoryId?: string;
  /** The theme's looks, by the category's design. */
  categories: Readonly<Record<string, { icon: { outline: Icon } } | undefined>>;
}

/** A custom category's image, or the theme's icon of one of the bank's. */
export const selectIconFromTransaction = <Icon>(
  state: DmmRootState,
  { categoryId, categories }: IconChoice<Icon>,
): Icon | string | undefined => {
  if (!categoryId) return undefined;
  const design = getCategoriesDefinitions(state).data[categoryId]?.categoryDesign;
  return getCustomCategories(state).data[categoryId]?.iconBase64 || (design && categories[design]?.icon.outline);
};
