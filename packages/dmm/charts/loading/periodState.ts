import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { selectVisualizationMode } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import {
  getIntervalAggregatesByCategoryOutput,
  getIntervalAggregatesOutput,
  getIntervalsDate,
  selectMultipleCycles,
} from '#state/graphs/selectors.ts';
import { selectExistsAggregateInformation } from '#state/graphs/seriesSelectors.ts';

export const selectIsInMonths = (state: DmmRootState, categoryId?: string): boolean => {
  const mode = selectVisualizationMode(state, categoryId);
  return mode === VisualizationMode.MONTHS6 || mode === VisualizationMode.MONTHS12;
};

/** The days that the customer picked, as long as their figures aren't there. */
export const selectMissingPeriod = (state: DmmRootState, categoryId?: string) => {
  const isThere = categoryId
    ? getIntervalAggregatesByCategoryOutput(state)?.categoryId === categoryId
    : getIntervalAggregatesOutput(state) !== undefined;
  return isThere ? undefined : getIntervalsDate(state);
};

/** Whether the chart has something to draw of the period that it stands for. */
export const selectHasBars = (state: DmmRootState, categoryId?: string): boolean => {
  if (selectIsInMonths(state, categoryId)) return Boolean(selectMultipleCycles(state, categoryId)?.cyclesAggregates.length);
  return selectExistsAggregateInformation(state, { categoryId }) && !selectMissingPeriod(state, categoryId);
};
