/*
 * Builds the finance manager's state for a sample customer by running the app's own reducer over
 * made-up service answers, so the record gets the shape that the reducer gives it. createAnswers
 * lists the actions, createSample folds them in order onto the starting state, and
 * getInitialStateMock picks the record by language. Account ids and CURRENT_CYCLE_ID tie accounts,
 * cycles, budgets and transactions together. WalkthroughMockStoreProvider then serves the record
 * from a store that never changes it.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { once } from 'es-toolkit';
import { GraphScale } from '#constants/GraphScale.ts';
import { DmmAccountType } from '#enums/DmmAccountType.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { WidgetType } from '#enums/WidgetType.ts';
import { DMMActions } from '#state/actions.ts';
import { DMMState } from '#state/DMMState.ts';
import { DMMReducer } from '#state/reducer.ts';
import { WIDGETS_DEFAULT } from '#widgets/widgetLists.ts';
import { createCategoryDefinitions } from './categories.ts';
import { createContextCycles, createCycleAggregates, createDays, CURRENT_CYCLE_ID } from './cycles.ts';
import type { Language } from './Language.ts';
import { createTransactions } from './transactions.ts';

const { base, budgets, global, graphs, payments, transactions } = DMMActions;

/**
 * Each cycle lists both accounts, but the transactions all belong to the first, so the list must
 * not be empty and its order matters.
 */
const ACCOUNTS = [
  { id: 'sample-account', name: { pt: 'Conta à ordem', en: 'Current account' }, dmmAccountType: DmmAccountType.DDA },
  { id: 'sample-card', name: { pt: 'Cartão de crédito', en: 'Credit card' }, dmmAccountType: DmmAccountType.CreditCard },
];
const accountIds = ACCOUNTS.map(({ id }) => id);

/**
 * One answer carries accounts, cycles, category definitions and widgets together. The default
 * widgets are spread into a new array, so the shared constant itself doesn't end up in the action.
 */
const toDashboard = (language: Language) =>
  global.getDmmSuccess({
    payload: {
      action: GetDmmAction.DASHBOARD,
      accounts: {
        accounts: ACCOUNTS.map(({ id, name, dmmAccountType }) => ({
          id,
          name: name[language],
          dmmAccountType,
          isVisibleAccount: true,
          isSelectedAccount: true,
        })),
        openBankingAccountsStatus: OpenBankingAccountsStatus.Success,
      },
      contextCycles: createContextCycles(accountIds),
      cyclesAggregates: { cyclesAggregate: createCycleAggregates(language), categoriesWithExpenses: [] },
      categoryDefinitions: createCategoryDefinitions(language),
      widgets: { userWidgets: [...WIDGETS_DEFAULT], availableWidgets: [WidgetType.SchedulePayments, WidgetType.Subscriptions] },
      hasUsedBudgets: true,
      rateDmm: true,
    },
  });

/**
 * Stands for both the six-month and the twelve-month graph, with no points or bars to draw.
 */
const NO_MONTHS = {
  graph: { scrollTo: 0, chartPoint: [], hasZeroHorizontalBar: false, verticalBar: [], scaleFunction: GraphScale.LINEAR_SCALE },
  monthsGraphAggregate: { spentAmount: 0, currency: 'EUR', categories: [], average: 1000 },
};

/** What the service would answer for the sample customer. */
const createAnswers = (language: Language): UnknownAction[] => {
  const searchId = TransactionsSearchIds.DashboardTransactions;
  // Created ahead of the list because the success action further down has to quote its requestId.
  // In the list the request comes directly before that answer, so the reducer sees them in the
  // order of a real search.
  const search = transactions.getSearchTransactionsRequest({ searchId, cycleIds: [CURRENT_CYCLE_ID], isInitialSearch: true });
  // The amounts are literals that have to fit cycles.ts. The performance sets 1356.03 spent
  // against an average of 1476.03, hence the difference of -120. The budgets leave some room as
  // well: 1356.03 of 1800 overall, and 412.3 of 450 for category 9.
  return [
    toDashboard(language),
    graphs.getAggregatePaginatedSuccess(createDays(language)),
    graphs.getMultipleCyclesAggregateSuccess({ sixMonthsGraph: NO_MONTHS, twelveMonthsGraph: NO_MONTHS, cyclesAggregates: [] }),
    budgets.getBudgetSuccess({
      budgets: [{ cycleId: CURRENT_CYCLE_ID, generalBudget: 1800, categoryBudgets: [{ categoryId: '9', amount: 450, isActive: true }] }],
    }),
    payments.fetchUpcomingPaymentsSuccess({
      upcomingAmount: 0,
      upcomingPayments: [],
      hasAtLeastOneUpcomingPaymentError: false,
      hasSeenForecastPaymentDetailDisclaimer: true,
    }),
    global.fetchSubscriptionsSuccess({ payload: { subscriptions: [] } }),
    base.fetchPerformanceSuccess({
      payload: {
        averageAmount: 1476.03,
        cumulativeAverageAmount: 1476.03,
        cumulativeSpentAmount: 1356.03,
        differenceAmount: -120,
        points: [],
      },
    }),
    transactions.getUncategorizedTransactionsByCycleSuccess([{ cycleId: CURRENT_CYCLE_ID, count: 3 }]),
    search,
    transactions.getSearchTransactionsSuccess({
      searchId,
      requestId: search.meta.requestId,
      transactions: createTransactions(accountIds[0]!, language),
    }),
  ];
};

/**
 * `once` puts the work off until a language is first asked for and then returns the same object,
 * so opening the tour again doesn't rebuild the sample. As that object is shared, nobody may
 * change it in place.
 */
const createSample = (language: Language) => once(() => createAnswers(language).reduce(DMMReducer, DMMState));
const inPortuguese = createSample('pt');
const inEnglish = createSample('en');

/** A customer's finance manager to show around in; the same record each time. */
export const getInitialStateMock = (language: string): DMMState => (language === 'pt' ? inPortuguese() : inEnglish());
