import { id, listOf, record } from '@vantor/core/answers';
import * as v from 'valibot';
import { GraphScale } from '#constants/GraphScale.ts';

const amount = v.optional(v.number());

const cycleFields = {
  cycleId: id,
  /** The day of the month on which the cycle started. */
  cycleRenewalDay: v.union([v.number(), v.string()]),
  /** The month that the cycle stands for, 1 to 12. */
  cycleMonth: v.number(),
  startDate: v.string(),
  endDate: v.string(),
  contextId: id,
  accounts: listOf(record({ accountId: id })),
};
const cycle = record(cycleFields);
/** A period of about a month that starts on the customer's payday. */
export type ContextCycle = v.InferOutput<typeof cycle>;

export const contextCycles = record({
  currentCycle: cycle,
  previousCycles: listOf(cycle),
  /** Empty until it is known. */
  nextCycle: v.optional(record(v.partial(v.object(cycleFields)).entries)),
  currentCycleDateAdjustments: v.optional(v.unknown()),
  nextCycleDateAdjustments: v.optional(v.unknown()),
});
export type ContextCyclesReply = v.InferOutput<typeof contextCycles>;
export const contextCyclesReply = record({ payload: contextCycles });
export type GetContextCyclesResponse = v.InferOutput<typeof contextCyclesReply>;

/** The figures of one category in a period. */
const categoryAggregate = record({
  /** The category's. */
  id,
  name: v.optional(v.string()),
  /** Of an income category. */
  amount,
  spentAmount: amount,
  dailyAverageSpentAmountWithinCycle: amount,
  ocurrencesCount: amount,
  average: amount,
  averageAmountWithinHistory: amount,
  actualVsAverageAmountWithinHistory: amount,
});
export type CategoryAggregate = v.InferOutput<typeof categoryAggregate>;
const categories = v.optional(listOf(categoryAggregate));

const totals = { incomeAmount: amount, spentAmount: amount, upcomingAmount: amount, upcomingOccurrences: amount, categories };

const cycleAggregate = record({
  cycleId: id,
  cycleMonth: v.number(),
  dailyAverageSpentAmountWithinCycle: amount,
  currency: v.optional(v.string()),
  ...totals,
});
export type CycleAggregate = v.InferOutput<typeof cycleAggregate>;

export const cyclesAggregate = record({ cyclesAggregate: listOf(cycleAggregate), categoriesWithExpenses: listOf(id) });
export type CyclesAggregateReply = v.InferOutput<typeof cyclesAggregate>;
export const cyclesAggregateReply = record({ payload: cyclesAggregate });

const day = record({ date: v.string(), cycleId: id, ...totals });
export type DayAggregate = v.InferOutput<typeof day>;

const week = record({
  startDate: v.string(),
  endDate: v.string(),
  /** The cycles that the week touches, the first one first. */
  impactedCycles: listOf(record({ cycleId: id })),
  ...totals,
});
export type WeekAggregate = v.InferOutput<typeof week>;

const series = {
  dayAggregatesDto: v.optional(record({ days: v.optional(listOf(day)), averageIncomeAmountDay: amount, averageSpentAmountDay: amount })),
  weekAggregatesDto: v.optional(
    record({ weeks: v.optional(listOf(week)), averageIncomeAmountWeek: amount, averageSpentAmountWeek: amount }),
  ),
};

export const aggregatesReply = record({
  aggregatesOutputDtos: listOf(record({ cycleId: id, cycleAggregate: v.optional(record({ categories })), ...series })),
  /** The server has no older cycle. */
  isLastPage: v.boolean(),
  lastCycleReturned: v.optional(id),
});
export type AggregatesPage = v.InferOutput<typeof aggregatesReply>;
export type AggregatesOutput = AggregatesPage['aggregatesOutputDtos'][number];

export const intervalReply = record({
  ...series,
  monthAggregatesDto: v.optional(v.unknown()),
  incomeAmount: amount,
  spentAmount: amount,
  categoryAggregates: categories,
});
export type IntervalAggregate = v.InferOutput<typeof intervalReply>;

const graph = record({
  scrollTo: v.number(),
  chartPoint: listOf(record({ x: v.number(), cycleId: v.optional(id) })),
  hasZeroHorizontalBar: v.boolean(),
  verticalBar: listOf(v.unknown()),
  scaleFunction: v.fallback(v.enum(GraphScale), GraphScale.LINEAR_SCALE),
});
export type DmmGraph = v.InferOutput<typeof graph>;
export type ChartPoint = DmmGraph['chartPoint'][number];

const months = record({
  graph,
  monthsGraphAggregate: record({
    spentAmount: v.number(),
    incomeAmount: amount,
    currency: v.string(),
    categories,
    /** Of a month's spending. */
    average: v.number(),
    averageIncomeAmount: amount,
    averageSpentAmount: amount,
  }),
});
export type MonthsGraph = v.InferOutput<typeof months>;

export const cycleDaysReply = record({ graph, cycles: listOf(cycleAggregate) });
export const categoryDaysReply = record({ graph });
export const multipleCyclesReply = record({
  sixMonthsGraph: months,
  twelveMonthsGraph: months,
  /** The newest first; the six-month chart shows the first six. */
  cyclesAggregates: listOf(cycleAggregate),
});
export type MultipleCycleAggregate = v.InferOutput<typeof multipleCyclesReply>;
export const categoryMultipleCyclesReply = record({ data: multipleCyclesReply });

const performancePoint = record({
  /** Set on the point of today. */
  mark: v.optional(v.boolean(), false),
  /** By that day, as is the next. */
  averageAmount: v.nullish(v.number()),
  /** Absent for a day to come. */
  spentAmount: v.nullish(v.number()),
});
export type PerformancePoint = v.InferOutput<typeof performancePoint>;

/** A cycle's spending beside the customer's average. */
export const performanceReply = record({
  payload: record({
    averageAmount: v.number(),
    cumulativeAverageAmount: v.number(),
    cumulativeSpentAmount: v.number(),
    differenceAmount: v.number(),
    points: listOf(performancePoint),
  }),
});
