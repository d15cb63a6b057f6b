import type { OperationConfig } from '@vantor/core/api';
import { Environment } from '@vantor/core/config';
import { dmmOperationKeys as keys } from './dmmOperationKeys.ts';

const headers = {
  'Ocp-Apim-Subscription-Key': Environment.APIM_SUBSCRIPTION_KEY,
  Accept: Environment.DMM_APIM_ACCEPT_HEADER,
};

const operation = (name: string, mockedResponse?: object): OperationConfig => ({
  url: `/api/rpc/${name}`,
  endpoint: Environment.DMM_SERVER_BASE_URL,
  protocol: 'json/rpc',
  headers,
  mockedResponse,
});

/** The server's own names, its slips included. */
export const dmmOperations = {
  // Dashboard, setup and flags
  [keys.GET_DMM]: operation('GetDmm'),
  [keys.GET_PAYMENT_DAY]: operation('GetPaymentDay', {}),
  [keys.UPDATE_ON_BOARDING_FLAG]: operation('SetOnBoardingFlagOperation', {}),
  [keys.SET_PRIVACY_MESSAGE_SHOWN_OPERATION]: operation('SetPrivacyMessageShownOperation', {}),
  [keys.SET_WALKTHROUGH_STATUS_OPERATION]: operation('SetWalkthroughStatusOperation', {}),
  [keys.CREATE_CONTEXT_NOTIFICATION_REQUEST]: operation('CreateContextNotificationRequest', {}),
  [keys.SET_PAYDAY]: operation('SetPayday', {}),
  [keys.CREATE_CONTEXT]: operation('CreateContext', {}),
  [keys.REQUEST_PUSH_NOTIFICATION]: operation('RequestDmmActionNotification'),
  [keys.SET_ACCOUNTS]: operation('SetAccounts', {}),
  [keys.GET_COMMAND_STAGE_STATUS]: operation('GetCommandStageStatus', {}),
  [keys.SET_TRANSACTION_DETAIL_FIRST_ENTRANCE]: operation('SetTransactionDetailFirstEntrance', {}),
  [keys.SET_OFF_CYCLE_TRANSACTIONS_VIEWED]: operation('SetOffCycleTransactionsViewed', {}),
  [keys.GET_FEEDBACK_CHIPS]: operation('GetFeedbackChips'),
  [keys.SEND_FEEDBACK]: operation('SendFeedback', {}),
  [keys.GET_FREQUENTLY_ASKED_QUESTIONS]: operation('GetFrequentlyAskedQuestions'),

  // Transactions
  [keys.SEARCH_TRANSACTIONS]: operation('SearchTransactions'),
  [keys.GET_TRANSACTIONS_STATISTICS]: operation('GetTransactionsStatistics'),
  [keys.GET_TRANSACTIONS]: operation('GetTransactions'),
  [keys.GET_TRANSACTIONS_BY_ID]: operation('GetTransactionsById'),
  [keys.GET_USER_TRANSACTIONS_BY_ID]: operation('GetUserTransactionsById'),
  [keys.GET_CYCLE_TRANSACTIONS_BY_ID]: operation('GetCycleTransactionsById', {}),
  [keys.UPDATE_TRANSACTION_CYCLE]: operation('UpdateTransactionCycle', {}),
  [keys.UPDATE_TRANSACTIONS_CYCLE]: operation('UpdateTransactionsCycle', {}),
  [keys.UPDATE_TRANSACTION_CATEGORY]: operation('UpdateTransactionCategory'),
  [keys.EXCLUDE_TRANSACTION]: operation('ExcludeTransactionFromAnalysis', {}),
  [keys.EXCLUDE_TRANSACTIONS]: operation('ExcludeTransactionsFromAnalysis', {}),
  [keys.GET_UNCATEGORIZED_TRANSACTIONS_BY_CYCLE]: operation('GetUncategorizedTransactionsByCycle'),
  [keys.GET_USER_CATEGORIZATION_LEVEL]: operation('GetUserCategorizationLevel'),
  [keys.GET_TRANSACTION_INSIGHTS]: operation('GetTransactionDetailInsightsOperation'),

  // Cycles and aggregates
  [keys.GET_PREVIOUS_CYCLE_AGGREGATE]: operation('GetPreviousCycleAggregate'),
  [keys.GET_CYCLE_AGGREGATES]: operation('GetCyclesAggregate', {}),
  [keys.GET_CONTEXT_CYCLES]: operation('GetContextCycles', {}),
  [keys.GET_DAYS_AGGREGATE]: operation('GetDaysAggregate'),
  [keys.GET_DAYS_AGGREGATE_PAGINATED]: operation('GetDaysAggregatePaginated'),
  [keys.GET_DAYS_AGGREGATE_BY_CYCLE]: operation('GetDaysAggregateByCycle'),
  [keys.GET_MULTIPLE_CYCLES_AGGREGATE]: operation('GetMultipleCyclesAggregate'),
  [keys.GET_DAYS_AGGREGATE_BY_CATEGORY]: operation('GetDaysAggregateByCategory'),
  [keys.GET_DAYS_AGGREGATE_BY_CATEGORY_PAGINATED]: operation('GetDaysAggregateByCategoryPaginated'),
  [keys.GET_DAYS_AGGREGATE_BY_CYCLE_AND_CATEGORY]: operation('GetDaysAggregateByCycleAndCategory'),
  [keys.GET_MULTIPLE_CYCLES_AGGREGATE_BY_CATEGORY]: operation('GetMultipleCyclesAggregateByCategory'),
  [keys.GET_AGGREGATES_PAGINATED]: operation('GetAggregatesPaginated', {}),
  [keys.GET_AGGREGATES_BY_CATEGORY_PAGINATED]: operation('GetAggregatesByCategoryPaginated', {}),
  [keys.GET_INTERVAL_AGGREGATE_PAGINATED]: operation('GetIntervalAggregatePaginated', {}),
  [keys.GET_INTERVAL_AGGREGATE_BY_CATEGORY_PAGINATED]: operation('GetIntervalAggregatePaginatedByCategory', {}),
  [keys.GET_WIDGET_PERFORMANCE]: operation('GetWidgetPerformance'),
  [keys.UPDATE_USER_WIDGETS]: operation('UpdateUserWidgets', {}),

  // Accounts
  [keys.GET_ACCOUNTS]: operation('GetAccounts'),
  [keys.GET_OPEN_BANKING_ACCOUNT_STATUS]: operation('GetOpenBankingAccountStatus'),
  [keys.GET_OPEN_BANKING_BANKS]: operation('GetOpenBankingBanks'),

  // Payments and subscriptions
  [keys.GET_PAYMENT_DAY_CYCLES_FORECAST]: operation('GetPaymentDayCyclesForecast'),
  [keys.GET_SUBSCRIPTIONS]: operation('GetSubscriptions'),
  [keys.GET_UPCOMING_PAYMENTS]: operation('GetUpcommingPayments'),
  [keys.EXCLUDE_UPCOMING_PAYMENT]: operation('ExcludeUpcomingPayment', {}),
  [keys.SET_FORECAST_VISIBILITY]: operation('SetForecastVisibility', {}),
  [keys.SET_FORECAST_PAYMENT_DETAIL_DISCLAIMER_FLAG]: operation('SetForecastPaymentDetailDisclaimerFlag', {}),

  // Widgets
  [keys.GET_BAN_WIDGET]: operation('GetBanWidgetOperation'),
  [keys.CLOSE_BAN_WIDGET]: operation('CloseBanWidgetOperation', {}),

  // Tags
  [keys.GET_TAGS]: operation('GetTags', {}),
  [keys.CREATE_TAGS]: operation('CreateTags', {}),
  [keys.DELETE_TAGS]: operation('DeleteTags', {}),
  [keys.UPDATE_TAGS]: operation('UpdateTags', {}),
  [keys.SET_TAGS_TRANSACTION]: operation('SetTagsTransactions', {}),
  [keys.ADD_TAGS_TO_TRANSACTIONS]: operation('AddTagsToTransactions', {}),
  [keys.REMOVE_TAGS_FROM_TRANSACTIONS]: operation('RemoveTagsFromTransactions', {}),
  [keys.SET_HAS_USED_TAGS_FLAG]: operation('SetHasUsedTagsFlag', {}),

  // Custom categories
  [keys.GET_PERSONALIZED_CATEGORIES]: operation('GetPersonalizedCategories', {}),
  [keys.GET_CANONICAL_CATEGORIES]: operation('GetCanonicalCategories', {}),
  [keys.GET_PERSONALIZED_CATEGORIES_LIBRARY]: operation('GetPersonalizedCategoriesLibrary', {}),
  [keys.CREATE_PERSONALIZED_CATEGORY]: operation('CreatePersonalizedCategory', {}),
  [keys.GET_PERSONALIZED_CATEGORY_BY_NAME]: operation('GetPersonalizedCategoryByName', {}),
  [keys.UPDATE_PERSONALIZED_CATEGORY]: operation('UpdatePersonalizedCategory', {}),
  [keys.DELETE_PERSONALIZED_CATEGORY]: operation('DeletePersonalizedCategory', {}),
  [keys.SET_HAS_USED_PERSONALIZED_CATEGORIES]: operation('SetHasUsedPersonalizedCategories', {}),

  // Budgets
  [keys.GET_BUDGET]: operation('GetBudget'),
  [keys.CREATE_BUDGET]: operation('CreateBudget', {}),
  [keys.UPDATE_BUDGET]: operation('UpdateBudget', {}),
  [keys.DELETE_BUDGET]: operation('DeleteBudget', {}),
  [keys.SET_HAS_USED_BUDGET_FLAG]: operation('SetHasUsedBudgetFlag', {}),
  [keys.SET_BUDGETS_WIDGET_ORDER]: operation('SetBudgetsWidgetOrder', {}),
  [keys.SET_SHOW_BUDGET_MODRAWER]: operation('SetShowBudgetModrawer', {}),
};
