import { isAnyOf } from '@reduxjs/toolkit';
import { every, latest, runWorkers, type Worker } from '@vantor/core/effects';
import { fork } from 'redux-saga/effects';
import { carryOutRequest, handleCarryOutRequest, openCommands } from '#commands/carryOut.ts';
import { handleCommandsStageStatusSideEffects } from '#commands/handleCommandsStageStatusSideEffects.ts';
import { DMMActions } from '#state/actions.ts';
import { handleFetchUserTransactionById, handleSetupAssignCategory, handleSetupAssignTags } from './assignFlows.ts';
import * as dashboard from './dashboard.ts';
import { watchDays } from './newDay.ts';
import * as reads from './reads.ts';
import * as searches from './searches.ts';
import { takeLatestIfSame, untilFiltered, untilReload, untilUpToDate } from './takes.ts';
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

const changesBudgetFigures = isAnyOf(budgets.getBudgetRequest, cycles.getCyclesAggregateRequest, payments.fetchUpcomingPaymentsRequest);

/** Answers every request that is made through the store. */
export function* DMMSagas(): Worker {
  yield* openCommands();
  yield* runWorkers([
    // The dashboard
    latest(global.getDmmRequest, untilUpToDate(dashboard.handleGetDmm)),
    latest(accounts.getAccountsRequest, dashboard.handleGetAccounts),
    every(accounts.getAccountsSuccess, dashboard.handleGetAccountsSuccess),
    latest(accounts.getOpenBankingBanksRequest, dashboard.handleGetOpenBankingBanks),
    fork(watchDays),

    // Commands and the host's assign flows
    every(carryOutRequest, handleCarryOutRequest),
    latest(pendingOperations.addPendingOperation, handleCommandsStageStatusSideEffects),
    latest(global.addPendingOperationUpdateTransactionCategory, handleCommandsStageStatusSideEffects),
    every(transactions.fetchUserTransactionByIdRequest, handleFetchUserTransactionById),
    latest(categories.setupAssignCategoryRequest, handleSetupAssignCategory),
    latest(tags.setupAssignTagsRequest, handleSetupAssignTags),

    // Transactions and searches
    takeLatestIfSame(transactions.getSearchTransactionsRequest, untilUpToDate(searches.handleGetSearchTransactions)),
    every(transactions.getSearchTransactionsNextPageRequest, untilUpToDate(searches.handleGetSearchTransactionsNextPage)),
    every(transactions.getSearchTransactionsStatisticsRequest, searches.handleGetSearchTransactionsStatistics),
    every(transactions.updateSearchTransactionsResultsRequest, searches.handleUpdateSearchTransactionsResults),
    every(transactions.fetchTransactionsByIdRequest, untilUpToDate(searches.handleFetchTransactionsById)),
    every(transactions.getCycleTransactionsByIdRequest, searches.handleGetCycleTransactionsById),

    // Reads
    latest(graphs.getAggregatePaginatedRequest, untilReload(reads.handleGetAggregatePaginated)),
    latest(graphs.getIntervalAggregatesPaginatedRequest, untilFiltered(reads.handleGetIntervalAggregatesPaginated)),
    latest(graphs.getIntervalAggregatesByCategoryPaginatedRequest, untilFiltered(reads.handleGetIntervalAggregatesByCategoryPaginated)),
    every(graphs.getAggregatePaginatedSuccess, reads.readPickedDaysAgain),
    every(graphs.getDaysAggregateByCategoryPaginatedSuccess, reads.readPickedDaysOfCategoryAgain),
    every(graphs.getDaysAggregateByCycleRequest, reads.handleGetDaysAggregateByCycle),
    every(graphs.getDaysAggregateByCycleAndCategoryRequest, reads.handleGetDaysAggregateByCycleAndCategory),
    every(graphs.getDaysAggregateByCategoryPaginatedRequest, untilReload(untilUpToDate(reads.handleGetDaysAggregateByCategoryPaginated))),
    latest(graphs.getMultipleCyclesAggregateRequest, untilReload(reads.handleGetMultipleCyclesAggregate)),
    every(graphs.getMultipleCyclesAggregateByCategoryRequest, untilReload(untilUpToDate(reads.handleGetMultipleCyclesAggregateByCategory))),
    latest(transactions.getUncategorizedTransactionsByCycleRequest, untilFiltered(reads.handleGetUncategorizedTransactionsByCycle)),
    latest(cycles.getCyclesAggregateRequest, untilReload(reads.handleGetCyclesAggregate)),
    latest(cycles.getContextCyclesRequest, reads.handleGetContextCycles),
    latest(base.fetchPerformanceRequest, untilFiltered(reads.handleFetchPerformance)),
    latest(subscriptions.fetchSubscriptionsRequest, untilFiltered(untilUpToDate(reads.handleFetchSubscriptions))),
    latest(payments.fetchUpcomingPaymentsRequest, untilFiltered(reads.handleFetchUpcomingPayments)),
    latest(payments.fetchPaymentDayCyclesForecastRequest, reads.handleFetchPaymentDayCyclesForecast),
    latest(budgets.getBudgetRequest, reads.handleGetBudget),
    latest({ match: changesBudgetFigures }, reads.handleGetFiguresOfAllAccounts),
    latest(faqs.fetchFrequentlyAskedQuestionsRequest, reads.handleFetchFrequentlyAskedQuestions),
    latest(tags.getTagsRequest, reads.handleGetTags),
    latest(categories.fetchCanonicalCategoriesRequest, reads.handleFetchCanonicalCategories),
    latest(categories.fetchPersonalizedCategoriesRequest, reads.handleFetchPersonalizedCategories),
    every(categories.fetchPersonalizedCategoryByNameRequest, reads.handleFetchPersonalizedCategoryByName),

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
