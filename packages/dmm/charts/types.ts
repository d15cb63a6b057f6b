import type { VisualizationMode } from '#constants/VisualizationMode.ts';
import type { DayAggregate, WeekAggregate } from '#state/graphs/types.ts';

type Aggregate = Partial<DayAggregate> & Partial<Omit<WeekAggregate, keyof DayAggregate>>;

/** One bar. */
export interface ChartPoint {
  y?: number;
  xAxisLabel?: string;
  /** In words, where the label is short for it. */
  name?: string;
  /** Of a cycle's bar, 1 to 12. */
  month?: number;
  /** The day, or the first day of the week. */
  date?: string;
  /** The day or week that the bar stands for; `y` is what is still to be paid. */
  extraData?: Aggregate & { y: number };
}

export interface ChartData {
  /** The newest first; the chart shows it at its right end. */
  bars: ChartPoint[];
}

/** The days that the customer picked, as ISO dates. */
export interface GraphDateSelection {
  startDate: string;
  endDate: string;
}

export interface PeriodChart {
  mode: VisualizationMode;
  data: ChartData;
}
