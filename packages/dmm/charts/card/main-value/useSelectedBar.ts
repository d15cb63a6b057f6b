import { useSelector } from 'react-redux';
import { getSelectedChartPointIndex } from '#state/base/selectors.ts';
import { useChartData } from '../../data/useChartData.ts';
import type { ChartPoint } from '../../types.ts';
import { useDetailsSide } from '../../useDetailsSide.ts';
import { useVisualizationMode } from '../../useVisualizationMode.ts';

/** Nothing while the whole period counts. */
export const useSelectedBar = (categoryId?: string): ChartPoint | undefined => {
  const mode = useVisualizationMode(categoryId);
  const charts = Object.values(useChartData(useDetailsSide(), categoryId));
  const index = useSelector(getSelectedChartPointIndex);
  return charts.find((chart) => chart.mode === mode)?.data.bars[index];
};

/** Whether a bar stands for payments to come alone. */
export const isUpcomingOnly = ({ y = 0, extraData }: ChartPoint): boolean => y === 0 && (extraData?.upcomingAmount ?? 0) !== 0;
