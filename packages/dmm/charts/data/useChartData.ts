import type { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { useClosedChartData, useDailyChartData } from './useDailyChartData.ts';
import { use12MonthsChartData, use6MonthsChartData } from './useMonthsChartData.ts';

/** What the charts of all periods show. */
export const useChartData = (side?: DetailsViewMode, categoryId?: string) => ({
  months6: use6MonthsChartData(side, categoryId),
  months12: use12MonthsChartData(side, categoryId),
  daily: useDailyChartData(side, categoryId),
  closed: useClosedChartData(side, categoryId),
});
