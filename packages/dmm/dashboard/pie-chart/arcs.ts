import { pick, sumBy } from 'es-toolkit';
import type { PieChartProps, PieSlice } from './types.ts';

/** Radians, clockwise from the top. */
export interface Arc {
  start: number;
  end: number;
}

export const FULL_TURN = 2 * Math.PI;

/** Only what the chart draws: the caller's other fields may hold amounts. */
const describe = (slice: PieSlice) => JSON.stringify(pick(slice, ['value', 'color']));

/** The arc of each slice, one after the other; fails for slices that can't share a circle. */
export const layoutArcs = (slices: readonly PieSlice[]): Arc[] => {
  for (const slice of slices) {
    if (slice.value < 0) throw new Error(`Invalid series: all numbers should be positive. The invalid slice: ${describe(slice)}`);
    if (!slice.color) throw new Error(`'color' is mandatory in the series. The invalid slice: ${describe(slice)}`);
  }
  const whole = sumBy(slices, ({ value }) => value);
  if (!(whole > 0)) throw new Error('Invalid series: sum of series is zero');

  let reached = 0;
  return slices.map(({ value }) => {
    const start = (reached / whole) * FULL_TURN;
    reached += value;
    return { start, end: (reached / whole) * FULL_TURN };
  });
};

/** The hole's share of the radius, 0 without one. */
export const holeRatio = (cover: PieChartProps['cover']): number => {
  const ratio = typeof cover === 'object' ? cover.radius : cover;
  if (ratio === undefined) return 0;
  if (!(ratio > 0 && ratio < 1)) throw new Error(`Invalid "coverRadius": It should be between zero and one. But it's ${ratio}`);
  return ratio;
};
