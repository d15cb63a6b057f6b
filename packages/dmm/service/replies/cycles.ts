import { amount, date, id, listOf, record } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { GraphScale } from '#constants/GraphScale.ts';
import { label, number, otherId, text } from './fields.ts';

/** Money; absent where there is none. */
const sum = v.optional(amount);

const cycleFields = {
  cycleId: id,
  /** The day of the month on which the cycle started. */
  cycleRenewalDay: v.union([v.number(), v.string()]),
  /** The month that the cycle stands for, 1 to 12. */
  cycleMonth: v.number(),
  startDate: v.string(),
  endDate: v.string(),
  contextId: id,
  accounts: v.optional(listOf(record({ accountId: id })), []),
};
const cycle = record(cycleFields);
/** A period of about a month that starts on the customer's payday. */
export type ContextCycle = v.InferOutput<typeof cycle>;

export const contextCycles = record({
  currentCycle: cycle,
  previousCycles: listOf(record({ ...cycleFields, startDate: date, endDate: date })),
  /** Empty until it is known. */
  nextCycle: given(record(v.partial(v.object(cycleFields)).entries)),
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
  name: text,
  /** Of an income category. */
  amount: sum,
  spentAmount: sum,
  dailyAverageSpentAmountWithinCycle: sum,
  ocurrencesCount: number,
  average: sum,
  averageAmountWithinHistory: sum,
  actualVsAverageAmountWithinHistory: sum,
});
export type CategoryAggregate = v.InferOutput<typeof categoryAggregate>;
const categories = given(listOf(categoryAggregate));

const totals = { incomeAmount: sum, spentAmount: sum, upcomingAmount: sum, upcomingOccurrences: number, categories };

const cycleAggregate = record({
  cycleId: id,
  cycleMonth: given(v.number(), 0),
  dailyAverageSpentAmountWithinCycle: sum,
  currency: text,
  ...totals,
});
export type CycleAggregate = v.InferOutput<typeof cycleAggregate>;

export const cyclesAggregate = record({ cyclesAggregate: listOf(cycleAggregate), categoriesWithExpenses: v.optional(listOf(id), []) });
export type CyclesAggregateReply = v.InferOutput<typeof cyclesAggregate>;
export const cyclesAggregateReply = record({ payload: cyclesAggregate });

const day = record({ date, cycleId: id, ...totals });
export type DayAggregate = v.InferOutput<typeof day>;

const week = record({
  startDate: date,
  endDate: date,
  /** The cycles that the week touches, the first one first. */
  impactedCycles: listOf(record({ cycleId: id })),
  ...totals,
});
export type WeekAggregate = v.InferOutput<typeof week>;

const series = {
  dayAggregatesDto: v.optional(record({ days: v.optional(listOf(day)), averageIncomeAmountDay: sum, averageSpentAmountDay: sum })),
  weekAggregatesDto: v.optional(record({ weeks: v.optional(listOf(week)), averageIncomeAmountWeek: sum, averageSpentAmountWeek: sum })),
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
  incomeAmount: sum,
  spentAmount: sum,
  categoryAggregates: categories,
});
export type IntervalAggregate = v.InferOutput<typeof intervalReply>;

const graph = record({
  scrollTo: given(v.number(), 0),
  chartPoint: listOf(record({ x: v.number(), cycleId: otherId })),
  hasZeroHorizontalBar: given(v.boolean(), false),
  verticalBar: given(v.array(v.unknown()), []),
  scaleFunction: v.fallback(v.enum(GraphScale), GraphScale.LINEAR_SCALE),
});
export type DmmGraph = v.InferOutput<typeof graph>;
export type ChartPoint = DmmGraph['chartPoint'][number];

const months = record({
  graph,
  monthsGraphAggregate: record({
    spentAmount: amount,
    incomeAmount: sum,
    currency: label,
    categories,
    /** Of a month's spending. */
    average: amount,
    averageIncomeAmount: sum,
    averageSpentAmount: sum,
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
  mark: given(v.boolean(), false),
  /** By that day, as is the next. */
  averageAmount: v.nullish(amount),
  /** Absent for a day to come. */
  spentAmount: v.nullish(amount),
});
export type PerformancePoint = v.InferOutput<typeof performancePoint>;

/** A cycle's spending beside the customer's average. */
export const performanceReply = record({
  payload: record({
    averageAmount: amount,
    cumulativeAverageAmount: amount,
    cumulativeSpentAmount: amount,
    differenceAmount: amount,
    points: listOf(performancePoint),
  }),
});
