import { isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { every, latest, type Matcher, runWorkers, type Worker } from '@vantor/core/effects';
import { fork } from 'redux-saga/effects';
import { carryOutRequest, handleCarryOutRequest } from '#commands/carryOut.ts';
import { handleCommandsStageStatusSideEffects } from '#commands/handleCommandsStageStatusSideEffects.ts';
import { DMMActions } from '#state/actions.ts';
import { handleFetchUserTransactionById, handleSetupAssignCategory, handleSetupAssignTags } from './assignFlows.ts';
import * as dashboard from './dashboard.ts';
import * as reads from './reads.ts';
import { watchTime } from './renewals.ts';
import * as searches from './searches.ts';
import { isFiltered, isReloaded, readEach, readLatest } from './takes.ts';
import * as writes from './writes.ts';

const {
  accounts,
  base,
  budgets,
  categories,
  cycles,
  faqs,
  global,
  graphs,
  payments,
  pendingOperations,
  subscriptions,
  tags,
  transactions,
} = DMMActions;

const budgetFiguresRequest: Matcher<PayloadAction<unknown>> = {
  match: isAnyOf(budgets.getBudgetRequest, cycles.getCyclesAggregateRequest, payments.fetchUpcomingPaymentsRequest),
};

/** Answers every request that is made through the store. */
export function* DMMSagas(): Worker {
  yield* runWorkers([
    // The dashboard
    readLatest(global.getDmmRequest, dashboard.handleGetDmm, isFiltered),
    readLatest(accounts.getAccountsRequest, dashboard.handleGetAccounts),
    every(accounts.getAccountsSuccess, dashboard.handleGetAccountsSuccess),
    readLatest(accounts.getOpenBankingBanksRequest, dashboard.handleGetOpenBankingBanks),
    fork(watchTime),

    // Commands and the host's assign flows
    every(carryOutRequest, handleCarryOutRequest),
    latest(pendingOperations.addPendingOperation, handleCommandsStageStatusSideEffects),
    latest(global.addPendingOperationUpdateTransactionCategory, handleCommandsStageStatusSideEffects),
    readEach(transactions.fetchUserTransactionByIdRequest, handleFetchUserTransactionById),
    latest(categories.setupAssignCategoryRequest, handleSetupAssignCategory),
    latest(tags.setupAssignTagsRequest, handleSetupAssignTags),

    // Transactions and searches
    readEach(transactions.getSearchTransactionsRequest, searches.handleGetSearchTransactions),
    readEach(transactions.getSearchTransactionsNextPageRequest, searches.handleGetSearchTransactionsNextPage),
    readEach(transactions.getSearchTransactionsStatisticsRequest, searches.handleGetSearchTransactionsStatistics),
    readEach(transactions.updateSearchTransactionsResultsRequest, searches.handleUpdateSearchTransactionsResults),
    readEach(transactions.fetchTransactionsByIdRequest, searches.handleFetchTransactionsById),
    readEach(transactions.getCycleTransactionsByIdRequest, searches.handleGetCycleTransactionsById),

    // Reads
    readEach(graphs.getAggregatePaginatedRequest, reads.handleGetAggregatePaginated, isReloaded),
    readLatest(graphs.getIntervalAggregatesPaginatedRequest, reads.handleGetIntervalAggregatesPaginated, isFiltered),
    readLatest(graphs.getIntervalAggregatesByCategoryPaginatedRequest, reads.handleGetIntervalAggregatesByCategoryPaginated, isFiltered),
    every(graphs.getAggregatePaginatedSuccess, reads.readPickedDaysAgain),
    every(graphs.getDaysAggregateByCategoryPaginatedSuccess, reads.readPickedDaysOfCategoryAgain),
    readEach(graphs.getDaysAggregateByCycleRequest, reads.handleGetDaysAggregateByCycle),
    readEach(graphs.getDaysAggregateByCycleAndCategoryRequest, reads.handleGetDaysAggregateByCycleAndCategory, isReloaded),
    readEach(graphs.getDaysAggregateByCategoryPaginatedRequest, reads.handleGetDaysAggregateByCategoryPaginated, isReloaded),
    readLatest(graphs.getMultipleCyclesAggregateRequest, reads.handleGetMultipleCyclesAggregate, isReloaded),
    readEach(graphs.getMultipleCyclesAggregateByCategoryRequest, reads.handleGetMultipleCyclesAggregateByCategory, isReloaded),
    readEach(transactions.getUncategorizedTransactionsByCycleRequest, reads.handleGetUncategorizedTransactionsByCycle, isFiltered),
    readLatest(cycles.getCyclesAggregateRequest, reads.handleGetCyclesAggregate, isReloaded),
    readLatest(cycles.getContextCyclesRequest, reads.handleGetContextCycles, isReloaded),
    readLatest(base.fetchPerformanceRequest, reads.handleFetchPerformance, isFiltered),
    readLatest(subscriptions.fetchSubscriptionsRequest, reads.handleFetchSubscriptions, isFiltered),
    readLatest(payments.fetchUpcomingPaymentsRequest, reads.handleFetchUpcomingPayments, isFiltered),
    readLatest(payments.fetchPaymentDayCyclesForecastRequest, reads.handleFetchPaymentDayCyclesForecast),
    readLatest(budgets.getBudgetRequest, reads.handleGetBudget),
    readLatest(budgetFiguresRequest, reads.handleGetFiguresOfAllAccounts),
    readLatest(faqs.fetchFrequentlyAskedQuestionsRequest, reads.handleFetchFrequentlyAskedQuestions),
    readLatest(tags.getTagsRequest, reads.handleGetTags),
    readLatest(categories.fetchCanonicalCategoriesRequest, reads.handleFetchCanonicalCategories),
    readLatest(categories.fetchPersonalizedCategoriesRequest, reads.handleFetchPersonalizedCategories),
    readEach(categories.fetchPersonalizedCategoryByNameRequest, reads.handleFetchPersonalizedCategoryByName),

    // Writes; each item's own request is answered
    every(transactions.updateExcludeTransactionFromAnalysisRequest, writes.handleExcludeTransactionFromAnalysis),
    every(categories.deletePersonalizedCategoryRequest, writes.handleDeletePersonalizedCategory),
    every(payments.excludeUpcomingPaymentRequest, writes.handleExcludeUpcomingPayment),
    latest(payments.setForecastPaymentDetailDisclaimerFlagRequest, writes.handleSetForecastPaymentDetailDisclaimerFlag),
    latest(base.setForecastVisibilityRequest, writes.handleSetForecastVisibility),
    latest(base.updateOnBoardingFlagRequest, writes.handleUpdateOnBoardingFlag),
    latest(base.setPrivacyMessageShownOperationRequest, writes.handleSetPrivacyMessageShownOperation),
    latest(budgets.setShowBudgetModrawerRequest, writes.handleSetShowBudgetModrawer),
    latest(budgets.setHasUsedBudgetFlagRequest, writes.handleSetHasUsedBudgetFlag),
    latest(categories.setHasUsedPersonalizedCategoriesRequest, writes.handleSetHasUsedPersonalizedCategories),
    fork(writes.keepBudgetsWidgetOrder),
    fork(writes.keepUserWidgets),
  ]);
}
