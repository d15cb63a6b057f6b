import { useMonthLong } from '@vantor/core/screen-kit';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import type { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectMultipleCycles } from '#state/graphs/selectors.ts';
import type { PeriodChart } from '../types.ts';
import { selectIsIncome } from './selectIsIncome.ts';

interface Months {
  mode: VisualizationMode;
  count: number;
  /** Letters of a month's name. */
  labelLength: number;
}

const SIX: Months = { mode: VisualizationMode.MONTHS6, count: 6, labelLength: 3 };
const TWELVE: Months = { mode: VisualizationMode.MONTHS12, count: 12, labelLength: 1 };

const useMonths = ({ mode, count, labelLength }: Months, side?: DetailsViewMode, categoryId?: string): PeriodChart => {
  const { toMonthLong } = useMonthLong();
  const cycles = useSelector((state: DmmRootState) => selectMultipleCycles(state, categoryId)?.cyclesAggregates);
  const isIncome = useSelector((state: DmmRootState) => selectIsIncome(state, side, categoryId));
  return useMemo(() => {
    const bars = (cycles ?? []).slice(0, count).map(({ cycleMonth, incomeAmount, spentAmount }) => {
      const name = toMonthLong(cycleMonth);
      return { y: isIncome ? incomeAmount : spentAmount, xAxisLabel: name.slice(0, labelLength), name, month: cycleMonth };
    });
    return { mode, data: { bars } };
  }, [cycles, count, labelLength, isIncome, mode, toMonthLong]);
};

/** A bar for each of the latest cycles. */
export const use6MonthsChartData = (side?: DetailsViewMode, categoryId?: string) => useMonths(SIX, side, categoryId);
export const use12MonthsChartData = (side?: DetailsViewMode, categoryId?: string) => useMonths(TWELVE, side, categoryId);
