import { createSelector } from '@reduxjs/toolkit';
import { getUTCDate } from '@vantor/core/utilities';
import { orderBy } from 'es-toolkit';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectBars } from '#state/graphs/pointSelectors.ts';
import type { DayAggregate, WeekAggregate } from '#state/graphs/types.ts';
import { perArgument } from '#state/perArgument.ts';
import type { ChartPoint, PeriodChart } from '../types.ts';
import { selectIsIncome } from './selectIsIncome.ts';

const dayOf = (date: string) => getUTCDate(date).getUTCDate();

const toPlace = (aggregate: DayAggregate | WeekAggregate) => {
  if ('date' in aggregate) return { date: aggregate.date, xAxisLabel: String(dayOf(aggregate.date)), cycleId: aggregate.cycleId };
  const { startDate, endDate, impactedCycles } = aggregate;
  return { date: startDate, xAxisLabel: `${dayOf(startDate)}-${dayOf(endDate)}`, cycleId: impactedCycles[0]?.cycleId };
};

const NOTHING_DUE = { upcomingAmount: 0, upcomingOccurrences: 0 };

const toPoint = (aggregate: DayAggregate | WeekAggregate, isIncome: boolean, side?: DetailsViewMode): ChartPoint => {
  const { cycleId, ...place } = toPlace(aggregate);
  const y = side === DetailsViewMode.OUTCOME ? (aggregate.upcomingAmount ?? 0) : 0;
  return {
    ...place,
    y: isIncome ? aggregate.incomeAmount : aggregate.spentAmount,
    // What is due will be paid, not received.
    extraData: { ...aggregate, ...(isIncome && NOTHING_DUE), cycleId, y },
  };
};

/** Made once for all that read them. */
const selectPoints = perArgument((side?: DetailsViewMode, categoryId?: string) =>
  createSelector(
    [(state: DmmRootState) => selectBars(state, categoryId), (state: DmmRootState) => selectIsIncome(state, side, categoryId)],
    (aggregates, isIncome) =>
      orderBy(
        aggregates.map((aggregate) => toPoint(aggregate, isIncome, side)),
        ['date'],
        ['desc'],
      ),
  ),
);

const usePeriod = (mode: VisualizationMode, side?: DetailsViewMode, categoryId?: string): PeriodChart => {
  const bars = useSelector((state: DmmRootState) => selectPoints(state, side, categoryId));
  return useMemo(() => ({ mode, data: { bars } }), [mode, bars]);
};

/** A bar for each day, or each week, of the cycles or of the days that the customer picked. */
export const useDailyChartData = (side?: DetailsViewMode, categoryId?: string) => usePeriod(VisualizationMode.DAILY, side, categoryId);
export const useClosedChartData = (side?: DetailsViewMode, categoryId?: string) =>
  usePeriod(VisualizationMode.CLOSED_CYCLE, side, categoryId);
