import { toSize } from '#utilities/toSize.ts';
import type { ChartPoint } from '../types.ts';
import { BARS_HEIGHT } from './BarAreaChartConstants.ts';

export interface ChartBar {
  bar: ChartPoint;
  /** In points. */
  y: number;
  /** With what is still to be paid, which stands on top of what was spent; 0 without it. */
  y2: number;
}

export interface ChartValues {
  /** One for each point, the newest first. */
  data: ChartBar[];
  // At the top line, half way up, and at the foot line.
  yMaxValue: number;
  yMeanValue: number;
  yMinValue: number;
}

/** Half way up stands a quarter of the top: heights grow with the amount's square root, so that small ones can be seen. */
const TOP_TO_MEAN = 4;
const ROUND = [1, 1.5, 2, 2.5, 3, 4, 5, 6, 8, 10];
const LEAST_MEAN = 10;

const roundUp = (value: number) => {
  const size = 10 ** Math.floor(Math.log10(value));
  return (ROUND.find((step) => step * size >= value) ?? 10) * size;
};

const totalWithDue = ({ y, extraData }: ChartPoint) => {
  const due = toSize(extraData?.y);
  return due > 0 ? Math.max(toSize(y), 0) + due : 0;
};

/** The amount half way up a chart that has room for these bars. */
export const findMean = (bars: readonly ChartPoint[]): number => {
  const largest = bars.reduce((top, bar) => Math.max(top, toSize(bar.y), totalWithDue(bar)), 0);
  return roundUp(Math.max(largest / TOP_TO_MEAN, LEAST_MEAN));
};

export const generateChartValues = (bars: readonly ChartPoint[], yMeanValue: number): ChartValues => {
  const yMaxValue = yMeanValue * TOP_TO_MEAN;
  const toHeight = (amount?: number) => Math.sqrt(Math.max(toSize(amount), 0) / yMaxValue) * BARS_HEIGHT;
  return {
    data: bars.map((bar) => ({ bar, y: toHeight(bar.y), y2: toHeight(totalWithDue(bar)) })),
    yMaxValue,
    yMeanValue,
    yMinValue: 0,
  };
};
