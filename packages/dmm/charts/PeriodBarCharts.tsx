import { ScrollableBarChart } from './bars/ScrollableBarChart.tsx';
import { useClosedChartData } from './data/useDailyChartData.ts';
import { use12MonthsChartData, use6MonthsChartData } from './data/useMonthsChartData.ts';
import { useDetailsSide } from './useDetailsSide.ts';

interface PeriodBarChartProps {
  categoryId?: string;
}

/** The days or weeks of a cycle that has ended. */
export const CloseBarChart = ({ categoryId }: PeriodBarChartProps) => (
  <ScrollableBarChart data={useClosedChartData(useDetailsSide(), categoryId).data} categoryId={categoryId} />
);

export const LastSixMonthsBarChart = ({ categoryId }: PeriodBarChartProps) => (
  <ScrollableBarChart data={use6MonthsChartData(useDetailsSide(), categoryId).data} categoryId={categoryId} />
);

export const LastTwelveMonthsBarChart = ({ categoryId }: PeriodBarChartProps) => (
  <ScrollableBarChart data={use12MonthsChartData(useDetailsSide(), categoryId).data} categoryId={categoryId} />
);
