import { useIsFocused } from '@react-navigation/native';
import { isEqual } from 'es-toolkit';
import { useSelector } from 'react-redux';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import type { CategoryGroup } from '#enums/CategoryGroup.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { getSelectedChartPointIndex, selectVisualizationMode } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectBars, selectCycleIdsFromChart } from '#state/graphs/pointSelectors.ts';
import { getIntervalsDate } from '#state/graphs/selectors.ts';
import type { TransactionFilters } from '#state/searches/types.ts';

const { DAILY, CLOSED_CYCLE, MONTHS6, MONTHS12 } = VisualizationMode;

/** The days of the selected bar, else those of the chosen period; none for whole cycles. */
const selectDates = (state: DmmRootState, categoryId?: string): TransactionFilters['dates'] => {
  const mode = selectVisualizationMode(state, categoryId);
  const areDays = mode === DAILY || mode === CLOSED_CYCLE;
  const bar = areDays ? selectBars(state, categoryId)[getSelectedChartPointIndex(state)] : undefined;
  if (bar && 'date' in bar) return { startDate: bar.date, endDate: bar.date };
  const { startDate, endDate } = bar ?? getIntervalsDate(state) ?? {};
  return { startDate, endDate };
};

const selectCycleType = (state: DmmRootState, categoryId?: string): 'specific' | 'selected' | '6months' | '12months' | 'all' => {
  const mode = selectVisualizationMode(state, categoryId);
  if (selectCycleIdsFromChart(state, categoryId)) return 'specific';
  if (getIntervalsDate(state)) return 'all'; // a chosen period may lie anywhere in them
  if (mode === MONTHS12) return '12months';
  return mode === MONTHS6 ? '6months' : 'selected';
};

export interface PreviewChoice {
  categoryGroup?: CategoryGroup;
  categoryIds?: string[];
  /** On the page of this category, whose chart then counts. */
  categoryId?: string;
}

const selectSearch = (state: DmmRootState, categoryId?: string) => ({
  dates: selectDates(state, categoryId),
  accountIds: getAccountsFilteredSelected(state),
  cycleType: selectCycleType(state, categoryId),
  cycleIds: selectCycleIdsFromChart(state, categoryId),
});
type Search = ReturnType<typeof selectSearch>;

/** The transactions behind the figures in view: of which cycles, days and accounts. */
export const usePreviewSearch = ({ categoryId, categoryIds = categoryId ? [categoryId] : undefined, categoryGroup }: PreviewChoice) => {
  const isInFront = useIsFocused();
  const { dates, accountIds, ...cycles } = useSelector(
    (state: DmmRootState) => selectSearch(state, categoryId),
    // What another page's chart chooses doesn't count for the pages behind it.
    (held: Search, next: Search) => !isInFront || isEqual(held, next),
  );
  const filters: TransactionFilters = { categoryGroup, categoryIds, dates, accountIds: accountIds.length > 0 ? accountIds : undefined };
  return { filters, ...cycles } as const;
};
