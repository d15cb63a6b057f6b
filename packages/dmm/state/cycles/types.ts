import type { NormalizedCollection } from '../normalize.ts';

/** A period of about a month that starts on the customer's payday. */
export interface ContextCycle {
  cycleId: string;
  /** The day of the month on which the cycle started. */
  cycleRenewalDay: number | string;
  /** The month that the cycle stands for, 1 to 12. */
  cycleMonth: number;
  startDate: string;
  endDate: string;
  contextId: string;
  accounts: { accountId: string }[];
}

/** The cycle that comes; empty until it is known. */
export type NextCycle = Partial<ContextCycle>;

/** The figures of one category in a period. */
export interface CategoryAggregate {
  /** The category's. */
  id: string;
  name?: string;
  /** Of an income category. */
  amount?: number;
  spentAmount?: number;
  dailyAverageSpentAmountWithinCycle?: number;
  ocurrencesCount?: number;
  average?: number;
  averageAmountWithinHistory?: number;
  actualVsAverageAmountWithinHistory?: number;
}

/** The totals of one cycle. */
export interface CycleAggregate {
  cycleId: string;
  cycleMonth: number;
  incomeAmount?: number;
  spentAmount?: number;
  upcomingAmount?: number;
  upcomingOccurrences?: number;
  dailyAverageSpentAmountWithinCycle?: number;
  currency?: string;
  categories?: CategoryAggregate[];
}

export interface CycleAggregateInfo {
  cycleId: string;
  incomeAmount: number;
  spentAmount: number;
  savedAmount: number;
  /** The cycle isn't one of the customer's. */
  noHistory: boolean;
  cycleMonth?: number;
  startDate?: string;
}

export interface ContextCyclesReply {
  currentCycle: ContextCycle;
  previousCycles: ContextCycle[];
  nextCycle?: NextCycle;
  currentCycleDateAdjustments?: unknown;
  nextCycleDateAdjustments?: unknown;
}

export interface GetContextCyclesResponse {
  payload: ContextCyclesReply;
}

export interface CyclesAggregateReply {
  cyclesAggregate: CycleAggregate[];
  /** Ids. */
  categoriesWithExpenses: string[];
}

export interface ContextCycleInfo {
  /** The current cycle first, then the previous ones. */
  contextCycles: NormalizedCollection<ContextCycle>;
  nextCycle: NextCycle;
  currentCycleAdjustments?: unknown;
  nextCycleDateAdjustments?: unknown;
}

export interface CyclesState {
  contextCycleInfo: ContextCycleInfo;
  cyclesAggregate: NormalizedCollection<CycleAggregate>;
}
