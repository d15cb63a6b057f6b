import { type Action, isAnyOf, type UnknownAction } from '@reduxjs/toolkit';
import type { Matcher, Worker } from '@vantor/core/effects';
import { waitForService } from '@vantor/core/reads';
import { compact } from 'es-toolkit';
import { all, call, put, take } from 'redux-saga/effects';
import { renewQuietly } from '#effects/renewals.ts';
import { select } from '#effects/select.ts';
import { handleFetchTransactionsById } from '#effects/searches.ts';
import { untilUpToDate } from '#effects/takes.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import { getAreAccountsLimited } from '#state/budgets/selectors.ts';
import { getCustomCategories } from '#state/categories/selectors.ts';
import { selectSelectedCycleContextId } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { quietly } from '#state/quietly.ts';
import { getAllTags, getTagsContextId } from '#state/tags/selectors.ts';
import { getTransactionById, selectTransactionsByIds } from '#state/transactions/selectors.ts';
import type { DmmTransaction, TransactionPlacementId } from '#state/transactions/types.ts';

const { budgets, categories, global, payments, tags, transactions } = DMMActions;
const readTransactionsById = untilUpToDate(handleFetchTransactionsById);

/** Reads that fail are made again by themselves: this ends when the service has answered. */
function* read(request: UnknownAction, { match }: Matcher<Action>): Worker {
  yield put(quietly(request));
  yield take(match);
}

/** Ends once those of all accounts are known, also when the dashboard is limited to some or isn't any more meanwhile. */
function* readPayments(state: DmmRootState): Worker {
  yield put(quietly(payments.fetchUpcomingPaymentsRequest({ filterAccountIds: getAccountsFilteredSelected(state) })));
  const { fetchUpcomingPaymentsSuccess, fetchPaymentsOfAllAccountsSuccess } = payments;
  let answer: Action;
  do answer = (yield take(isAnyOf(fetchUpcomingPaymentsSuccess, fetchPaymentsOfAllAccountsSuccess))) as Action;
  while (fetchPaymentsOfAllAccountsSuccess.match(answer) !== (yield* select(getAreAccountsLimited)));
}

/** What can be changed beside single transactions. */
const TOPICS: Readonly<Record<string, (state: DmmRootState) => Worker>> = {
  budget: () => read(budgets.getBudgetRequest(), budgets.getBudgetSuccess),
  categories: () => read(categories.fetchPersonalizedCategoriesRequest(), categories.fetchPersonalizedCategoriesSuccess),
  dashboard: () => read(global.getDmmRequest({ showLoading: true }), global.getDmmSuccess),
  payments: readPayments,
  tags: (state) => read(tags.getTagsRequest({ contextId: getTagsContextId(state) }), tags.getTagsSuccess),
};

/** The transaction for which the host has opened the module has an operation of its own, which is asked once at a time. */
function* readForHost(transactionPlacementIds: TransactionPlacementId[]): Worker {
  const start = Date.now();
  const { fetchUserTransactionByIdRequest, fetchUserTransactionByIdSuccess, fetchUserTransactionByIdFailure } = transactions;
  for (;;) {
    yield put(fetchUserTransactionByIdRequest({ transactionPlacementIds }));
    const answer = (yield take(isAnyOf(fetchUserTransactionByIdSuccess, fetchUserTransactionByIdFailure))) as Action;
    if (fetchUserTransactionByIdSuccess.match(answer)) return;
    yield* waitForService(start);
  }
}

function* readTransactions(state: DmmRootState, ids: readonly string[]): Worker {
  const changed = selectTransactionsByIds(state, { ids }) ?? [];
  const transactionPlacementIds = changed.map(({ id, accountId }) => ({ transactionId: id, accountId }));
  if (changed.length === 0) return;
  if (state.appState.dmm.base.initialContext) yield* readForHost(transactionPlacementIds);
  else {
    const contextId = selectSelectedCycleContextId(state);
    // Others are read all the time: it has to be this answer.
    yield* readTransactionsById(transactions.fetchTransactionsByIdRequest({ contextId, transactionPlacementIds }));
  }
}

/** Reads what a change concerns, and ends once it is there. */
export function* readAgain(concerns: readonly string[]): Worker {
  const state = yield* select((whole) => whole);
  const topics = compact(concerns.map((concern) => TOPICS[concern]));
  yield all([call(readTransactions, state, concerns), ...topics.map((topic) => call(topic, state))]);
}

/** The service refuses other tags for a transaction that still has a deleted one. */
const selectIdsWithLostTags = (state: DmmRootState) => {
  const existing = getAllTags(state);
  const hasLostTags = ({ tagIds = [] }: DmmTransaction) => tagIds.some((id) => !(id in existing));
  return Object.values(getTransactionById(state)).flatMap((one) => (hasLostTags(one) ? [one.id] : []));
};

/** After a change that the service hasn't made: another session can have deleted what the customer chose. */
export function* readChoicesAgain(concerns: readonly string[]): Worker {
  if (concerns.includes('dashboard')) return;
  const known = yield* select(getCustomCategories);
  yield* readAgain(['categories', 'tags']);
  const { data } = yield* select(getCustomCategories);
  if (known.ids.some((id) => !data[id])) yield* renewQuietly(); // their money counts elsewhere now
  yield* readAgain(yield* select(selectIdsWithLostTags));
}
