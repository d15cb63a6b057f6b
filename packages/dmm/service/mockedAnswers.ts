import type {
  AccountsReply,
  ContextCyclesReply,
  CyclesAggregateReply,
  MonthsGraph,
  MultipleCycleAggregate,
  ReceivedTransaction,
} from './replies/index.ts';

// What a developer without the services works on: a customer with one account and one cycle.
const CYCLE_ID = 'cycle';

const purchase = (id: string, description: string, amount: number, day: string): ReceivedTransaction => ({
  id,
  accountId: '1',
  cycleId: CYCLE_ID,
  description,
  amount,
  currency: 'EUR',
  date: `${day}T00:00:00Z`,
  customerFacingDate: `${day}T00:00:00Z`,
  excludedFromAnalysis: false,
});

export const mockedTransactions = [
  purchase('1', 'Supermarket', -42.35, '2024-03-18'),
  purchase('2', 'Salary', 1480, '2024-03-15'),
  purchase('3', 'Restaurant', -23.9, '2024-03-14'),
];

export const mockedAccounts: AccountsReply = {
  accounts: [{ id: '1', name: 'Main account', dmmAccountType: 'DDA', isVisibleAccount: true, isSelectedAccount: true }],
  openBankingAccountsStatus: 'NoStatus',
};

export const mockedCycles: ContextCyclesReply = {
  currentCycle: {
    cycleId: CYCLE_ID,
    cycleRenewalDay: 1,
    cycleMonth: 3,
    startDate: '2024-03-01T00:00:00Z',
    endDate: '2024-03-31T00:00:00Z',
    contextId: 'context',
    accounts: [{ accountId: '1' }],
  },
  previousCycles: [],
};

export const mockedCyclesAggregate: CyclesAggregateReply = {
  cyclesAggregate: [{ cycleId: CYCLE_ID, cycleMonth: 3, incomeAmount: 1480, spentAmount: 66.25 }],
  categoriesWithExpenses: [],
};

const months: MonthsGraph = {
  graph: { scrollTo: 0, chartPoint: [], hasZeroHorizontalBar: false, verticalBar: [], scaleFunction: 'linear' },
  monthsGraphAggregate: { spentAmount: 0, currency: 'EUR', average: 0 },
};
export const mockedMonths: MultipleCycleAggregate = { sixMonthsGraph: months, twelveMonthsGraph: months, cyclesAggregates: [] };
export const mockedDays = { graph: months.graph, cycles: [] };
