import { createAction } from '@reduxjs/toolkit';
import type { AccountFilterRequest } from './accounts/types.ts';
import type { CyclesAggregateReply } from './cycles/types.ts';
import type { GetDmmResponse } from './GetDmmResponse.ts';
import type { CategoryUpdateOperation, CommandStageStatus } from './pending-operations/types.ts';
import type { GetSubscriptionsResponse } from './subscriptions/types.ts';
import type { DmmTransaction } from './transactions/types.ts';

// Actions that several slices answer at once.
export const GET_DMM_SUCCESS = 'dmm/getDmmSuccess';
export const GET_DMM_REQUEST = 'dmm/getDmmRequest';
export const FETCH_TRANSACTIONS_BY_ID_SUCCESS = 'dmm/fetchTransactionsByIdSuccess';
export const GET_CYCLES_AGGREGATE_SUCCESS = 'dmm/getCyclesAggregateSuccess';
export const DELETE_PERSONALIZED_CATEGORY_SUCCESS = 'dmm/deletePersonalizedCategorySuccess';
export const ADD_PENDING_OPERATION_UPDATE_TRANSACTION_CATEGORY = 'dmm/addPendingOperationUpdateTransactionCategory';
export const FETCH_SUBSCRIPTIONS_SUCCESS = 'dmm/fetchSubscriptionsSuccess';
export const CLEAR_AFTER_FILTERING_ACCOUNTS = 'dmm/clearAfterFilteringAccounts';
export const RESET_SELECTION_GRAPH = 'dmm/resetSelectionGraph';
export const COMMAND_ENDED = 'dmm/commandEnded';

export const getDmmSuccess = createAction<GetDmmResponse, typeof GET_DMM_SUCCESS>(GET_DMM_SUCCESS);
/** Carries the day for which it asks. */
export const getDmmRequest = createAction(GET_DMM_REQUEST, (payload: AccountFilterRequest & { showLoading: boolean }) => ({
  payload,
  meta: { day: new Date().toDateString() },
}));
export const fetchTransactionsByIdSuccess = createAction<DmmTransaction[], typeof FETCH_TRANSACTIONS_BY_ID_SUCCESS>(
  FETCH_TRANSACTIONS_BY_ID_SUCCESS,
);
export const getCyclesAggregateSuccess = createAction<CyclesAggregateReply, typeof GET_CYCLES_AGGREGATE_SUCCESS>(
  GET_CYCLES_AGGREGATE_SUCCESS,
);
/** With the category's id. */
export const deletePersonalizedCategorySuccess = createAction<string, typeof DELETE_PERSONALIZED_CATEGORY_SUCCESS>(
  DELETE_PERSONALIZED_CATEGORY_SUCCESS,
);
/** `addPendingOperation` for a change of categories: a polling of its own follows it. */
export const addPendingOperationUpdateTransactionCategory = createAction<
  CategoryUpdateOperation,
  typeof ADD_PENDING_OPERATION_UPDATE_TRANSACTION_CATEGORY
>(ADD_PENDING_OPERATION_UPDATE_TRANSACTION_CATEGORY);
export const fetchSubscriptionsSuccess = createAction<GetSubscriptionsResponse, typeof FETCH_SUBSCRIPTIONS_SUCCESS>(
  FETCH_SUBSCRIPTIONS_SUCCESS,
);
export const clearAfterFilteringAccounts = createAction(CLEAR_AFTER_FILTERING_ACCOUNTS);
export const resetSelectionGraph = createAction(RESET_SELECTION_GRAPH);
/**
 * Ends a change, wherever it is kept. Without a status, a later change has taken its place, and nobody hears of it. `isFollowed` when later
 * changes of the same thing have begun: the host's flow ends with the last of them.
 */
export const commandEnded = createAction(COMMAND_ENDED, (payload: CommandStageStatus, isFollowed = false) => ({
  payload,
  meta: { isFollowed },
}));

export const globalActions = {
  getDmmSuccess,
  getDmmRequest,
  fetchTransactionsByIdSuccess,
  getCyclesAggregateSuccess,
  deletePersonalizedCategorySuccess,
  addPendingOperationUpdateTransactionCategory,
  fetchSubscriptionsSuccess,
  clearAfterFilteringAccounts,
  resetSelectionGraph,
  commandEnded,
};
