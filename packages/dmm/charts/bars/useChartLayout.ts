import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { getIsWeeklyViewVisualizationMode } from '#state/base/selectors.ts';
import { useVisualizationMode } from '../useVisualizationMode.ts';
import { BarAreaChartConstants as Constants } from './BarAreaChartConstants.ts';

/** Of a cycle's chart, which scrolls. */
const DAYS_IN_VIEW = 7;
const WEEKS_IN_VIEW = 4;

export const useBarsInView = (categoryId?: string): number => {
  const mode = useVisualizationMode(categoryId);
  const isWeekly = useSelector(getIsWeeklyViewVisualizationMode);
  if (mode === VisualizationMode.MONTHS6) return 6;
  if (mode === VisualizationMode.MONTHS12) return 12;
  return isWeekly ? WEEKS_IN_VIEW : DAYS_IN_VIEW;
};

export interface ChartLayout {
  barsInView: number;
  /** Of the bars in view, without the fading at their sides. */
  widthGraph: number;
  /** Of a bar with the space around it. */
  itemWidth: number;
  rectWidth: number;
  radius: number;
}

/** In a chart of this width. */
export const useChartLayout = (width: number, categoryId?: string): ChartLayout => {
  const barsInView = useBarsInView(categoryId);
  return useMemo(() => {
    const widthGraph = width - 2 * Constants.OVERLAY_WIDTH - Constants.WIDTH_LABEL_Y_AXIS;
    const itemWidth = widthGraph / barsInView;
    return {
      barsInView,
      widthGraph,
      itemWidth,
      rectWidth: Math.min(itemWidth * Constants.BAR_SHARE, Constants.BAR_WIDTH_MAX),
      radius: barsInView === 6 ? Constants.BAR_RADIUS_6MONTHS : Constants.BAR_RADIUS,
    };
  }, [width, barsInView]);
};
