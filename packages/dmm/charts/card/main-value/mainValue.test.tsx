import type { UnknownAction } from '@reduxjs/toolkit';
import { screen } from '@testing-library/react-native';
import { UserActions } from '@vantor/core/state';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { dayFromToday, daysOf } from '#testing/aggregates.ts';
import { openPage } from '#testing/openPage.tsx';
import { aCycle, dashboardLoaded } from '#testing/stateAfter.ts';
import { GraphInfoViewMainValue } from './GraphInfoViewMainValue.tsx';

const mockMonths = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];
jest.mock('react-i18next', () => ({
  useTranslation: () => ({
    t: (key: string, values: object = {}) => {
      if (key.includes('dateFriendlyNames')) return mockMonths;
      return [key.split('.').at(-1), ...Object.values(values)].join(' ');
    },
  }),
}));

const { base, graphs } = DMMActions;
const { MONTHS6, MONTHS12 } = VisualizationMode;

const current = { ...aCycle('now'), cycleMonth: 1, startDate: '2026-12-25T00:00:00Z', endDate: '2027-01-24T00:00:00Z' };
const past = { ...aCycle('before'), cycleMonth: 12 };
const yearAgo = { ...aCycle('year ago'), cycleMonth: 1, startDate: '2025-12-25T00:00:00Z' };
const due = { upcomingAmount: 30, upcomingOccurrences: 2 };
const days = [
  ...daysOf('now', 1, 2, { ...due, spentAmount: 0 }),
  ...daysOf('now', 0, 0, { ...due, spentAmount: 12.5 }),
  ...daysOf('now', -3, -1),
];
const week = { startDate: '2027-01-04T00:00:00Z', endDate: '2027-01-10T00:00:00Z', impactedCycles: [{ cycleId: 'now' }], incomeAmount: 0 };
const weeks = [
  { ...week, spentAmount: 70 },
  { ...week, ...due, spentAmount: 0, endDate: '2027-01-04T00:00:00Z' },
];
const months = (spentAmount: number) => ({
  graph: { scrollTo: 0, chartPoint: [], hasZeroHorizontalBar: false, verticalBar: [], scaleFunction: 'linear' as const },
  monthsGraphAggregate: { spentAmount, currency: 'EUR', average: 0, averageSpentAmount: 40.5 },
});

const loaded = [
  UserActions.updatePrivacyMode(false),
  dashboardLoaded({
    contextCycles: { currentCycle: current, previousCycles: [past, yearAgo] },
    cyclesAggregates: {
      categoriesWithExpenses: [],
      cyclesAggregate: [
        { cycleId: 'now', cycleMonth: 1, spentAmount: 100, incomeAmount: 200 },
        { cycleId: 'before', cycleMonth: 12, spentAmount: 300 },
      ],
    },
  }),
  graphs.getAggregatePaginatedSuccess({
    isLastPage: true,
    aggregatesOutputDtos: [
      {
        cycleId: 'now',
        dayAggregatesDto: { days, averageSpentAmountDay: 40, averageIncomeAmountDay: 50 },
        weekAggregatesDto: { weeks, averageSpentAmountWeek: 280 },
      },
      { cycleId: 'before', dayAggregatesDto: { days: daysOf('before', -9, -8), averageSpentAmountDay: 9 } },
    ],
  }),
  graphs.getMultipleCyclesAggregateSuccess({
    sixMonthsGraph: months(600),
    twelveMonthsGraph: months(1200),
    cyclesAggregates: [
      { cycleId: 'now', cycleMonth: 1, spentAmount: 100 },
      { cycleId: 'before', cycleMonth: 12, spentAmount: 300 },
    ],
  }),
];
const select = base.updateSelectedChartPointIndex;
const inWeeks = base.updateWeeklyViewVisualizationMode(true);
const show = base.updateDetailsViewVisualizationMode;

const open = async (actions: UnknownAction[], side: DetailsViewMode = DetailsViewMode.OUTCOME, period?: [string, string]) => {
  const dateSelection = period && { startDate: `${period[0]}T00:00:00.000Z`, endDate: `${period[1]}T00:00:00.000Z` };
  const Headline = () => <GraphInfoViewMainValue isLoading={false} dateSelection={dateSelection} />;
  await openPage({
    route: DMMPaths.DMM_DETAILS_VIEW,
    component: Headline,
    params: { detailsViewMode: side },
    actions: [...loaded, ...actions],
  });
};
const find = (text: string) => screen.queryByText(text) ?? screen.queryByLabelText(text);

const inTwoDays = new Date(dayFromToday(2));

test.each<[string, UnknownAction[], string[]]>([
  ['the cycle', [], ['spent monthSelected jan', '100,00 suffixValue', 'daily 40']],
  ['an older cycle', [base.updateDetailsGraphSelectedCycleId('before')], ['spent monthSelected dec', '300,00 suffixValue', 'daily 9']],
  ['a cycle whose month came again', [base.updateDetailsGraphSelectedCycleId('year ago')], ['spent monthSelected monthOfYear jan 2026']],
  ['the cycle in weeks', [inWeeks], ['spent monthSelected jan', '100,00 suffixValue', 'week 280']],
  ['today', [select(2)], ['spent today', '12,50 suffixValue', 'upcomingPaymentAndTransacionts 30,00']],
  [
    'a day with payments alone',
    [select(0)],
    [
      `upcomingSelected ${inTwoDays.getUTCDate()} ${mockMonths[inTwoDays.getUTCMonth()]}`,
      '30,00 suffixValue',
      'multipleUpcomingPayments 2',
    ],
  ],
  ['a week', [inWeeks, select(0)], ['spent intervalCase1 4 10 Jan', '70,00 suffixValue', 'week 280']],
  [
    'six months over the turn of a year',
    [show(MONTHS6)],
    ['spent monthsFromDifferentYears aug 26 jan 27', '600,00 suffixValue', 'month 40,50'],
  ],
  ['one of the months', [show(MONTHS12), select(1)], ['spent monthSelected dec', '300,00 suffixValue', 'month 40,50']],
])('the headline tells of %s', async (_, actions, expected) => {
  await open(actions);
  for (const text of expected) expect(find(text)).toBeOnTheScreen();
});

test('income has an amount and an average of its own, and nothing to be paid', async () => {
  await open([], DetailsViewMode.INCOME);
  for (const text of ['received monthSelected jan', '200,00 suffixValue', 'daily 50']) expect(find(text)).toBeOnTheScreen();
});

test.each<[string, string, string]>([
  ['2026-03-03', '2026-03-17', 'intervalCase1 3 17 Mar'],
  ['2026-02-25', '2026-03-10', 'intervalCase2 25 10 Feb Mar'],
  ['2026-01-01', '2026-03-31', 'intervalCase3 Jan Mar'],
  ['2025-12-15', '2026-01-10', 'intervalCase4 dec 2025 jan 2026'],
])('a chosen period from %s to %s is named', async (first, last, expected) => {
  await open([], DetailsViewMode.OUTCOME, [first, last]);
  expect(find(`spent ${expected}`)).toBeOnTheScreen();
});

test('hidden amounts aren’t told', async () => {
  await open([UserActions.updatePrivacyMode(true), select(2)]);
  screen.getByLabelText('upcomingPaymentAndTransacionts Valor oculto');
  expect(screen.queryByText(/\d/)).toBeNull();
});

test('a selected day wins over the period around it', async () => {
  await open([select(2)], DetailsViewMode.OUTCOME, ['2026-03-03', '2026-03-17']);
  expect(find('spent today')).toBeOnTheScreen();
});
