import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { getDetailsViewVisualizationMode, getIsWeeklyViewVisualizationMode, selectHasChartPointSelected } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

export type AverageUnit = 'daily' | 'week' | 'month';

/** What the categories' averages are of. */
export const selectAverageUnit = (state: DmmRootState): AverageUnit => {
  const mode = getDetailsViewVisualizationMode(state);
  const isInDays = mode === VisualizationMode.DAILY || mode === VisualizationMode.CLOSED_CYCLE;
  if (!isInDays || !selectHasChartPointSelected(state)) return 'month';
  return getIsWeeklyViewVisualizationMode(state) ? 'week' : 'daily';
};
