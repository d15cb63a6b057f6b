import { isEqual } from 'es-toolkit';
import { useSelector } from 'react-redux';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import type { CategoryGroup } from '#enums/CategoryGroup.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { getDetailsViewVisualizationMode, getIsWeeklyViewVisualizationMode, getSelectedChartPointIndex } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectCycleIdsFromChart } from '#state/graphs/pointSelectors.ts';
import { getIntervalsDate } from '#state/graphs/selectors.ts';
import { selectDayAggregates, selectWeekAggregates } from '#state/graphs/seriesSelectors.ts';
import type { TransactionFilters } from '#state/searches/types.ts';

const { DAILY, CLOSED_CYCLE, MONTHS6, MONTHS12 } = VisualizationMode;

/** The days of the selected bar, else those of the chosen period; none for whole cycles. */
const selectDates = (state: DmmRootState): TransactionFilters['dates'] => {
  const index = getSelectedChartPointIndex(state);
  const mode = getDetailsViewVisualizationMode(state);
  if (getIsWeeklyViewVisualizationMode(state)) {
    const week = selectWeekAggregates(state)[index];
    if (week) return { startDate: week.startDate, endDate: week.endDate };
  } else if (mode === DAILY || mode === CLOSED_CYCLE) {
    const day = selectDayAggregates(state)[index];
    if (day) return { startDate: day.date, endDate: day.date };
  }
  const { startDate, endDate } = getIntervalsDate(state) ?? {};
  return { startDate, endDate };
};

const selectCycleType = (state: DmmRootState) => {
  const mode = getDetailsViewVisualizationMode(state);
  if (selectCycleIdsFromChart(state)) return 'specific';
  if (mode === MONTHS12 || getIntervalsDate(state)) return '12months'; // a chosen period may begin as long ago
  return mode === MONTHS6 ? '6months' : 'selected';
};

interface PreviewChoice {
  categoryGroup?: CategoryGroup;
  categoryIds?: string[];
}

/** The transactions behind the figures in view: of which cycles, days and accounts. */
export const usePreviewSearch = (choice: PreviewChoice) => {
  const accountIds = useSelector(getAccountsFilteredSelected);
  const filters: TransactionFilters = {
    ...choice,
    dates: useSelector(selectDates, isEqual),
    accountIds: accountIds.length > 0 ? accountIds : undefined,
  };
  return {
    filters,
    cycleType: useSelector(selectCycleType),
    cycleIds: useSelector((state: DmmRootState) => selectCycleIdsFromChart(state)),
  } as const;
};
