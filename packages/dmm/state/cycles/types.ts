import type { NormalizedCollection } from '../normalize.ts';
import type { ContextCycle, CycleAggregate } from '#service/replies/cycles.ts';

export type {
  ContextCycle,
  CategoryAggregate,
  CycleAggregate,
  ContextCyclesReply,
  GetContextCyclesResponse,
  CyclesAggregateReply,
} from '#service/replies/cycles.ts';

/** The cycle that comes; empty until it is known. */
export type NextCycle = Partial<ContextCycle>;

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
