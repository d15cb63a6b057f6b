import type { DmmPerformance, PerformancePoint } from '#state/base/types.ts';
import type { CategoryAggregate, ContextCycle, ContextCyclesReply, CycleAggregate, CyclesAggregateReply } from '#state/cycles/types.ts';
import type {
  AggregatesOutput,
  AggregatesPage,
  CycleAndCategoryDaysSuccess,
  CycleDaysSuccess,
  DayAggregate,
  DayAggregates,
  DmmGraph,
  IntervalAggregate,
  MonthsGraph,
  MultipleCycleAggregate,
  WeekAggregate,
  WeekAggregates,
} from '#state/graphs/types.ts';
import { id, list, optional, payloadOf, record } from '../readers.ts';

const cycle = record<ContextCycle>({ cycleId: id, contextId: id, accounts: list(record<{ accountId: string }>({ accountId: id })) });
const categories = optional(list(record<CategoryAggregate>({ id })));
const cycleAggregate = record<CycleAggregate>({ cycleId: id, categories });

export const contextCycles = record<ContextCyclesReply>({
  currentCycle: cycle,
  previousCycles: list(cycle),
  nextCycle: optional(record({})),
});
export const contextCyclesReply = payloadOf(contextCycles);

export const cyclesAggregate = record<CyclesAggregateReply>({
  cyclesAggregate: list(cycleAggregate),
  categoriesWithExpenses: list(id),
});
export const cyclesAggregateReply = payloadOf(cyclesAggregate);

const days = optional(record<DayAggregates>({ days: optional(list(record<DayAggregate>({ cycleId: id, categories }))) }));
const weeks = optional(
  record<WeekAggregates>({
    weeks: optional(list(record<WeekAggregate>({ impactedCycles: list(record<{ cycleId: string }>({ cycleId: id })), categories }))),
  }),
);

export const aggregatesReply = record<AggregatesPage>({
  aggregatesOutputDtos: list(
    record<AggregatesOutput>({
      cycleId: id,
      cycleAggregate: optional(record<{ categories?: CategoryAggregate[] }>({ categories })),
      dayAggregatesDto: days,
      weekAggregatesDto: weeks,
    }),
  ),
  lastCycleReturned: optional(id),
});

export const intervalReply = record<IntervalAggregate>({
  dayAggregatesDto: days,
  weekAggregatesDto: weeks,
  categoryAggregates: categories,
});

const graph = record<DmmGraph>({ chartPoint: list(record({})) });
const months = record<MonthsGraph>({ graph });

export const cycleDaysReply = record<CycleDaysSuccess['response']>({ graph, cycles: list(cycleAggregate) });
export const categoryDaysReply = record<CycleAndCategoryDaysSuccess['response']>({ graph });
export const multipleCyclesReply = record<MultipleCycleAggregate>({
  sixMonthsGraph: months,
  twelveMonthsGraph: months,
  cyclesAggregates: list(cycleAggregate),
});
export const categoryMultipleCyclesReply = record<{ data: MultipleCycleAggregate }>({ data: multipleCyclesReply });

export const performanceReply = payloadOf(record<DmmPerformance>({ points: list(record<PerformancePoint>({})) }));
