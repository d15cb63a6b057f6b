import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { difference, pull, union } from 'es-toolkit';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import { RequestState } from '#constants/RequestState.ts';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { ExcludedFromAnalysisModels } from '#enums/ExcludedFromAnalysisModels.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { afterFailure } from '../afterFailure.ts';
import {
  addPendingOperationUpdateTransactionCategory,
  deletePersonalizedCategorySuccess,
  fetchSubscriptionsSuccess,
  fetchTransactionsByIdSuccess,
  getDmmSuccess,
} from '../globalActions.ts';
import { searchReducers } from '../searches/searchReducers.ts';
import { unchanged } from '../unchanged.ts';
import { getTransactionCategoryId } from './getTransactionCategoryId.ts';
import { storeTransactions } from './storeTransactions.ts';
import type {
  CycleTransactionFound,
  CycleTransactionsByIdRequest,
  DmmTransaction,
  ExcludeTransactionRequest,
  ExcludeTransactionsPayload,
  ExcludeTransactionSuccess,
  PendingCategoryStart,
  TransactionPlacementId,
  TransactionsByIdRequest,
  TransactionsState,
  TransactionToExclude,
  UncategorizedCountRequest,
  UncategorizedCycleCount,
  UserTransactionRequest,
} from './types.ts';

export const transactionsInitialState: TransactionsState = {
  transactionsById: {},
  offCycleTransactionIds: [],
  searchTransactions: {},
  selectedTransactions: { primarySelection: [], secondarySelection: [] },
  selectionMode: SelectionBarMode.INACTIVE,
  uncategorizedTransactionsByCycle: { uncategorizedTransactionsByCycleData: [], requestState: RequestState.LOADING },
  statusGetUserTransactionsById: RequestState.IDLE,
};

/** Changes those of the named transactions that are stored. */
const mark = ({ transactionsById }: TransactionsState, transactionIds: string[], marks: Partial<DmmTransaction>) => {
  for (const id of transactionIds) {
    const transaction = transactionsById[id];
    if (transaction) Object.assign(transaction, marks);
  }
};

const idsOf = (entries: { transactionId: string }[] = []) => entries.map(({ transactionId }) => transactionId);

const hasCategory = ({ transactionsById }: TransactionsState, id: string, categoryId: string) =>
  transactionsById[id] !== undefined && getTransactionCategoryId(transactionsById[id]) === categoryId;

const NO_PENDING_CATEGORY: Partial<DmmTransaction> = {
  isPendingCategorizationRequest: false,
  pendingCategoryId: undefined,
};

const excluded = (excludedFromAnalysis: boolean): Partial<DmmTransaction> => ({
  updatedExcludedRequestStatus: RequestState.SUCCESS,
  excludedFromAnalysis,
  excludedFromAnalysisReason: excludedFromAnalysis ? ExcludedFromAnalysisModels.ExcludedByCustomer : undefined,
});

const select = (selection: string[], transactionIds: string[], isSelected: boolean) =>
  isSelected ? union(selection, transactionIds) : difference(selection, transactionIds);

export const transactionsSlice = createSlice({
  name: '@@business-app/dmm/transactions',
  initialState: transactionsInitialState,
  reducers: {
    ...searchReducers,

    fetchTransactionsByIdRequest: unchanged<TransactionsByIdRequest>(),
    /** The service has given them their new category, whether it can be read or not. */
    fetchTransactionsByIdFailure: (state, { payload }: PayloadAction<TransactionPlacementId[]>) => {
      for (const id of idsOf(payload)) {
        const categoryId = state.transactionsById[id]?.pendingCategoryId;
        if (categoryId) mark(state, [id], { ...NO_PENDING_CATEGORY, categoryId, category: undefined });
      }
    },
    getCycleTransactionsByIdRequest: (state, { payload }: PayloadAction<CycleTransactionsByIdRequest>) =>
      mark(state, idsOf(payload.cycleTransactionPlacementIds), { isPendingCategorizationRequest: false }),
    getCycleTransactionsByIdSuccess: (state, { payload }: PayloadAction<CycleTransactionFound>) => {
      const { isFoundTransaction, transaction, transactionId, cycleId } = payload;
      if (!transactionId) return;
      // The check of the cycle that it moved to may have ended first.
      const home = state.transactionsById[transactionId]?.cycleId;
      const isAtHome = (cycleIds: string[] = []) => home && home !== cycleId && (cycleIds.length === 0 || cycleIds.includes(home));
      if (!isFoundTransaction) {
        for (const { cycleIds, transactionIds } of Object.values(state.searchTransactions)) {
          if (!isAtHome(cycleIds)) pull(transactionIds, [transactionId]);
        }
      }
      if (transaction) storeTransactions(state, [transaction]);
    },
    getCycleTransactionsByIdFailure: unchanged(),
    updatePendingTransactionCategoryStart: (state, { payload: { transaction, toCategoryId } }: PayloadAction<PendingCategoryStart>) => {
      const pending = { pendingCategoryId: toCategoryId, isPendingCategorizationRequest: true, isCurrentCategorization: true };
      for (const { id } of transaction) mark(state, [id], hasCategory(state, id, toCategoryId) ? NO_PENDING_CATEGORY : pending);
    },
    /** With the ids of the transactions, as the next. */
    clearLocalCategory: (state, { payload }: PayloadAction<string[]>) => mark(state, payload, NO_PENDING_CATEGORY),
    clearCurrentCategorization: (state, { payload }: PayloadAction<string[]>) =>
      mark(state, payload, { isCurrentCategorization: undefined }),
    setTransactionTagsLocal: (state, { payload }: PayloadAction<{ transactionId: string; tagIds: string[] }>) =>
      mark(state, [payload.transactionId], { tagIds: payload.tagIds }),
    /** With the id of a tag that the customer has deleted. */
    removeTagLocal: ({ transactionsById }, { payload }: PayloadAction<string>) => {
      for (const { tagIds } of Object.values(transactionsById)) if (tagIds) pull(tagIds, [payload]);
    },

    /** With the id of the transaction, as the failure. */
    clearTransactionExcludeError: (state, { payload }: PayloadAction<string>) =>
      mark(state, [payload], { updatedExcludedRequestStatus: undefined }),
    updateExcludeTransactionFromAnalysisRequest: (state, { payload }: PayloadAction<ExcludeTransactionRequest>) =>
      mark(state, [payload.transactionId], { updatedExcludedRequestStatus: RequestState.LOADING }),
    updateExcludeTransactionFromAnalysisSuccess: (state, { payload }: PayloadAction<ExcludeTransactionSuccess>) =>
      mark(state, [payload.transactionId], excluded(payload.excludedFromAnalysis)),
    updateExcludeTransactionFromAnalysisFailure: (state, { payload }: PayloadAction<string>) =>
      mark(state, [payload], { updatedExcludedRequestStatus: RequestState.ERROR }),
    updateExcludeTransactionsFromAnalysisRequest: (state, { payload }: PayloadAction<ExcludeTransactionsPayload>) =>
      mark(state, idsOf(payload.transactionsToExclude), { updatedExcludedRequestStatus: RequestState.LOADING }),
    updateExcludeTransactionsFromAnalysisSuccess: (state, { payload }: PayloadAction<ExcludeTransactionsPayload>) =>
      mark(state, idsOf(payload.transactionsToExclude), excluded(payload.isToExcludeFromAnalysis)),
    updateExcludeTransactionsFromAnalysisFailure: (state, { payload }: PayloadAction<TransactionToExclude[] | undefined>) =>
      mark(state, idsOf(payload), { updatedExcludedRequestStatus: RequestState.ERROR }),

    getUncategorizedTransactionsByCycleRequest: (
      { uncategorizedTransactionsByCycle },
      _action: PayloadAction<UncategorizedCountRequest>,
    ) => {
      uncategorizedTransactionsByCycle.requestState = RequestState.LOADING;
    },
    getUncategorizedTransactionsByCycleSuccess: (state, { payload }: PayloadAction<UncategorizedCycleCount[] | undefined>) => {
      if (!payload) {
        state.uncategorizedTransactionsByCycle.requestState = RequestState.ERROR;
        return;
      }
      const counts = [...state.uncategorizedTransactionsByCycle.uncategorizedTransactionsByCycleData, ...payload];
      state.uncategorizedTransactionsByCycle = {
        uncategorizedTransactionsByCycleData: [...new Map(counts.map((count) => [count.cycleId, count])).values()],
        requestState: RequestState.SUCCESS,
      };
    },
    /** With the ids of the cycles that were asked for. */
    getUncategorizedTransactionsByCycleFailure: (
      { uncategorizedTransactionsByCycle: counts },
      { payload }: PayloadAction<string[] | undefined>,
    ) => {
      const knownIds = new Set(counts.uncategorizedTransactionsByCycleData.map(({ cycleId }) => cycleId));
      counts.requestState = afterFailure(payload?.every((id) => knownIds.has(id)));
    },
    fetchUserTransactionByIdRequest: (state, _action: PayloadAction<UserTransactionRequest>) => {
      state.statusGetUserTransactionsById = RequestState.LOADING;
    },
    fetchUserTransactionByIdSuccess: (state, { payload: { transaction } }: PayloadAction<{ transaction?: DmmTransaction }>) => {
      if (!transaction) return;
      state.transactionsById[transaction.id] = { ...state.transactionsById[transaction.id], ...NO_PENDING_CATEGORY, ...transaction };
      state.statusGetUserTransactionsById = RequestState.SUCCESS;
    },
    fetchUserTransactionByIdFailure: (state) => {
      state.statusGetUserTransactionsById = RequestState.ERROR;
    },

    selectPrimaryTransactions: (
      { selectedTransactions },
      { payload }: PayloadAction<{ transactionIds: string[]; isSelected: boolean }>,
    ) => {
      const selection = select(selectedTransactions.primarySelection, payload.transactionIds, payload.isSelected);
      selectedTransactions.primarySelection = selection;
      selectedTransactions.secondarySelection = selection;
    },
    /** Without `isSelected`, the given transactions are the selection. */
    selectSecondaryTransactions: (
      { selectedTransactions },
      { payload: { transactionIds, isSelected } }: PayloadAction<{ transactionIds: string[]; isSelected?: boolean }>,
    ) => {
      selectedTransactions.secondarySelection =
        isSelected === undefined ? transactionIds : select(selectedTransactions.secondarySelection, transactionIds, isSelected);
    },
    awaitAllTransactions: ({ selectedTransactions }, { payload }: PayloadAction<boolean>) => {
      selectedTransactions.isAwaitingAll = payload;
    },
    clearAllSelectedTransactions: (state) => {
      state.selectedTransactions = { primarySelection: [], secondarySelection: [] };
    },
    clearAllSecondarySelectedTransactions: ({ selectedTransactions }) => {
      selectedTransactions.secondarySelection = [];
      selectedTransactions.isAwaitingAll = false;
    },
    /** The customer has dealt with them. */
    clearOffCycleTransactions: (state) => {
      state.offCycleTransactionIds = [];
    },
    replaceSecondaryWithPrimaryTransactions: ({ selectedTransactions }) => {
      selectedTransactions.secondarySelection = [...selectedTransactions.primarySelection];
    },
    updateSelectionMode: (state, { payload }: PayloadAction<SelectionBarMode>) => {
      state.selectionMode = payload;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getDmmSuccess, (state, { payload: { payload } }) => {
        if (payload.action !== GetDmmAction.DASHBOARD) return;
        const { offCycleTransactions = [] } = payload;
        // They come without a cycle, which may be known by now.
        const withCycle = (one: DmmTransaction) => ({ ...one, cycleId: one.cycleId || state.transactionsById[one.id]?.cycleId });
        storeTransactions(state, offCycleTransactions.map(withCycle));
        state.offCycleTransactionIds = offCycleTransactions.map(({ id }) => id);
        // Another payday gives other cycles.
        const { currentCycle, previousCycles } = payload.contextCycles;
        const cycleIds = new Set([currentCycle, ...previousCycles].map(({ cycleId }) => cycleId));
        const counts = state.uncategorizedTransactionsByCycle;
        counts.uncategorizedTransactionsByCycleData = counts.uncategorizedTransactionsByCycleData.filter(({ cycleId }) =>
          cycleIds.has(cycleId),
        );
      })
      .addCase(fetchTransactionsByIdSuccess, (state, { payload }) => storeTransactions(state, payload))
      .addCase(deletePersonalizedCategorySuccess, (state, { payload }) => {
        for (const transaction of Object.values(state.transactionsById)) {
          if (getTransactionCategoryId(transaction) !== payload) continue;
          delete transaction.category;
          if (!transaction.categoryId || transaction.categoryId === payload) transaction.categoryId = UN_CATEGORIZED_ID;
        }
      })
      .addCase(addPendingOperationUpdateTransactionCategory, (state, { payload: { updatedTransactionId, correlationId } }) =>
        mark(state, [updatedTransactionId], { correlationId }),
      )
      .addCase(fetchSubscriptionsSuccess, (state, { payload }) => {
        for (const { transactions = [] } of payload.payload.subscriptions) storeTransactions(state, transactions);
      });
  },
});
