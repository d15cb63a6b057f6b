import { selectCycleFigures } from '#components/amounts/useDetailsData.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { getIsWeeklyViewVisualizationMode, selectSelectedCycleId, selectVisualizationMode } from '#state/base/selectors.ts';
import { selectSpentAmountByCategory } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getIntervalAggregatesByCategoryOutput, getIntervalAggregatesOutput, selectMultipleCycles } from '#state/graphs/selectors.ts';
import { selectAggregates, selectAggregatesByCategory } from '#state/graphs/seriesSelectors.ts';
import { selectIsInMonths } from '../../loading/periodState.ts';

interface FiguresChoice {
  categoryId?: string;
  isIncome: boolean;
}

const selectMonthsAggregate = (state: DmmRootState, categoryId?: string) => {
  const cycles = selectMultipleCycles(state, categoryId);
  const isSix = selectVisualizationMode(state, categoryId) === VisualizationMode.MONTHS6;
  return (isSix ? cycles?.sixMonthsGraph : cycles?.twelveMonthsGraph)?.monthsGraphAggregate;
};

/** What came in or went out in all the time that the chart stands for. */
export const selectPeriodAmount = (state: DmmRootState, { categoryId, isIncome }: FiguresChoice): number => {
  const amount = isIncome ? 'incomeAmount' : 'spentAmount';
  if (selectIsInMonths(state, categoryId)) return selectMonthsAggregate(state, categoryId)?.[amount] ?? 0;
  const picked = categoryId ? getIntervalAggregatesByCategoryOutput(state) : getIntervalAggregatesOutput(state);
  if (picked) return picked[amount] ?? 0;
  // A category's amounts stand in one field, whether it is of income or not.
  if (categoryId) return selectSpentAmountByCategory(state, { cycleId: selectSelectedCycleId(state), categoryId }) ?? 0;
  return selectCycleFigures(state)?.[amount] ?? 0;
};

/** Of a day, a week or a month of that time. */
export const selectPeriodAverage = (state: DmmRootState, { categoryId, isIncome }: FiguresChoice): number | undefined => {
  if (selectIsInMonths(state, categoryId)) {
    const months = selectMonthsAggregate(state, categoryId);
    const average = isIncome ? months?.averageIncomeAmount : months?.averageSpentAmount;
    return categoryId ? (average ?? months?.average) : average;
  }
  const { dayAggregatesDto: days, weekAggregatesDto: weeks } =
    (categoryId ? selectAggregatesByCategory(state, categoryId) : selectAggregates(state)) ?? {};
  if (getIsWeeklyViewVisualizationMode(state)) return isIncome ? weeks?.averageIncomeAmountWeek : weeks?.averageSpentAmountWeek;
  return isIncome ? days?.averageIncomeAmountDay : days?.averageSpentAmountDay;
};
