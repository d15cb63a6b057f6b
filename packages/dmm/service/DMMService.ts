import { type Operation, ServiceClient } from '@vantor/core/answers';
import { Environment } from '@vantor/core/config';
import { v4 as generateGuid } from 'uuid';
import type { GenericSchema } from 'valibot';
import type { AccountFilterRequest } from '#state/accounts/types.ts';
import type { PerformanceRequest } from '#state/base/types.ts';
import type { BudgetsOrderPayload } from '#state/budgets/types.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type * as Graphs from '#state/graphs/types.ts';
import type { TagsRequest } from '#state/tags/types.ts';
import type * as Transactions from '#state/transactions/types.ts';
import type { UserWidgetsPayload } from '#state/widgets/types.ts';
import { dmmOperationKeys as keys } from './dmmOperationKeys.ts';
import { dmmOperations as operations } from './dmmOperations.ts';
import { getMockedTransactions } from './getMockedTransactions.ts';
import type * as Requests from './requests.ts';

type Schema = GenericSchema<unknown, unknown>;

interface CallOptions {
  /** A part of the flow opens with it: until one such call is answered, its failure ends the flow. Any other is only logged. */
  isOpening?: boolean;
  /** The answer's envelope is read, not its data alone. */
  isWhole?: boolean;
  /** The field in which the operation looks for the session. */
  sessionField?: 'zvlMetadata' | 'metadata';
}

/** What the service knows of each call beside its payload. */
export type RequestMetaData = { correlationId: string; languageCode?: string; authenticationValue?: string };

const OPENING: CallOptions = { isOpening: true };
/** The operations on budgets look for the session in a field of their own. */
const BUDGET: CallOptions = { sessionField: 'metadata' };

/** The one door to the finance manager's back end. Every method rejects with the failure, once that is reported. */
class DMMServiceClient extends ServiceClient<DmmRootState> {
  override setStore(store: { getState: () => DmmRootState }): void {
    super.setStore(store);
    this.#isOpen = false;
  }

  generateMetadata = async (): Promise<RequestMetaData> => {
    const authenticationValue = await this.getAccessToken('DigitalMoneyManagementService');
    return { correlationId: generateGuid(), languageCode: this.getZvlMetaDataV2().languageCode, authenticationValue };
  };

  // Dashboard, commands and setup
  getDMM = (args: { isRefreshing: boolean; filterAccountIds?: string[] }) =>
    this.#call(operations[keys.GET_DMM], { isCustomerInPrivacyMode: this._store?.getState().appState.user.privacyMode, ...args }, OPENING);
  getCommandStageStatus = (args: Requests.StageRequest) => this.#call(operations[keys.GET_COMMAND_STAGE_STATUS], args);
  getPaymentDay = (args: { accountList: string[] }) => this.#call(operations[keys.GET_PAYMENT_DAY], args);
  createContext = (args: Requests.CreateContextRequest) => this.#change(operations[keys.CREATE_CONTEXT], args);
  createContextNotificationRequest = (args: { createContextCorrelationId: string }) =>
    this.#change(operations[keys.CREATE_CONTEXT_NOTIFICATION_REQUEST], args);
  setAccounts = (args: Requests.SetAccountsRequest) => this.#change(operations[keys.SET_ACCOUNTS], args);
  setPayday = (args: Requests.SetPaydayRequest) => this.#change(operations[keys.SET_PAYDAY], args);
  updateOnBoardingFlag = () => this.#change(operations[keys.UPDATE_ON_BOARDING_FLAG]);
  SetPrivacyMessageShownOperation = () => this.#change(operations[keys.SET_PRIVACY_MESSAGE_SHOWN_OPERATION]);
  setWalkthroughStatusOperation = () => this.#change(operations[keys.SET_WALKTHROUGH_STATUS_OPERATION]);

  // Accounts
  getAccounts = () => this.#call(operations[keys.GET_ACCOUNTS]);
  getOpenBankingAccountStatus = (args: { consentAccountIds: { accountId: string; consentId?: string }[] }) =>
    this.#call(operations[keys.GET_OPEN_BANKING_ACCOUNT_STATUS], args);
  getOpenBankingBanks = () => this.#call(operations[keys.GET_OPEN_BANKING_BANKS]);

  // Transactions
  searchTransactions = (args: Requests.SearchRequest) => this.#call(operations[keys.SEARCH_TRANSACTIONS], args);
  getTransactionsStatistics = (args: Requests.StatisticsRequest) => this.#call(operations[keys.GET_TRANSACTIONS_STATISTICS], args);
  getTransactions = async (args: { accountIds?: string[] }) =>
    Environment.RN_DEBUG && Environment.USE_API_MOCKS ? getMockedTransactions(args) : this.#call(operations[keys.GET_TRANSACTIONS], args);
  getTransactionsById = (args: Transactions.TransactionsByIdRequest) => this.#call(operations[keys.GET_TRANSACTIONS_BY_ID], args);
  getUserTransactionsById = (args: { transactionPlacementIds: Transactions.TransactionPlacementId[] }) =>
    this.#call(operations[keys.GET_USER_TRANSACTIONS_BY_ID], args, OPENING);
  getCycleTransactionsById = (args: Transactions.CycleTransactionsByIdRequest) =>
    this.#call(operations[keys.GET_CYCLE_TRANSACTIONS_BY_ID], args);
  getUncategorizedTransactionsByCycle = (args: Transactions.UncategorizedCountRequest) =>
    this.#call(operations[keys.GET_UNCATEGORIZED_TRANSACTIONS_BY_CYCLE], args);
  getTransactionInsights = (args: Requests.InsightsRequest) => this.#call(operations[keys.GET_TRANSACTION_INSIGHTS], args);
  updateTransactionCategory = (args: Requests.UpdateCategoryRequest) => this.#change(operations[keys.UPDATE_TRANSACTION_CATEGORY], args);
  updateTransactionCycle = (args: Requests.UpdateCycleRequest) => this.#change(operations[keys.UPDATE_TRANSACTION_CYCLE], args);
  updateTransactionsCycle = (args: Requests.UpdateCyclesRequest) => this.#change(operations[keys.UPDATE_TRANSACTIONS_CYCLE], args);
  excludeTransactionFromAnalysis = (args: Transactions.ExcludeTransactionRequest) =>
    this.#change(operations[keys.EXCLUDE_TRANSACTION], args);
  excludeTransactionsFromAnalysis = (args: Requests.ExcludeManyRequest) => this.#change(operations[keys.EXCLUDE_TRANSACTIONS], args);
  setOffCycleTransactionsViewed = () => this.#change(operations[keys.SET_OFF_CYCLE_TRANSACTIONS_VIEWED]);
  setTransactionDetailsFirstEntrance = () => this.#change(operations[keys.SET_TRANSACTION_DETAIL_FIRST_ENTRANCE]);

  // Cycles and charts
  getContextCycles = (args: AccountFilterRequest) => this.#call(operations[keys.GET_CONTEXT_CYCLES], args);
  getCyclesAggregate = (args: AccountFilterRequest) => this.#call(operations[keys.GET_CYCLE_AGGREGATES], args);
  getAggregatesPaginated = (args: Graphs.AggregatesRequest) => this.#call(operations[keys.GET_AGGREGATES_PAGINATED], args);
  getAggregatesByCategoryPaginated = (args: Graphs.CategoryAggregatesRequest) =>
    this.#call(operations[keys.GET_AGGREGATES_BY_CATEGORY_PAGINATED], args);
  getIntervalAggregatesPaginated = (args: Graphs.IntervalRequest) => this.#call(operations[keys.GET_INTERVAL_AGGREGATE_PAGINATED], args);
  getIntervalAggregatesByCategoryPaginated = (args: Graphs.CategoryIntervalRequest) =>
    this.#call(operations[keys.GET_INTERVAL_AGGREGATE_BY_CATEGORY_PAGINATED], args);
  GetDaysAggregateByCycle = (args: Graphs.CycleRequest) => this.#call(operations[keys.GET_DAYS_AGGREGATE_BY_CYCLE], args);
  GetDaysAggregateByCycleAndCategory = (args: Graphs.CycleAndCategoryRequest) =>
    this.#call(operations[keys.GET_DAYS_AGGREGATE_BY_CYCLE_AND_CATEGORY], args);
  getMultipleCyclesAggregate = (args: AccountFilterRequest) => this.#call(operations[keys.GET_MULTIPLE_CYCLES_AGGREGATE], args);
  getMultipleCyclesAggregateByCategory = (args: Graphs.CategoryRequest) =>
    this.#call(operations[keys.GET_MULTIPLE_CYCLES_AGGREGATE_BY_CATEGORY], args, { isWhole: true });
  getDaysAggregate = () => this.#call(operations[keys.GET_DAYS_AGGREGATE]);
  getDaysAggregatePaginated = (args: object) => this.#call(operations[keys.GET_DAYS_AGGREGATE_PAGINATED], args);
  getDaysAggregateByCategory = (args: object) => this.#call(operations[keys.GET_DAYS_AGGREGATE_BY_CATEGORY], args, { isWhole: true });
  getDaysAggregateByCategoryPaginated = (args: object) =>
    this.#call(operations[keys.GET_DAYS_AGGREGATE_BY_CATEGORY_PAGINATED], args, { isWhole: true });

  // Payments and subscriptions
  getPaymentDayCyclesForecast = (args: { authenticationValue?: string }) =>
    this.#call(operations[keys.GET_PAYMENT_DAY_CYCLES_FORECAST], args);
  getUpcomingPayments = (args: AccountFilterRequest) => this.#call(operations[keys.GET_UPCOMING_PAYMENTS], args);
  getSubscriptions = (args: AccountFilterRequest) => this.#call(operations[keys.GET_SUBSCRIPTIONS], args);
  excludeUpcomingPayment = (args: { forecastIds: string[] }) => this.#change(operations[keys.EXCLUDE_UPCOMING_PAYMENT], args);
  /** Switches the forecast on or off, whichever it isn't. */
  setForecastVisibility = () => this.#change(operations[keys.SET_FORECAST_VISIBILITY]);
  setForecastPaymentDetailDisclaimerFlag = (args: object) =>
    this.#change(operations[keys.SET_FORECAST_PAYMENT_DETAIL_DISCLAIMER_FLAG], args);

  // Tags
  getTags = (args: TagsRequest = {}) => this.#call(operations[keys.GET_TAGS], args);
  createTags = (args: Requests.CreateTagsRequest) => this.#change(operations[keys.CREATE_TAGS], args);
  updateTags = (args: Requests.UpdateTagsRequest) => this.#change(operations[keys.UPDATE_TAGS], args);
  deleteTags = (args: Requests.DeleteTagsRequest) => this.#change(operations[keys.DELETE_TAGS], args);
  setTagsTransaction = (args: Requests.SetTagsRequest) => this.#change(operations[keys.SET_TAGS_TRANSACTION], args);
  addTagsToTransactions = (args: Requests.AddTagsRequest) => this.#change(operations[keys.ADD_TAGS_TO_TRANSACTIONS], args);
  removeTagsFromTransactions = (args: Requests.RemoveTagsRequest) => this.#change(operations[keys.REMOVE_TAGS_FROM_TRANSACTIONS], args);
  setHasUsedTagsFlag = (args: object) => this.#change(operations[keys.SET_HAS_USED_TAGS_FLAG], args);

  // Categories
  getCanonicalCategories = (args: object) => this.#call(operations[keys.GET_CANONICAL_CATEGORIES], args);
  getPersonalizedCategories = (args: object) => this.#call(operations[keys.GET_PERSONALIZED_CATEGORIES], args);
  getPersonalizedCategoriesLibrary = () => this.#call(operations[keys.GET_PERSONALIZED_CATEGORIES_LIBRARY]);
  getPersonalizedCategoryByName = (args: { name: string }) =>
    this.#call(operations[keys.GET_PERSONALIZED_CATEGORY_BY_NAME], args, { isWhole: true });
  createPersonalizedCategory = (args: { category: Requests.CategoryFields }) =>
    this.#change(operations[keys.CREATE_PERSONALIZED_CATEGORY], args);
  updatePersonalizedCategory = (args: { categoryToBeUpdated: Requests.CategoryFields & { id: string } }) =>
    this.#change(operations[keys.UPDATE_PERSONALIZED_CATEGORY], args);
  deletePersonalizedCategory = (args: { id: string }) => this.#change(operations[keys.DELETE_PERSONALIZED_CATEGORY], args);
  setHasUsedPersonalizedCategories = () => this.#change(operations[keys.SET_HAS_USED_PERSONALIZED_CATEGORIES]);

  // Budgets
  getBudget = () => this.#call(operations[keys.GET_BUDGET], {}, BUDGET);
  createBudget = (args: Requests.BudgetRequest) => this.#change(operations[keys.CREATE_BUDGET], args, BUDGET);
  updateBudget = (args: Requests.BudgetRequest) => this.#change(operations[keys.UPDATE_BUDGET], args, BUDGET);
  deleteBudget = (args: { isToApplyToAllCycles: boolean }) => this.#change(operations[keys.DELETE_BUDGET], args, BUDGET);
  setBudgetsWidgetOrder = (args: BudgetsOrderPayload) => this.#change(operations[keys.SET_BUDGETS_WIDGET_ORDER], args, BUDGET);
  setHasUsedBudgetFlag = () => this.#change(operations[keys.SET_HAS_USED_BUDGET_FLAG], {}, BUDGET);
  setShowBudgetModrawer = () => this.#change(operations[keys.SET_SHOW_BUDGET_MODRAWER]);

  // Widgets, questions and feedback
  getWidgetPerformance = (args: PerformanceRequest) => this.#call(operations[keys.GET_WIDGET_PERFORMANCE], args);
  updateUserWidgets = (args: UserWidgetsPayload) => this.#call(operations[keys.UPDATE_USER_WIDGETS], args);
  getBanWidget = () => this.#call(operations[keys.GET_BAN_WIDGET]);
  closeBanWidget = (args: { banWidgetId: string }) => this.#call(operations[keys.CLOSE_BAN_WIDGET], args);
  getFrequentlyAskedQuestions = () => this.#call(operations[keys.GET_FREQUENTLY_ASKED_QUESTIONS]);
  getFeedbackChips = (args: object) => this.#call(operations[keys.GET_FEEDBACK_CHIPS], args);
  sendFeedback = (args: Requests.FeedbackRequest) => this.#call(operations[keys.SEND_FEEDBACK], args);

  /** The answer's envelope tells whether the server took the change. */
  #change<Reply extends Schema>(operation: Operation<Reply>, args?: object, options?: CallOptions) {
    return this.#call(operation, args, { ...options, isWhole: true });
  }

  #isOpen = false;
  async #call<Reply extends Schema>(
    operation: Operation<Reply>,
    args?: object,
    { isOpening = false, isWhole = false, sessionField = 'zvlMetadata' }: CallOptions = {},
  ) {
    const metaData = await this.generateMetadata();
    const payload = { cis: this.getCis(), [sessionField]: this.getZvlMetaData(), ...args };
    const skipError = this.#isOpen || !isOpening;
    const reply = await this.call({ operation, metaData, payload, skipError, shouldReturnMetadata: isWhole });
    this.#isOpen ||= isOpening;
    return reply;
  }
}

export const DMMService = new DMMServiceClient();
