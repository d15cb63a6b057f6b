import { createOperations } from '@vantor/core/answers';
import { Environment } from '@vantor/core/config';
import { unknown } from 'valibot';
import { OperationEnum } from '#enums/OperationEnum.ts';
import { WidgetType } from '#enums/WidgetType.ts';
import { dmmOperationKeys as keys } from './dmmOperationKeys.ts';
import * as mocks from './mockedAnswers.ts';
import * as replies from './replies/index.ts';

const operation = createOperations({
  endpoint: Environment.DMM_SERVER_BASE_URL,
  accept: Environment.DMM_APIM_ACCEPT_HEADER,
  subscriptionKey: Environment.APIM_SUBSCRIPTION_KEY,
});

const MOCKED_COMMAND = 'command';
/** The server carries it out later. */
const command = (name: string) => operation(name, replies.commandReply, { metadata: { success: true, correlationId: MOCKED_COMMAND } });
/** It is made when the answer comes. */
const change = (name: string) => operation(name, replies.changeReply, {});
/** Nobody reads the answer. */
const unread = unknown();

const found = { payload: { transactions: mocks.mockedTransactions } };
const lastPage = { aggregatesOutputDtos: [], isLastPage: true };

/** The server's own names, its slips included. */
export const dmmOperations = {
  // Dashboard, setup and flags
  [keys.GET_DMM]: operation('GetDmm', replies.dmmReply, {
    payload: {
      action: 'DASHBOARD',
      accounts: mocks.mockedAccounts,
      contextCycles: mocks.mockedCycles,
      cyclesAggregates: mocks.mockedCyclesAggregate,
      widgets: { userWidgets: [WidgetType.SchedulePayments, WidgetType.Subscriptions] },
    },
    sideEffectOperations: [{ operation: OperationEnum.GetUpcomingPayments }, { operation: OperationEnum.GetSubscriptions }],
  }),
  [keys.GET_PAYMENT_DAY]: operation('GetPaymentDay', unread),
  [keys.UPDATE_ON_BOARDING_FLAG]: change('SetOnBoardingFlagOperation'),
  [keys.SET_PRIVACY_MESSAGE_SHOWN_OPERATION]: change('SetPrivacyMessageShownOperation'),
  [keys.SET_WALKTHROUGH_STATUS_OPERATION]: change('SetWalkthroughStatusOperation'),
  [keys.CREATE_CONTEXT_NOTIFICATION_REQUEST]: change('CreateContextNotificationRequest'),
  [keys.SET_PAYDAY]: command('SetPayday'),
  [keys.CREATE_CONTEXT]: command('CreateContext'),
  [keys.REQUEST_PUSH_NOTIFICATION]: operation('RequestDmmActionNotification', unread),
  [keys.SET_ACCOUNTS]: command('SetAccounts'),
  [keys.GET_COMMAND_STAGE_STATUS]: operation('GetCommandStageStatus', replies.stageReply, {
    payload: { correlationIds: [{ correlationId: MOCKED_COMMAND, status: 'Done' }] },
  }),
  [keys.SET_TRANSACTION_DETAIL_FIRST_ENTRANCE]: change('SetTransactionDetailFirstEntrance'),
  [keys.SET_OFF_CYCLE_TRANSACTIONS_VIEWED]: change('SetOffCycleTransactionsViewed'),
  [keys.GET_FEEDBACK_CHIPS]: operation('GetFeedbackChips', replies.feedbackChipsReply, { payload: {} }),
  [keys.SEND_FEEDBACK]: operation('SendFeedback', unread),
  [keys.GET_FREQUENTLY_ASKED_QUESTIONS]: operation('GetFrequentlyAskedQuestions', replies.faqsReply, { payload: {} }),

  // Transactions
  [keys.SEARCH_TRANSACTIONS]: operation('SearchTransactions', replies.searchReply, found),
  [keys.GET_TRANSACTIONS_STATISTICS]: operation('GetTransactionsStatistics', replies.statisticsReply, { payload: {} }),
  [keys.GET_TRANSACTIONS]: operation('GetTransactions', replies.transactionsReply, found),
  [keys.GET_TRANSACTIONS_BY_ID]: operation('GetTransactionsById', replies.transactionsReply, found),
  [keys.GET_USER_TRANSACTIONS_BY_ID]: operation('GetUserTransactionsById', replies.transactionsReply, found),
  [keys.GET_CYCLE_TRANSACTIONS_BY_ID]: operation('GetCycleTransactionsById', replies.cycleTransactionsReply, {
    payload: { cycleTransactionsById: {} },
  }),
  [keys.UPDATE_TRANSACTION_CYCLE]: command('UpdateTransactionCycle'),
  [keys.UPDATE_TRANSACTIONS_CYCLE]: command('UpdateTransactionsCycle'),
  [keys.UPDATE_TRANSACTION_CATEGORY]: command('UpdateTransactionCategory'),
  [keys.EXCLUDE_TRANSACTION]: command('ExcludeTransactionFromAnalysis'),
  [keys.EXCLUDE_TRANSACTIONS]: command('ExcludeTransactionsFromAnalysis'),
  [keys.GET_UNCATEGORIZED_TRANSACTIONS_BY_CYCLE]: operation('GetUncategorizedTransactionsByCycle', replies.uncategorizedReply, {
    payload: { categorizationLevelResponse: [] },
  }),
  [keys.GET_USER_CATEGORIZATION_LEVEL]: operation('GetUserCategorizationLevel', unread),
  [keys.GET_TRANSACTION_INSIGHTS]: operation('GetTransactionDetailInsightsOperation', replies.insightsReply, {}),

  // Cycles and aggregates
  [keys.GET_PREVIOUS_CYCLE_AGGREGATE]: operation('GetPreviousCycleAggregate', unread),
  [keys.GET_CYCLE_AGGREGATES]: operation('GetCyclesAggregate', replies.cyclesAggregateReply, { payload: mocks.mockedCyclesAggregate }),
  [keys.GET_CONTEXT_CYCLES]: operation('GetContextCycles', replies.contextCyclesReply, { payload: mocks.mockedCycles }),
  [keys.GET_DAYS_AGGREGATE]: operation('GetDaysAggregate', unread),
  [keys.GET_DAYS_AGGREGATE_PAGINATED]: operation('GetDaysAggregatePaginated', unread),
  [keys.GET_DAYS_AGGREGATE_BY_CYCLE]: operation('GetDaysAggregateByCycle', replies.cycleDaysReply, mocks.mockedDays),
  [keys.GET_MULTIPLE_CYCLES_AGGREGATE]: operation('GetMultipleCyclesAggregate', replies.multipleCyclesReply, mocks.mockedMonths),
  [keys.GET_DAYS_AGGREGATE_BY_CATEGORY]: operation('GetDaysAggregateByCategory', unread),
  [keys.GET_DAYS_AGGREGATE_BY_CATEGORY_PAGINATED]: operation('GetDaysAggregateByCategoryPaginated', unread),
  [keys.GET_DAYS_AGGREGATE_BY_CYCLE_AND_CATEGORY]: operation(
    'GetDaysAggregateByCycleAndCategory',
    replies.categoryDaysReply,
    mocks.mockedDays,
  ),
  [keys.GET_MULTIPLE_CYCLES_AGGREGATE_BY_CATEGORY]: operation('GetMultipleCyclesAggregateByCategory', replies.categoryMultipleCyclesReply, {
    data: mocks.mockedMonths,
  }),
  [keys.GET_AGGREGATES_PAGINATED]: operation('GetAggregatesPaginated', replies.aggregatesReply, lastPage),
  [keys.GET_AGGREGATES_BY_CATEGORY_PAGINATED]: operation('GetAggregatesByCategoryPaginated', replies.aggregatesReply, lastPage),
  [keys.GET_INTERVAL_AGGREGATE_PAGINATED]: operation('GetIntervalAggregatePaginated', replies.intervalReply, {}),
  [keys.GET_INTERVAL_AGGREGATE_BY_CATEGORY_PAGINATED]: operation('GetIntervalAggregatePaginatedByCategory', replies.intervalReply, {}),
  [keys.GET_WIDGET_PERFORMANCE]: operation('GetWidgetPerformance', replies.performanceReply, {
    payload: { averageAmount: 0, cumulativeAverageAmount: 0, cumulativeSpentAmount: 0, differenceAmount: 0, points: [] },
  }),
  [keys.UPDATE_USER_WIDGETS]: operation('UpdateUserWidgets', unread),

  // Accounts
  [keys.GET_ACCOUNTS]: operation('GetAccounts', replies.accountsReply, { payload: mocks.mockedAccounts }),
  [keys.GET_OPEN_BANKING_ACCOUNT_STATUS]: operation('GetOpenBankingAccountStatus', replies.consentStatusReply, {
    payload: { openBankingAccountStatuses: [] },
  }),
  [keys.GET_OPEN_BANKING_BANKS]: operation('GetOpenBankingBanks', replies.banksReply, { payload: {} }),

  // Payments and subscriptions
  [keys.GET_PAYMENT_DAY_CYCLES_FORECAST]: operation('GetPaymentDayCyclesForecast', replies.forecastReply, {
    payload: { paydayCyclesForecastCollection: [] },
  }),
  [keys.GET_SUBSCRIPTIONS]: operation('GetSubscriptions', replies.subscriptionsReply, { payload: { subscriptions: [] } }),
  [keys.GET_UPCOMING_PAYMENTS]: operation('GetUpcommingPayments', replies.upcomingPaymentsReply, {
    payload: {
      upcomingAmount: 0,
      upcomingPayments: [],
      hasAtLeastOneUpcomingPaymentError: false,
      hasSeenForecastPaymentDetailDisclaimer: true,
    },
  }),
  [keys.EXCLUDE_UPCOMING_PAYMENT]: change('ExcludeUpcomingPayment'),
  [keys.SET_FORECAST_VISIBILITY]: change('SetForecastVisibility'),
  [keys.SET_FORECAST_PAYMENT_DETAIL_DISCLAIMER_FLAG]: change('SetForecastPaymentDetailDisclaimerFlag'),

  // Widgets
  [keys.GET_BAN_WIDGET]: operation('GetBanWidgetOperation', replies.banWidgetReply, {}),
  [keys.CLOSE_BAN_WIDGET]: operation('CloseBanWidgetOperation', unread),

  // Tags
  [keys.GET_TAGS]: operation('GetTags', replies.tagsReply, { hasUsedTags: false, tags: [] }),
  [keys.CREATE_TAGS]: command('CreateTags'),
  [keys.DELETE_TAGS]: command('DeleteTags'),
  [keys.UPDATE_TAGS]: command('UpdateTags'),
  [keys.SET_TAGS_TRANSACTION]: command('SetTagsTransactions'),
  [keys.ADD_TAGS_TO_TRANSACTIONS]: command('AddTagsToTransactions'),
  [keys.REMOVE_TAGS_FROM_TRANSACTIONS]: command('RemoveTagsFromTransactions'),
  [keys.SET_HAS_USED_TAGS_FLAG]: change('SetHasUsedTagsFlag'),

  // Custom categories
  [keys.GET_PERSONALIZED_CATEGORIES]: operation('GetPersonalizedCategories', replies.personalizedCategoriesReply, {}),
  [keys.GET_CANONICAL_CATEGORIES]: operation('GetCanonicalCategories', replies.canonicalCategoriesReply, {}),
  [keys.GET_PERSONALIZED_CATEGORIES_LIBRARY]: operation('GetPersonalizedCategoriesLibrary', replies.iconsReply, {}),
  [keys.CREATE_PERSONALIZED_CATEGORY]: command('CreatePersonalizedCategory'),
  [keys.GET_PERSONALIZED_CATEGORY_BY_NAME]: operation('GetPersonalizedCategoryByName', replies.categoryByNameReply, {}),
  [keys.UPDATE_PERSONALIZED_CATEGORY]: command('UpdatePersonalizedCategory'),
  [keys.DELETE_PERSONALIZED_CATEGORY]: command('DeletePersonalizedCategory'),
  [keys.SET_HAS_USED_PERSONALIZED_CATEGORIES]: change('SetHasUsedPersonalizedCategories'),

  // Budgets
  [keys.GET_BUDGET]: operation('GetBudget', replies.budgetReply, { payload: {} }),
  [keys.CREATE_BUDGET]: command('CreateBudget'),
  [keys.UPDATE_BUDGET]: command('UpdateBudget'),
  [keys.DELETE_BUDGET]: command('DeleteBudget'),
  [keys.SET_HAS_USED_BUDGET_FLAG]: change('SetHasUsedBudgetFlag'),
  [keys.SET_BUDGETS_WIDGET_ORDER]: change('SetBudgetsWidgetOrder'),
  [keys.SET_SHOW_BUDGET_MODRAWER]: change('SetShowBudgetModrawer'),
};
