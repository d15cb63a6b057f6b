import { omit } from 'es-toolkit';
import { fields, type Operations, ServiceError } from '../../operation.ts';
import { entriesOf } from '../analyse.ts';
import { accept, sideEffectsOf, stageOf } from '../commands.ts';
import type { DmmDashboardReply, DmmTransaction, GetDmmResponse, WidgetType } from '../contracts.ts';
import { currentCycle, type Customer, cyclesOf, SALARY_DAY } from '../Customer.ts';
import { chooseForAll, CONTEXT_ID, cycleId, endOf, usualPayday } from '../cycles.ts';
import { filteredSideEffect, sideEffect } from '../sideEffects.ts';
import { toTransaction } from '../toTransaction.ts';
import { changes, flag, number, optional, reads, readsPayload, records, starts, text, texts, type Visit } from '../visit.ts';
import { accountsReply, readAccountIds } from './accounts.ts';
import { categoriesReply } from './categories.ts';
import { contextCycles, cyclesAggregate } from './cycles.ts';
import { readPayday } from './payments.ts';
import { MOST_TAGS } from './tags.ts';

const POLLING_INTERVAL = 1000;

const flagsReply = ({ flags }: Customer) => ({
  isOicActive: true,
  isCustomerToOnBoard: flags.isToOnBoard,
  isDmmFirstUsageAfterSetup: flags.isFirstUse,
  isToShowWalkThrough: flags.isToShowWalkThrough,
  isToShowPrivacyModeMessage: flags.isToShowPrivacyMessage,
  showBudgetModrawer: flags.isToPromoteBudgets,
  isTransactionDetailFirstEntrance: flags.isTransactionDetailNew,
  rateDmm: flags.isRated,
  isOffReCategorizationOfAllTransactions: flags.isOffReCategorization,
  isForecastActive: flags.isForecastActive,
  hasUsedBudgets: flags.hasUsedBudgets,
});

/** Days at the end of a cycle whose transactions may belong to the next one. */
const DAYS_OFF = 2;

/** They come without a cycle, so that the customer is asked where they belong. */
const offCycleTransactions = (visit: Visit): DmmTransaction[] => {
  const { customer } = visit;
  const previous = currentCycle(customer) - 1;
  if (!customer.flags.hasOffCycleTransactions) return [];
  return entriesOf(customer)
    .filter(({ cycle, day, excluded }) => cycle === previous && day > endOf(customer.paydays, previous) - DAYS_OFF && !excluded)
    .map((entry) => omit(toTransaction(visit, entry), ['cycleId']));
};

const dashboard = (visit: Visit): DmmDashboardReply => ({
  action: 'DASHBOARD',
  accounts: accountsReply(visit.customer),
  ...flagsReply(visit.customer),
  contextCycles: contextCycles(visit.customer),
  cyclesAggregates: cyclesAggregate(visit),
  categoryDefinitions: categoriesReply(visit),
  isOffPersonalizedCategories: visit.customer.flags.isOffPersonalizedCategories,
  maximumNumberOfTags: MOST_TAGS,
  offCycleTransactions: offCycleTransactions(visit),
  widgets: visit.customer.widgets,
});

/** The rest of the dashboard's data, which the module reads on its own. */
const readNext = (customer: Customer) => [
  filteredSideEffect('GetAggregatesPaginated', { numberOfCyclesRequested: 2 }),
  filteredSideEffect('GetMultipleCyclesAggregate'),
  filteredSideEffect('GetUncategorizedTransactionsByCycle', { cycleIds: cyclesOf(customer).map(cycleId) }),
  filteredSideEffect('GetUpcommingPayments'),
  filteredSideEffect('GetSubscriptions'),
  filteredSideEffect('GetWidgetPerformance', { cycleId: cycleId(currentCycle(customer)) }),
  sideEffect('GetBudget'),
  sideEffect('GetTags', { contextId: CONTEXT_ID }),
  sideEffect('GetFrequentlyAskedQuestions'),
  sideEffect('GetPaymentDayCyclesForecast'),
];

/** The setup of a customer who started with it under way. */
const isPreparedAlready = ({ stage, commands }: Customer) => stage.startsWith('SETUP_ONGOING') && commands.size === 0;

const getDmm = (visit: Visit): GetDmmResponse => {
  const { customer } = visit;
  fields(visit.data, { isRefreshing: 'flag' });
  const isAtWork = customer.adjustments > 0;
  if (isAtWork) customer.adjustments -= 1;
  else if (isPreparedAlready(customer)) customer.stage = 'DASHBOARD';
  const action = isAtWork && customer.stage === 'DASHBOARD' ? 'ADJUSTMENTS_ONGOING' : customer.stage;
  if (action === 'DASHBOARD') return { payload: dashboard(visit), sideEffectOperations: readNext(customer) };
  const accounts = accountsReply(customer);
  return { payload: { action, accounts, ...flagsReply(customer), paymentDay: { paymentDay: SALARY_DAY } } };
};

const isWidget = (id: string): id is WidgetType => ['ban|1', '1', '2', '3', '4', '5', '6', '7', '8'].includes(id);
const readWidgets = ({ data }: Visit, name: string): WidgetType[] => {
  const ids = texts(data, name);
  if (ids.every(isWidget)) return ids;
  throw new ServiceError('UNKNOWN_WIDGET', 'There is no such widget');
};

const BANNER = {
  pt: 'Junte as contas de <b>outros bancos</b> e veja tudo num só sítio',
  en: 'Add your accounts at <b>other banks</b> and see everything in one place',
} as const;

const clears = (...names: (keyof Customer['flags'])[]) =>
  changes(({ customer }) => {
    for (const name of names) customer.flags[name] = false;
  });

export const dashboardOperations: Operations = {
  GetDmm: reads(getDmm),

  GetCommandStageStatus: reads(({ customer, data }) => {
    const ids = records(data, 'correlationIds').map((command) => text(command, 'correlationId'));
    const includeSideEffects = optional(data, 'includeSideEffects', flag);
    return {
      payload: { correlationIds: ids.map((id) => stageOf(customer, id)), pollingIntervalMilliseconds: POLLING_INTERVAL },
      sideEffectOperations: includeSideEffects ? ids.flatMap((id) => sideEffectsOf(customer, id)) : [],
    };
  }),

  // The setup
  GetPaymentDay: readsPayload(({ data }) => {
    readAccountIds(texts(data, 'accountList'));
    return { paymentDay: SALARY_DAY };
  }),
  CreateContext: starts((visit) => {
    const { customer } = visit;
    const { data } = fields(visit.data, { data: 'record' });
    const paydays = chooseForAll(usualPayday(readPayday(number(data, 'payday'))));
    const analysed = chooseForAll({ accountIds: readAccountIds(texts(data, 'selectedAccountNumbers')) });
    if (!visit.isToFail) customer.stage = 'SETUP_ONGOING';
    return accept(visit, () => {
      Object.assign(customer, { paydays, analysed, stage: 'DASHBOARD' });
      customer.flags.isFirstUse = true;
      return { sideEffectOperations: [sideEffect('GetDmm')] };
    });
  }),
  CreateContextNotificationRequest: changes(({ customer, data }) => {
    text(data, 'createContextCorrelationId');
    if (customer.stage === 'SETUP_ONGOING') customer.stage = 'SETUP_ONGOING_NOTIFICATION_PENDING';
  }),
  RequestDmmActionNotification: changes(() => {}),

  // What the customer has seen
  SetOnBoardingFlagOperation: clears('isToOnBoard'),
  SetPrivacyMessageShownOperation: clears('isToShowPrivacyMessage'),
  SetWalkthroughStatusOperation: clears('isToShowWalkThrough', 'isFirstUse'),
  SetTransactionDetailFirstEntrance: clears('isTransactionDetailNew'),
  SetOffCycleTransactionsViewed: clears('hasOffCycleTransactions'),

  // Widgets
  UpdateUserWidgets: changes((visit) => {
    const { widgets } = visit.customer;
    visit.customer.widgets = {
      // An invitation that was closed meanwhile stays closed.
      userWidgets: readWidgets(visit, 'selectedWidgetIds').filter((id) => id !== 'ban|1' || widgets.userWidgets.includes(id)),
      availableWidgets: readWidgets(visit, 'availableWidgetIds'),
    };
  }),
  GetBanWidgetOperation: reads(({ language }) => ({ widgetId: 'ban|1', title: BANNER[language], redirect: 'AddAccountsToContext' })),
  CloseBanWidgetOperation: changes(({ customer, data }) => {
    const closedId = text(data, 'banWidgetId');
    customer.widgets.userWidgets = customer.widgets.userWidgets.filter((id) => id !== closedId);
  }),
};
