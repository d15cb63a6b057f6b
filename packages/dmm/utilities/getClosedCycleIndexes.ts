import type { ChartPoint } from '#state/graphs/types.ts';

/** The positions of a cycle's points. */
export const getClosedCycleIndexes = (points: ChartPoint[], cycleId: string): number[] =>
  points.flatMap((point, index) => (point.cycleId === cycleId ? [index] : []));
