import { mean } from 'es-toolkit';
import { type Operations, ServiceError } from '../../operation.ts';
import { analyse, toGraph } from '../analyse.ts';
import type { AggregatesPage, ContextCycle, ContextCyclesReply, CyclesAggregateReply, DmmPerformance } from '../contracts.ts';
import { currentCycle, type Customer, cyclesOf, openCyclesOf } from '../Customer.ts';
import { CONTEXT_ID, cycleId, endOf, inForce, readCycleId, startOf } from '../cycles.ts';
import { type Month, monthNumber, readDay, timeText, today } from '../../days.ts';
import { accountFilter, number, optional, reads, readsPayload, text, type Visit } from '../visit.ts';

const toContextCycle = ({ paydays, analysed }: Customer, month: Month): ContextCycle => ({
  cycleId: cycleId(month),
  contextId: CONTEXT_ID,
  cycleMonth: monthNumber(month),
  cycleRenewalDay: inForce(paydays, month).payday,
  startDate: timeText(startOf(paydays, month)),
  endDate: timeText(endOf(paydays, month)),
  accounts: inForce(analysed, month).accountIds.map((accountId) => ({ accountId })),
});

export const contextCycles = (customer: Customer): ContextCyclesReply => {
  const current = currentCycle(customer);
  const nextCycle = toContextCycle(customer, current + 1);
  return {
    // The settings read the customer's payday here, which may hold from the next cycle on.
    currentCycle: { ...toContextCycle(customer, current), cycleRenewalDay: nextCycle.cycleRenewalDay },
    previousCycles: cyclesOf(customer)
      .slice(1)
      .map((month) => toContextCycle(customer, month)),
    nextCycle,
  };
};

export const cyclesAggregate = (visit: Visit): CyclesAggregateReply => {
  const analysis = analyse(visit, accountFilter(visit));
  return { cyclesAggregate: cyclesOf(visit.customer).map(analysis.cycleAggregate), categoriesWithExpenses: analysis.categoryIds() };
};

/** The cycle that a request names; one that the customer doesn't have is refused. */
export const readCycle = ({ customer, data }: Visit, name = 'cycleId'): Month => {
  const month = readCycleId(text(data, name));
  if (openCyclesOf(customer).includes(month)) return month;
  throw new ServiceError('UNKNOWN_CYCLE', 'There is no such cycle');
};

const analyseAsAsked = (visit: Visit) => analyse(visit, accountFilter(visit), optional(visit.data, 'categoryId', text));
const analyseCategory = (visit: Visit) => analyse(visit, accountFilter(visit), text(visit.data, 'categoryId'));

const PAGE = 2;

const aggregatesPage = (visit: Visit, { output }: ReturnType<typeof analyse>): AggregatesPage => {
  const { customer, data } = visit;
  const cycles = cyclesOf(customer);
  const last = optional(data, 'lastCycleReturned', text);
  const first = last ? cycles.indexOf(readCycle(visit, 'lastCycleReturned')) + 1 : 0;
  const end = first + (optional(data, 'numberOfCyclesRequested', number) ?? PAGE);
  const page = cycles.slice(first, end).map(output);
  return { aggregatesOutputDtos: page, isLastPage: end >= cycles.length, lastCycleReturned: page.at(-1)?.cycleId ?? last };
};

const readInterval = ({ data }: Visit) => {
  const [from, to] = [readDay(text(data, 'startDate')), readDay(text(data, 'endDate'))];
  if (from !== undefined && to !== undefined && from <= to) return [from, to] as const;
  throw new ServiceError('INVALID_DATES', 'The dates are no interval');
};

const daysOfCycle = (visit: Visit, analysis: ReturnType<typeof analyse>) => {
  const month = readCycle(visit);
  const { days = [] } = analysis.output(month).dayAggregatesDto ?? {};
  return {
    graph: toGraph(days.map((day, index) => ({ ...day, x: days.length - 1 - index }))),
    cycles: [analysis.cycleAggregate(month)],
    days,
  };
};

const HISTORY = 6;
const cents = (amount: number) => Math.round(amount * 100) / 100;
const average = (amounts: readonly number[]) => (amounts.length === 0 ? 0 : cents(mean(amounts)));

/** The spending of a cycle, day by day, beside that of up to six before it. */
const performance = (visit: Visit): DmmPerformance => {
  const month = readCycle(visit);
  const { paydays } = visit.customer;
  const { spentByDay } = analyse(visit, accountFilter(visit));
  const spent = spentByDay(month);
  const earlier = cyclesOf(visit.customer)
    .filter((cycle) => cycle < month)
    .slice(0, HISTORY)
    .map(spentByDay);
  const averages = spent.map((_, day) => average(earlier.map((days) => days[day] ?? days.at(-1) ?? 0)));
  const lastDay = Math.min(today(), endOf(paydays, month)) - startOf(paydays, month);
  const cumulativeSpentAmount = cents(spent[lastDay] ?? 0);
  const cumulativeAverageAmount = averages[lastDay] ?? 0;
  return {
    averageAmount: average(earlier.map((days) => days.at(-1) ?? 0)),
    cumulativeSpentAmount,
    cumulativeAverageAmount,
    differenceAmount: cents(cumulativeSpentAmount - cumulativeAverageAmount),
    points: averages.map((averageAmount, day) => ({
      x: day,
      averageAmount,
      spentAmount: day <= lastDay ? cents(spent[day] ?? 0) : undefined,
      mark: day === lastDay,
    })),
  };
};

export const cycleOperations: Operations = {
  GetContextCycles: readsPayload(({ customer }) => contextCycles(customer)),
  GetCyclesAggregate: readsPayload(cyclesAggregate),
  GetPreviousCycleAggregate: readsPayload((visit) => analyseAsAsked(visit).cycleAggregate(currentCycle(visit.customer) - 1)),
  GetWidgetPerformance: readsPayload(performance),

  GetAggregatesPaginated: reads((visit) => aggregatesPage(visit, analyse(visit, accountFilter(visit)))),
  GetAggregatesByCategoryPaginated: reads((visit) => aggregatesPage(visit, analyseCategory(visit))),
  GetIntervalAggregatePaginated: reads((visit) => analyse(visit, accountFilter(visit)).interval(...readInterval(visit))),
  GetIntervalAggregatePaginatedByCategory: reads((visit) => analyseCategory(visit).interval(...readInterval(visit))),

  GetMultipleCyclesAggregate: reads((visit) => analyse(visit, accountFilter(visit)).multipleCycles()),
  GetMultipleCyclesAggregateByCategory: reads((visit) => analyseCategory(visit).multipleCycles()),

  GetDaysAggregateByCycle: reads((visit) => daysOfCycle(visit, analyse(visit, accountFilter(visit)))),
  GetDaysAggregateByCycleAndCategory: reads((visit) => daysOfCycle(visit, analyseCategory(visit))),
  // Older than the pages above, with the same content.
  GetDaysAggregate: reads((visit) => aggregatesPage(visit, analyseAsAsked(visit))),
  GetDaysAggregatePaginated: reads((visit) => aggregatesPage(visit, analyseAsAsked(visit))),
  GetDaysAggregateByCategory: reads((visit) => aggregatesPage(visit, analyseAsAsked(visit))),
  GetDaysAggregateByCategoryPaginated: reads((visit) => aggregatesPage(visit, analyseAsAsked(visit))),
};
