import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { difference, pull, union } from 'es-toolkit';
import { RequestState } from '#constants/RequestState.ts';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { ExcludedFromAnalysisModels } from '#enums/ExcludedFromAnalysisModels.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import {
  addPendingOperationUpdateTransactionCategory,
  deletePersonalizedCategorySuccess,
  fetchSubscriptionsSuccess,
  fetchTransactionsByIdSuccess,
  getDmmSuccess,
} from '../globalActions.ts';
import { searchReducers } from '../searches/searchReducers.ts';
import { unchanged } from '../unchanged.ts';
import { storeTransactions } from './storeTransactions.ts';
import type {
  CycleTransactionFound,
  CycleTransactionsByIdRequest,
  DmmTransaction,
  ExcludeTransactionRequest,
  ExcludeTransactionsPayload,
  ExcludeTransactionsRequest,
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
    fetchTransactionsByIdFailure: (state, { payload }: PayloadAction<TransactionPlacementId[]>) =>
      mark(state, idsOf(payload), { isPendingCategorizationRequest: false, pendingCategoryId: undefined }),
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
      if (transaction) state.transactionsById[transactionId] = transaction;
    },
    getCycleTransactionsByIdFailure: unchanged(),
    updatePendingTransactionCategoryStart: (state, { payload }: PayloadAction<PendingCategoryStart>) =>
      mark(
        state,
        payload.transaction.map(({ id }) => id),
        { pendingCategoryId: payload.toCategoryId, isPendingCategorizationRequest: true, isCurrentCategorization: true },
      ),
    /** With the ids of the transactions, as the next. */
    clearLocalCategory: (state, { payload }: PayloadAction<string[]>) =>
      mark(state, payload, { isPendingCategorizationRequest: false, pendingCategoryId: undefined }),
    clearCurrentCategorization: (state, { payload }: PayloadAction<string[]>) =>
      mark(state, payload, { isCurrentCategorization: undefined }),
    setTransactionTagsLocal: (state, { payload }: PayloadAction<{ transactionId: string; tagIds: string[] }>) =>
      mark(state, [payload.transactionId], { tagIds: payload.tagIds }),

    /** With the id of the transaction, as the failure. */
    clearTransactionExcludeError: (state, { payload }: PayloadAction<string>) =>
      mark(state, [payload], { updatedExcludedRequestStatus: undefined }),
    updateExcludeTransactionFromAnalysisRequest: (state, { payload }: PayloadAction<ExcludeTransactionRequest>) =>
      mark(state, [payload.transactionId], { updatedExcludedRequestStatus: RequestState.LOADING }),
    updateExcludeTransactionFromAnalysisSuccess: (state, { payload }: PayloadAction<ExcludeTransactionSuccess>) =>
      mark(state, [payload.transactionId], excluded(payload.excludedFromAnalysis)),
    updateExcludeTransactionFromAnalysisFailure: (state, { payload }: PayloadAction<string>) =>
      mark(state, [payload], { updatedExcludedRequestStatus: RequestState.ERROR }),
    updateExcludeTransactionsFromAnalysisRequest: (state, { payload }: PayloadAction<ExcludeTransactionsRequest>) =>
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
      if (!payload) return;
      const stored = state.uncategorizedTransactionsByCycle.uncategorizedTransactionsByCycleData;
      state.uncategorizedTransactionsByCycle = {
        uncategorizedTransactionsByCycleData: stored.length
          ? stored.map((entry) => payload.find(({ cycleId }) => cycleId === entry.cycleId) ?? entry)
          : payload,
        requestState: RequestState.SUCCESS,
      };
    },
    getUncategorizedTransactionsByCycleFailure: ({ uncategorizedTransactionsByCycle }) => {
      uncategorizedTransactionsByCycle.requestState = RequestState.ERROR;
    },
    fetchUserTransactionByIdRequest: (state, _action: PayloadAction<UserTransactionRequest>) => {
      state.statusGetUserTransactionsById = RequestState.LOADING;
    },
    fetchUserTransactionByIdSuccess: (state, { payload: { transaction } }: PayloadAction<{ transaction?: DmmTransaction }>) => {
      if (!transaction) return;
      state.transactionsById[transaction.id] = {
        ...state.transactionsById[transaction.id],
        isPendingCategorizationRequest: false,
        pendingCategoryId: undefined,
        ...transaction,
      };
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
    toggleSelectAllTransactions: ({ selectedTransactions }, { payload }: PayloadAction<boolean>) => {
      selectedTransactions.areAllTransactionsSelected = payload;
    },
    clearAllSelectedTransactions: (state) => {
      state.selectedTransactions = { primarySelection: [], secondarySelection: [], areAllTransactionsSelected: false };
    },
    clearAllSecondarySelectedTransactions: ({ selectedTransactions }) => {
      selectedTransactions.secondarySelection = [];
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
        if (payload.action === GetDmmAction.DASHBOARD) storeTransactions(state, payload.offCycleTransactions ?? []);
      })
      .addCase(fetchTransactionsByIdSuccess, (state, { payload }) => storeTransactions(state, payload))
      .addCase(deletePersonalizedCategorySuccess, (state, { payload }) => {
        for (const transaction of Object.values(state.transactionsById)) {
          if (transaction.category?.categoryId === payload) delete transaction.category;
        }
      })
      .addCase(addPendingOperationUpdateTransactionCategory, (state, { payload }) =>
        mark(state, [payload.updatedTransactionId], { correlationId: payload.correlationId }),
      )
      .addCase(fetchSubscriptionsSuccess, (state, { payload }) => {
        for (const { transactions = [] } of payload.payload.subscriptions) storeTransactions(state, transactions);
      });
  },
});
