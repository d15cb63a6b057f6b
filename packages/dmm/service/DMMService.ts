import { ApiClientBase } from '@vantor/core/api';
import { NativeBridgeSession } from '@vantor/core/bridges';
import { Environment } from '@vantor/core/config';
import { ErrorHub, ErrorTopic, toErrorRecord } from '@vantor/core/errors';
import { Logger } from '@vantor/core/logging';
import { v4 as generateGuid } from 'uuid';
import type { AccountFilterRequest } from '#state/accounts/types.ts';
import type { PerformanceRequest } from '#state/base/types.ts';
import type { BudgetsOrderPayload } from '#state/budgets/types.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type * as Graphs from '#state/graphs/types.ts';
import type { TagsRequest } from '#state/tags/types.ts';
import type * as Transactions from '#state/transactions/types.ts';
import type { UserWidgetsPayload } from '#state/widgets/types.ts';
import { dmmOperationKeys as keys } from './dmmOperationKeys.ts';
import { dmmOperations } from './dmmOperations.ts';
import { getMockedTransactions } from './getMockedTransactions.ts';
import type { Reader } from './readers.ts';
import * as replies from './replies/index.ts';
import type * as Requests from './requests.ts';

type OperationKey = keyof typeof dmmOperations;

interface CallOptions {
  /** A failure ends the flow; any other is only logged. */
  isFatal?: boolean;
  /** The answer's envelope is read, not its data alone. */
  isWhole?: boolean;
  /** The field in which the operation looks for the session. */
  sessionField?: 'zvlMetadata' | 'metadata';
}

/** What the service knows of each call beside its payload. */
export type RequestMetaData = { correlationId: string; languageCode?: string; authenticationValue?: string };

const FATAL: CallOptions = { isFatal: true };
/** The operations on budgets look for the session in a field of their own. */
const BUDGET: CallOptions = { sessionField: 'metadata' };
const unread: Reader<unknown> = (value) => value;

/** The one door to the finance manager's back end. Every method rejects with the failure, once that is reported. */
class DMMServiceClient extends ApiClientBase<DmmRootState> {
  generateMetadata = async (): Promise<RequestMetaData> => {
    const token = await this.#getFreshToken();
    return {
      correlationId: generateGuid(),
      languageCode: this.getZvlMetaDataV2().languageCode,
      authenticationValue: token || this._store?.getState().appState.user.userInfo.tokenOAuth,
    };
  };

  // Dashboard, commands and setup
  getDMM = (args: { isRefreshing: boolean; filterAccountIds?: string[] }) =>
    this.#call(
      keys.GET_DMM,
      replies.dmmReply,
      { isCustomerInPrivacyMode: this._store?.getState().appState.user.privacyMode, ...args },
      FATAL,
    );
  getCommandStageStatus = (args: Requests.StageRequest) => this.#call(keys.GET_COMMAND_STAGE_STATUS, replies.stageReply, args, FATAL);
  getPaymentDay = (args: { accountList: string[] }) => this.#call(keys.GET_PAYMENT_DAY, unread, args);
  createContext = (args: Requests.CreateContextRequest) => this.#command(keys.CREATE_CONTEXT, args);
  createContextNotificationRequest = (args: { createContextCorrelationId: string }) =>
    this.#change(keys.CREATE_CONTEXT_NOTIFICATION_REQUEST, args, FATAL);
  setAccounts = (args: Requests.SetAccountsRequest) => this.#command(keys.SET_ACCOUNTS, args);
  setPayday = (args: Requests.SetPaydayRequest) => this.#command(keys.SET_PAYDAY, args);
  /** The service needs no value to put the flag out, here and in the next. */
  updateOnBoardingFlag = (_isToOnBoard?: boolean) => this.#change(keys.UPDATE_ON_BOARDING_FLAG, {}, FATAL);
  SetPrivacyMessageShownOperation = (_isToShow?: boolean) => this.#change(keys.SET_PRIVACY_MESSAGE_SHOWN_OPERATION, {}, FATAL);
  setWalkthroughStatusOperation = () => this.#change(keys.SET_WALKTHROUGH_STATUS_OPERATION, {}, FATAL);

  // Accounts
  getAccounts = () => this.#call(keys.GET_ACCOUNTS, replies.accountsReply);
  getOpenBankingAccountStatus = (args: { consentAccountIds: { accountId: string; consentId?: string }[] }) =>
    this.#call(keys.GET_OPEN_BANKING_ACCOUNT_STATUS, replies.consentStatusReply, args);
  getOpenBankingBanks = () => this.#call(keys.GET_OPEN_BANKING_BANKS, replies.banksReply, {}, FATAL);

  // Transactions
  searchTransactions = (args: Requests.SearchRequest) => this.#call(keys.SEARCH_TRANSACTIONS, replies.searchReply, args);
  getTransactionsStatistics = (args: Requests.StatisticsRequest) =>
    this.#call(keys.GET_TRANSACTIONS_STATISTICS, replies.statisticsReply, args);
  getTransactions = async (args: { accountIds?: string[] }) =>
    Environment.RN_DEBUG && Environment.USE_API_MOCKS
      ? getMockedTransactions(args)
      : this.#call(keys.GET_TRANSACTIONS, replies.transactionsReply, args);
  getTransactionsById = (args: Transactions.TransactionsByIdRequest) =>
    this.#call(keys.GET_TRANSACTIONS_BY_ID, replies.transactionsReply, args, FATAL);
  getUserTransactionsById = (args: { transactionPlacementIds: Transactions.TransactionPlacementId[] }) =>
    this.#call(keys.GET_USER_TRANSACTIONS_BY_ID, replies.transactionsReply, args, FATAL);
  getCycleTransactionsById = (args: Transactions.CycleTransactionsByIdRequest) =>
    this.#call(keys.GET_CYCLE_TRANSACTIONS_BY_ID, replies.cycleTransactionsReply, args, FATAL);
  getUncategorizedTransactionsByCycle = (args: Transactions.UncategorizedCountRequest) =>
    this.#call(keys.GET_UNCATEGORIZED_TRANSACTIONS_BY_CYCLE, replies.uncategorizedReply, args);
  getTransactionInsights = (args: Requests.InsightsRequest) => this.#call(keys.GET_TRANSACTION_INSIGHTS, replies.insightsReply, args);
  updateTransactionCategory = (args: Requests.UpdateCategoryRequest) => this.#command(keys.UPDATE_TRANSACTION_CATEGORY, args);
  updateTransactionCycle = (args: Requests.UpdateCycleRequest) => this.#command(keys.UPDATE_TRANSACTION_CYCLE, args);
  updateTransactionsCycle = (args: Requests.UpdateCyclesRequest) => this.#command(keys.UPDATE_TRANSACTIONS_CYCLE, args);
  excludeTransactionFromAnalysis = (args: Transactions.ExcludeTransactionRequest) => this.#command(keys.EXCLUDE_TRANSACTION, args);
  excludeTransactionsFromAnalysis = (args: Requests.ExcludeManyRequest) => this.#command(keys.EXCLUDE_TRANSACTIONS, args);
  setOffCycleTransactionsViewed = () => this.#change(keys.SET_OFF_CYCLE_TRANSACTIONS_VIEWED, {}, FATAL);
  setTransactionDetailsFirstEntrance = () => this.#change(keys.SET_TRANSACTION_DETAIL_FIRST_ENTRANCE, {}, FATAL);

  // Cycles and charts
  getContextCycles = (args: AccountFilterRequest) => this.#call(keys.GET_CONTEXT_CYCLES, replies.contextCyclesReply, args, FATAL);
  getCyclesAggregate = (args: AccountFilterRequest) => this.#call(keys.GET_CYCLE_AGGREGATES, replies.cyclesAggregateReply, args, FATAL);
  getAggregatesPaginated = (args: Graphs.AggregatesRequest) => this.#call(keys.GET_AGGREGATES_PAGINATED, replies.aggregatesReply, args);
  getAggregatesByCategoryPaginated = (args: Graphs.CategoryAggregatesRequest) =>
    this.#call(keys.GET_AGGREGATES_BY_CATEGORY_PAGINATED, replies.aggregatesReply, args);
  getIntervalAggregatesPaginated = (args: Graphs.IntervalRequest) =>
    this.#call(keys.GET_INTERVAL_AGGREGATE_PAGINATED, replies.intervalReply, args);
  getIntervalAggregatesByCategoryPaginated = (args: Graphs.CategoryIntervalRequest) =>
    this.#call(keys.GET_INTERVAL_AGGREGATE_BY_CATEGORY_PAGINATED, replies.intervalReply, args);
  GetDaysAggregateByCycle = (args: Graphs.CycleRequest) => this.#call(keys.GET_DAYS_AGGREGATE_BY_CYCLE, replies.cycleDaysReply, args);
  GetDaysAggregateByCycleAndCategory = (args: Graphs.CycleAndCategoryRequest) =>
    this.#call(keys.GET_DAYS_AGGREGATE_BY_CYCLE_AND_CATEGORY, replies.categoryDaysReply, args);
  getMultipleCyclesAggregate = (args: AccountFilterRequest) =>
    this.#call(keys.GET_MULTIPLE_CYCLES_AGGREGATE, replies.multipleCyclesReply, args);
  getMultipleCyclesAggregateByCategory = (args: Graphs.CategoryRequest) =>
    this.#call(keys.GET_MULTIPLE_CYCLES_AGGREGATE_BY_CATEGORY, replies.categoryMultipleCyclesReply, args, { isWhole: true });
  getDaysAggregate = () => this.#call(keys.GET_DAYS_AGGREGATE, unread);
  getDaysAggregatePaginated = (args: object) => this.#call(keys.GET_DAYS_AGGREGATE_PAGINATED, unread, args);
  getDaysAggregateByCategory = (args: object) => this.#call(keys.GET_DAYS_AGGREGATE_BY_CATEGORY, unread, args, { isWhole: true });
  getDaysAggregateByCategoryPaginated = (args: object) =>
    this.#call(keys.GET_DAYS_AGGREGATE_BY_CATEGORY_PAGINATED, unread, args, { isWhole: true });

  // Payments and subscriptions
  getPaymentDayCyclesForecast = (args: { authenticationValue?: string }) =>
    this.#call(keys.GET_PAYMENT_DAY_CYCLES_FORECAST, replies.forecastReply, args);
  getUpcomingPayments = (args: AccountFilterRequest) => this.#call(keys.GET_UPCOMING_PAYMENTS, replies.upcomingPaymentsReply, args);
  getSubscriptions = (args: AccountFilterRequest) => this.#call(keys.GET_SUBSCRIPTIONS, replies.subscriptionsReply, args);
  excludeUpcomingPayment = (args: { forecastIds: string[] }) => this.#change(keys.EXCLUDE_UPCOMING_PAYMENT, args);
  /** Switches the forecast on or off, whichever it isn't. */
  setForecastVisibility = (_args?: object | boolean) => this.#change(keys.SET_FORECAST_VISIBILITY, {}, FATAL);
  setForecastPaymentDetailDisclaimerFlag = (args: object) => this.#change(keys.SET_FORECAST_PAYMENT_DETAIL_DISCLAIMER_FLAG, args);

  // Tags
  getTags = (args: TagsRequest = {}) => this.#call(keys.GET_TAGS, replies.tagsReply, args);
  createTags = (args: Requests.CreateTagsRequest) => this.#command(keys.CREATE_TAGS, args);
  updateTags = (args: Requests.UpdateTagsRequest) => this.#command(keys.UPDATE_TAGS, args);
  deleteTags = (args: Requests.DeleteTagsRequest) => this.#command(keys.DELETE_TAGS, args);
  setTagsTransaction = (args: Requests.SetTagsRequest) => this.#command(keys.SET_TAGS_TRANSACTION, args);
  addTagsToTransactions = (args: Requests.AddTagsRequest) => this.#command(keys.ADD_TAGS_TO_TRANSACTIONS, args);
  removeTagsFromTransactions = (args: Requests.RemoveTagsRequest) => this.#command(keys.REMOVE_TAGS_FROM_TRANSACTIONS, args);
  setHasUsedTagsFlag = (args: object) => this.#change(keys.SET_HAS_USED_TAGS_FLAG, args);

  // Categories
  getCanonicalCategories = (args: object) => this.#call(keys.GET_CANONICAL_CATEGORIES, replies.canonicalCategoriesReply, args);
  getPersonalizedCategories = (args: object) => this.#call(keys.GET_PERSONALIZED_CATEGORIES, replies.personalizedCategoriesReply, args);
  getPersonalizedCategoriesLibrary = () => this.#call(keys.GET_PERSONALIZED_CATEGORIES_LIBRARY, replies.iconsReply);
  getPersonalizedCategoryByName = (args: { name: string }) =>
    this.#call(keys.GET_PERSONALIZED_CATEGORY_BY_NAME, replies.categoryByNameReply, args, { isWhole: true });
  createPersonalizedCategory = (args: { category: Requests.CategoryFields }) => this.#command(keys.CREATE_PERSONALIZED_CATEGORY, args);
  updatePersonalizedCategory = (args: { categoryToBeUpdated: Requests.CategoryFields & { id: string } }) =>
    this.#command(keys.UPDATE_PERSONALIZED_CATEGORY, args);
  deletePersonalizedCategory = (args: { id: string }) => this.#command(keys.DELETE_PERSONALIZED_CATEGORY, args);
  setHasUsedPersonalizedCategories = () => this.#change(keys.SET_HAS_USED_PERSONALIZED_CATEGORIES);

  // Budgets
  getBudget = () => this.#call(keys.GET_BUDGET, replies.budgetReply, {}, BUDGET);
  createBudget = (args: Requests.BudgetRequest) => this.#command(keys.CREATE_BUDGET, args, BUDGET);
  updateBudget = (args: Requests.BudgetRequest) => this.#command(keys.UPDATE_BUDGET, args, BUDGET);
  deleteBudget = (args: { isToApplyToAllCycles: boolean }) => this.#command(keys.DELETE_BUDGET, args, BUDGET);
  setBudgetsWidgetOrder = (args: BudgetsOrderPayload) => this.#change(keys.SET_BUDGETS_WIDGET_ORDER, args, BUDGET);
  setHasUsedBudgetFlag = () => this.#change(keys.SET_HAS_USED_BUDGET_FLAG, {}, BUDGET);
  setShowBudgetModrawer = () => this.#change(keys.SET_SHOW_BUDGET_MODRAWER);

  // Widgets, questions and feedback
  getWidgetPerformance = (args: PerformanceRequest) => this.#call(keys.GET_WIDGET_PERFORMANCE, replies.performanceReply, args);
  updateUserWidgets = (args: UserWidgetsPayload) => this.#call(keys.UPDATE_USER_WIDGETS, unread, args, FATAL);
  getBanWidget = () => this.#call(keys.GET_BAN_WIDGET, replies.banWidgetReply);
  closeBanWidget = (args: { banWidgetId: string }) => this.#call(keys.CLOSE_BAN_WIDGET, unread, args);
  getFrequentlyAskedQuestions = () => this.#call(keys.GET_FREQUENTLY_ASKED_QUESTIONS, replies.faqsReply);
  getFeedbackChips = (args: object) => this.#call(keys.GET_FEEDBACK_CHIPS, replies.feedbackChipsReply, args);
  sendFeedback = (args: Requests.FeedbackRequest) => this.#call(keys.SEND_FEEDBACK, unread, args);

  /** A change that the server carries out later. */
  #command(key: OperationKey, args: object, options?: CallOptions) {
    return this.#call(key, replies.commandReply, args, { ...options, isWhole: true });
  }

  /** A change that is made when the answer comes. */
  #change(key: OperationKey, args?: object, options?: CallOptions) {
    return this.#call(key, replies.changeReply, args, { ...options, isWhole: true });
  }

  async #call<Reply>(
    key: OperationKey,
    read: Reader<Reply>,
    args?: object,
    { isFatal = false, isWhole = false, sessionField = 'zvlMetadata' }: CallOptions = {},
  ): Promise<Reply> {
    const operationConfig = dmmOperations[key];
    const metaData = await this.generateMetadata();
    const payload = { cis: this.getCis(), [sessionField]: this.getZvlMetaData(), ...args };
    const answer = await this.requestWrapper({ operationConfig, metaData, payload, skipError: !isFatal, shouldReturnMetadata: isWhole });
    if (Environment.USE_API_MOCKS) return answer as Reply;
    try {
      return read(answer, operationConfig.url);
    } catch (error) {
      const details = { ...toErrorRecord(error), name: operationConfig.url };
      if (isFatal) ErrorHub.postError(ErrorTopic.FATAL, details);
      else Logger.logError('DMMService', 'Silent Error', details);
      throw error;
    }
  }

  async #getFreshToken() {
    try {
      return await NativeBridgeSession.refreshTokenOAuthAsync();
    } catch (error) {
      console.log('DigitalMoneyManagementService', 'Failed to get fresh token', toErrorRecord(error));
      return undefined;
    }
  }
}

export const DMMService = new DMMServiceClient();
