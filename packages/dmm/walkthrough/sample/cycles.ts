/*
 * Makes up a year of cycles for the sample customer, each running from the 25th of one month to
 * the 24th of the next. SAVINGS sets how many there are: its index is the cycle's number, counted
 * backwards from the current one, and ids, months and dates are all derived from it. The contexts,
 * the aggregates and the days therefore agree on the same ids. The dates are fixed, so the sample
 * looks the same whenever the tour is taken.
 */
import { sum, sumBy } from 'es-toolkit';
import { INVESTMENT_AND_SAVINGS_ID } from '#constants/categoryIds.ts';
import type { ContextCycle, ContextCyclesReply, CycleAggregate } from '#state/cycles/types.ts';
import type { AggregatesPage } from '#state/graphs/types.ts';
import { getCategoryName } from './categories.ts';
import type { Language } from './Language.ts';

const CONTEXT = '52b704ac-0f92-41d6-b1b7-3e1f5e03b726';
/**
 * Both the renewal day and the day on which dateOf starts counting. Each month has a 25th, so a
 * cycle's start can't slip into the following month.
 */
const PAYDAY = 25;
const CURRENCY = 'EUR';

/** The newest cycle, that of January 2023, has the number 0. */
const idOf = (number: number) => `${CONTEXT}_cycle_${number}`;
export const CURRENT_CYCLE_ID = idOf(0);
/**
 * A cycle is named after the month in which it ends: number 0 gives 1, number 1 gives 12, number 3
 * gives 10. The formula holds for numbers 0 to 12; beyond that the remainder turns negative.
 */
const monthOf = (number: number) => ((12 - number) % 12) + 1;
/** Counted from the start of the current cycle, or of an earlier one. */
export const dateOf = (day: number, number = 0): string => new Date(Date.UTC(2022, 11 - number, PAYDAY + day)).toISOString();

/** What was put aside in each cycle, the newest first. */
const SAVINGS = [150, 120, 200, 120.5, 80, 50, 150, 100, 60, 120, 90, 40];

/**
 * Takes the accounts first so that the inner function can be passed to map, where it ignores the
 * amount and uses the index. The end is the day before the next cycle starts: for number 0,
 * dateOf(-1, -1) is 24 January 2023, as Date.UTC carries month 12 over into the next year.
 */
const createCycle =
  (accountIds: string[]) =>
  (_: number, number: number): ContextCycle => ({
    cycleId: idOf(number),
    cycleMonth: monthOf(number),
    cycleRenewalDay: PAYDAY,
    startDate: dateOf(0, number),
    endDate: dateOf(-1, number - 1),
    contextId: CONTEXT,
    accounts: accountIds.map((accountId) => ({ accountId })),
  });

export const createContextCycles = (accountIds: string[]): ContextCyclesReply => {
  // The newest cycle comes first in SAVINGS, which must not be empty, or currentCycle would be
  // undefined despite the assertion.
  const [currentCycle, ...previousCycles] = SAVINGS.map(createCycle(accountIds));
  return { currentCycle: currentCycle!, previousCycles };
};

type CategoryRow = readonly [id: string, spentAmount: number, dailyAverage: number, occurrences: number];

const INCOME: readonly CategoryRow[] = [
  ['21', 2150, 69, 1],
  ['22', 85.5, 3, 2],
];
/**
 * These add up to 1356.03, the same as the daily amounts in SPENT and the cumulativeSpentAmount in
 * getInitialStateMock.ts. A change to one needs the same change in the others.
 */
const EXPENSES: readonly CategoryRow[] = [
  ['9', 412.3, 13, 9],
  ['1', 320.4, 10, 1],
  ['10', 186.5, 6, 7],
  ['8', 122.3, 4, 4],
  ['25', 94.4, 3, 2],
  ['3', 87.14, 3, 1],
  ['18', 65, 2, 2],
  ['2', 49.99, 2, 1],
  ['19', 18, 1, 1],
];
/** Of October, in the Portuguese sample. */
const OCTOBER: readonly CategoryRow[] = [
  ['25', 1317.92, 43, 29],
  ['1', 965.16, 31, 2],
  ['23', 120.5, 4, 1],
  ['19', 60, 2, 2],
  ['22', 25.93, 1, 1],
  ['8', 12, 0, 1],
  ['2', 5, 0, 1],
  ['6', 2, 0, 1],
  ['3', 0, 0, 0],
  ['8902_TVQPT_categ_214', 0, 0, 0],
  ['8902_TVQPT_categ_233', -115.21, 0, 8],
  ['4', -9858.34, 0, 13],
];

/**
 * The average is made up as nine tenths of the amount, rounded to whole euros: 412.3 gives 371.
 */
const toCategories = (rows: readonly CategoryRow[], language: Language) =>
  rows.map(([id, spentAmount, dailyAverageSpentAmountWithinCycle, ocurrencesCount]) => ({
    id,
    name: getCategoryName(id, language),
    spentAmount,
    dailyAverageSpentAmountWithinCycle,
    ocurrencesCount,
    average: Math.round(spentAmount * 0.9),
  }));
const amountOf = ([, spentAmount]: CategoryRow) => spentAmount;

export const createCycleAggregates = (language: Language): CycleAggregate[] =>
  SAVINGS.map((saved, number) => {
    // Listed among the categories but kept out of spentAmount, which adds up EXPENSES alone.
    const savings: CategoryRow = [INVESTMENT_AND_SAVINGS_ID, saved, 0, 1];
    // True for number 3 in Portuguese only. That cycle takes its rows from OCTOBER, where the
    // 120.5 of SAVINGS is already written in. Its spentAmount of -7465.04 is the sum of those
    // rows, typed in by hand, so it doesn't follow when a row changes.
    const isOctober = language === 'pt' && monthOf(number) === 10;
    return {
      cycleId: idOf(number),
      cycleMonth: monthOf(number),
      incomeAmount: isOctober ? -2087.55 : sumBy(INCOME, amountOf),
      spentAmount: isOctober ? -7465.04 : sumBy(EXPENSES, amountOf),
      upcomingAmount: 0,
      upcomingOccurrences: 0,
      dailyAverageSpentAmountWithinCycle: 0,
      currency: CURRENCY,
      categories: toCategories(isOctober ? OCTOBER : [...INCOME, ...EXPENSES, savings], language),
    };
  });

/** What was spent on each day of the current cycle, from the first on. */
const SPENT = [
  320.4, 18.5, 0, 24.3, 12, 49.99, 21.1, 0, 37.14, 18, 24.4, 9.5, 32.6, 0, 35, 17.8, 23.25, 6.2, 0, 28.9, 35.1, 14.75, 0, 29.3, 138.6, 54.2,
  0, 121.95, 72.4, 104.3, 106.35,
];

/**
 * Days are dated by their index before the list is reversed, so 24 January comes first and 25
 * December last. All income falls on day 0. The averages spread the totals over the 31 days:
 * 1356.03 gives about 43.74 spent a day, and 2235.5 about 72.11 received.
 */
export const createDays = (language: Language): AggregatesPage => ({
  aggregatesOutputDtos: [
    {
      cycleId: CURRENT_CYCLE_ID,
      cycleAggregate: { categories: toCategories([...INCOME, ...EXPENSES], language) },
      dayAggregatesDto: {
        days: SPENT.map((spentAmount, day) => ({
          cycleId: CURRENT_CYCLE_ID,
          date: dateOf(day),
          spentAmount,
          incomeAmount: day === 0 ? sumBy(INCOME, amountOf) : 0,
        })).toReversed(),
        averageSpentAmountDay: sum(SPENT) / SPENT.length,
        averageIncomeAmountDay: sumBy(INCOME, amountOf) / SPENT.length,
      },
    },
  ],
  isLastPage: true,
  lastCycleReturned: CURRENT_CYCLE_ID,
});
