import type { PerformancePoint } from '#service/replies/cycles.ts';

/** The days at the chart's edges. Those of a month end there, unless today's label needs the room. */
export const toDomain = (points: readonly PerformancePoint[]) => {
  const last = points.length - 1;
  const roomFor = (outermost: number, next: number) => {
    if (points[outermost]?.mark) return 2;
    return points[next]?.mark ? 1 : 0;
  };
  return { xMinValue: 0 - roomFor(0, 1), xMaxValue: last + roomFor(last, last - 1) };
};
