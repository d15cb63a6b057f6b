import { clamp, groupBy, range, sumBy, uniq } from 'es-toolkit';
import { categoryName, groupOf } from './categories.ts';
import type {
  AggregatesOutput,
  CategoryAggregate,
  CategoryGroup,
  CycleAggregate,
  DayAggregate,
  DmmGraph,
  MonthsGraph,
  MultipleCycleAggregate,
  WeekAggregate,
} from './contracts.ts';
import { currentCycle, type Customer, cyclesOf, openCyclesOf } from './Customer.ts';
import { cycleId, cycleOf, endOf, inForce, startOf } from './cycles.ts';
import { type Day, type Month, monthNumber, timeText, today, weekdayOf } from '../days.ts';
import type { Movement } from './life.ts';
import { expectedPayments } from './upcoming.ts';
import type { Visit } from './visit.ts';

/** A movement with its place in the analysis. */
export interface Entry extends Movement {
  cycle: Month;
  group: CategoryGroup;
}

/** A movement's own day and, when it was moved from another cycle, the nearest one of its cycle: there it stands in the charts. */
export const daysOf = ({ paydays }: Customer, { day, cycle }: Entry): [Day, Day] => [
  day,
  clamp(day, startOf(paydays, cycle), endOf(paydays, cycle)),
];

/** The movements of the accounts and cycles that the customer has analysed, the oldest first. */
export const entriesOf = (customer: Customer, accountIds: readonly string[] = []): Entry[] => {
  const cycles = new Set(openCyclesOf(customer));
  return customer.movements.flatMap((movement) => {
    const cycle = movement.movedTo ?? cycleOf(customer.paydays, movement.day);
    const isAnalysed = cycles.has(cycle) && inForce(customer.analysed, cycle).accountIds.includes(movement.accountId);
    if (!isAnalysed || (accountIds.length > 0 && !accountIds.includes(movement.accountId))) return [];
    return { ...movement, cycle, group: groupOf(customer, movement.categoryId) };
  });
};

const euros = (cents: number) => Math.round(cents) / 100;
const average = (cents: number, count: number) => (count === 0 ? 0 : euros(cents / count));
const centsOf = (entries: Entry[]) => sumBy(entries, ({ cents }) => cents);

export const toGraph = (chartPoint: DmmGraph['chartPoint']): DmmGraph => ({
  scrollTo: 0,
  chartPoint,
  hasZeroHorizontalBar: false,
  verticalBar: [],
  scaleFunction: 'linear',
});

/** The most cycles that an average is taken from. */
const HISTORY = 12;
/** On average. */
const DAYS_OF_CYCLE = 365.25 / 12;

interface Scope {
  dayCount?: number;
  /** In cycles: what an average is of, and what the figures span. */
  averageOf?: number;
  span?: number;
}

const mondayOf = (day: Day) => day - ((weekdayOf(day) + 6) % 7);

/** The figures of what counts, all of them sums over the movements; of one category when it is named. */
export const analyse = (visit: Visit, accountIds?: readonly string[], categoryId?: string) => {
  const { customer, language } = visit;
  const { paydays } = customer;
  const current = currentCycle(customer);
  const entries = entriesOf(customer, accountIds).filter(
    (entry) => !entry.excluded && (categoryId === undefined || entry.categoryId === categoryId),
  );
  const byCycle = groupBy(entries, ({ cycle }) => cycle);
  const upcoming = categoryId === undefined ? expectedPayments(customer, accountIds) : [];

  const incomeOf = (list: Entry[]) => centsOf(list.filter(({ group }) => group === 'Income'));
  /** Savings aren't spent, unless they are what is looked at. */
  const spentOf = (list: Entry[]) =>
    -centsOf(list.filter(({ group }) => group === 'Expenses' || (categoryId !== undefined && group !== 'Income')));

  const history = cyclesOf(customer).slice(1, HISTORY + 1);
  const historyByCategory = groupBy(
    history.flatMap((cycle) => byCycle[cycle] ?? []),
    (entry) => entry.categoryId,
  );

  /** The largest first. */
  const toCategories = (list: Entry[], { dayCount = 1, averageOf = 1, span = averageOf }: Scope = {}): CategoryAggregate[] =>
    Object.entries(groupBy(list, (entry) => entry.categoryId))
      .map(([id, ofCategory]) => {
        const sign = groupOf(customer, id) === 'Income' ? 1 : -1;
        const cents = sign * centsOf(ofCategory);
        const usual = Math.round((sign * centsOf(historyByCategory[id] ?? [])) / (history.length || 1));
        return {
          id,
          name: categoryName(customer, id, language),
          amount: euros(cents),
          spentAmount: euros(cents),
          dailyAverageSpentAmountWithinCycle: average(cents, dayCount),
          ocurrencesCount: ofCategory.length,
          average: euros(usual * averageOf),
          averageAmountWithinHistory: euros(usual * averageOf),
          actualVsAverageAmountWithinHistory: euros(cents - usual * span),
        };
      })
      .toSorted((one, other) => other.spentAmount - one.spentAmount);

  const figuresOf = (list: Entry[], from: Day, to: Day) => {
    const due = upcoming.filter(({ day }) => day >= from && day <= to);
    return {
      incomeAmount: euros(incomeOf(list)),
      spentAmount: euros(spentOf(list)),
      upcomingAmount: euros(sumBy(due, ({ cents }) => -cents)),
      upcomingOccurrences: due.length,
      categories: toCategories(list, { averageOf: (to - from + 1) / DAYS_OF_CYCLE }),
    };
  };

  /** The days that have passed of a cycle. */
  const daysPassed = (cycle: Month) => Math.min(endOf(paydays, cycle), today()) - startOf(paydays, cycle) + 1;

  const cycleAggregate = (cycle: Month): CycleAggregate => {
    const list = byCycle[cycle] ?? [];
    return {
      cycleId: cycleId(cycle),
      cycleMonth: monthNumber(cycle),
      currency: 'EUR',
      ...figuresOf(list, startOf(paydays, cycle), endOf(paydays, cycle)),
      dailyAverageSpentAmountWithinCycle: average(spentOf(list), daysPassed(cycle)),
      categories: toCategories(list, { dayCount: daysPassed(cycle) }),
    };
  };

  const toShown = (entry: Entry): Entry => ({ ...entry, day: daysOf(customer, entry)[1] });
  const entriesIn = (cycle: Month): Entry[] => (byCycle[cycle] ?? []).map(toShown);

  /** The newest first. */
  const toDays = (list: Entry[], from: Day, to: Day): DayAggregate[] => {
    const byDay = groupBy(list, ({ day }) => day);
    const toAggregate = (day: Day) => ({
      date: timeText(day),
      cycleId: cycleId(cycleOf(paydays, day)),
      ...figuresOf(byDay[day] ?? [], day, day),
    });
    return range(to, from - 1, -1).map(toAggregate);
  };

  /** From Monday to Sunday, cut where the days end. */
  const toWeeks = (list: Entry[], from: Day, to: Day): WeekAggregate[] => {
    const byWeek = groupBy(list, ({ day }) => mondayOf(day));
    const toAggregate = (monday: Day) => {
      const [first, last] = [Math.max(monday, from), Math.min(monday + 6, to)];
      return {
        startDate: timeText(first),
        endDate: timeText(last),
        impactedCycles: uniq([first, last].map((day) => cycleId(cycleOf(paydays, day)))).map((id) => ({ cycleId: id })),
        ...figuresOf(byWeek[monday] ?? [], first, last),
      };
    };
    return range(mondayOf(to), mondayOf(from) - 7, -7).map(toAggregate);
  };

  const toSeries = (list: Entry[], from: Day, to: Day, weeks = toWeeks(list, from, to)) => {
    const dayCount = Math.max(Math.min(to, today()) - from + 1, 1);
    return {
      dayAggregatesDto: {
        days: toDays(list, from, to),
        averageIncomeAmountDay: average(incomeOf(list), dayCount),
        averageSpentAmountDay: average(spentOf(list), dayCount),
      },
      weekAggregatesDto: {
        weeks,
        averageIncomeAmountWeek: average(7 * incomeOf(list), Math.max(dayCount, 7)),
        averageSpentAmountWeek: average(7 * spentOf(list), Math.max(dayCount, 7)),
      },
    };
  };

  /** The whole weeks that a cycle touches: the first and the last one can be in its neighbours, too. */
  const weeksOf = (cycle: Month) => {
    const oldest = startOf(paydays, cyclesOf(customer).at(-1) ?? cycle);
    const [from, to] = [Math.max(mondayOf(startOf(paydays, cycle)), oldest), mondayOf(endOf(paydays, cycle)) + 6];
    const list = [cycle - 1, cycle, cycle + 1].flatMap(entriesIn).filter(({ day }) => day >= from && day <= to);
    return toWeeks(list, from, to);
  };

  /** The running cycle counts in the sums, not in the averages. */
  const monthsGraph = (cycles: Month[]): MonthsGraph => {
    const list = cycles.flatMap((cycle) => byCycle[cycle] ?? []);
    const closed = list.filter(({ cycle }) => cycle !== current);
    return {
      graph: toGraph(cycles.map((cycle, index) => ({ x: cycles.length - 1 - index, cycleId: cycleId(cycle) }))),
      monthsGraphAggregate: {
        currency: 'EUR',
        incomeAmount: euros(incomeOf(list)),
        spentAmount: euros(spentOf(list)),
        categories: toCategories(list, { span: cycles.length }),
        average: average(spentOf(closed), cycles.length - 1),
        averageIncomeAmount: average(incomeOf(closed), cycles.length - 1),
        averageSpentAmount: average(spentOf(closed), cycles.length - 1),
      },
    };
  };

  const lastCycles = (count: number) => cyclesOf(customer).slice(0, count);

  return {
    cycleAggregate,
    categoryIds: () => uniq(entries.map((entry) => entry.categoryId)),
    output: (cycle: Month): AggregatesOutput => ({
      cycleId: cycleId(cycle),
      cycleAggregate: cycleAggregate(cycle),
      ...toSeries(entriesIn(cycle), startOf(paydays, cycle), endOf(paydays, cycle), weeksOf(cycle)),
    }),
    interval: (from: Day, to: Day) => {
      const list = entries.flatMap((entry) => {
        const day = daysOf(customer, entry).find((one) => one >= from && one <= to);
        return day === undefined ? [] : [{ ...entry, day }];
      });
      const { incomeAmount, spentAmount } = figuresOf(list, from, to);
      const categoryAggregates = toCategories(list, { span: (to - from + 1) / DAYS_OF_CYCLE });
      return { incomeAmount, spentAmount, categoryAggregates, ...toSeries(list, from, to) };
    },
    multipleCycles: (): MultipleCycleAggregate => ({
      sixMonthsGraph: monthsGraph(lastCycles(6)),
      twelveMonthsGraph: monthsGraph(lastCycles(12)),
      cyclesAggregates: lastCycles(12).map(cycleAggregate),
    }),
    /** What had been spent by each day of a cycle, the first day first. */
    spentByDay: (cycle: Month): number[] => {
      const spentPerDay = toDays(entriesIn(cycle), startOf(paydays, cycle), endOf(paydays, cycle)).toReversed();
      let sum = 0;
      return spentPerDay.map(({ spentAmount = 0 }) => (sum += spentAmount));
    },
  };
};
