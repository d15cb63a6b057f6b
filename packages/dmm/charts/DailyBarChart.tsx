import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { DMMActions } from '#state/actions.ts';
import { getSelectedCycleId, selectSelectedCycleId } from '#state/base/selectors.ts';
import { getAllCycleIds } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getIntervalsDate } from '#state/graphs/selectors.ts';
import { type BarsInView, LOADED_AHEAD, ScrollableBarChart, type ScrollableBarChartHandle } from './bars/ScrollableBarChart.tsx';
import { useBarsInView } from './bars/useChartLayout.ts';
import { ChartNavigationUpcomingPayment } from './ChartNavigationUpcomingPayment.tsx';
import { cycleOf, findInitialIndex } from './data/cycleBars.ts';
import { useDailyChartData } from './data/useDailyChartData.ts';
import type { ChartPoint } from './types.ts';
import { useDetailsSide } from './useDetailsSide.ts';
import { useLoadOlderCycles } from './useLoadOlderCycles.ts';

/** The page shows the figures of the cycle that the chart has come to. */
const useTellCycle = (oldest?: ChartPoint) => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const store = useStore<DmmRootState>();
  const cycleId = oldest && cycleOf(oldest);
  useEffect(() => {
    const state = store.getState();
    // The current cycle's last week reaches into one that hasn't begun.
    const isKnown = cycleId !== undefined && getAllCycleIds(state).includes(cycleId);
    if (!isFocused || !isKnown || cycleId === selectSelectedCycleId(state)) return;
    dispatch(DMMActions.base.updateDetailsGraphSelectedCycleId(cycleId));
  }, [dispatch, store, isFocused, cycleId]);
};

/** The days or weeks back from the end of the cycle, or of the period that the customer picked. */
export const DailyBarChart = ({ categoryId }: { categoryId?: string }) => {
  const side = useDetailsSide();
  const { data } = useDailyChartData(side, categoryId);
  const { bars } = data;
  const selectedCycleId = useSelector(getSelectedCycleId);
  const period = useSelector(getIntervalsDate);
  const barsInView = useBarsInView(categoryId);
  const chart = useRef<ScrollableBarChartHandle>(null);
  const [inView, setInView] = useState<BarsInView>();
  useTellCycle(inView && bars[inView.oldest]);

  const loadOlder = useLoadOlderCycles(categoryId);
  const count = bars.length;
  const follow = useCallback(
    (bars: BarsInView) => {
      setInView(bars);
      const left = count - 1 - bars.oldest;
      if (left < LOADED_AHEAD * barsInView) loadOlder(left === 0);
    },
    [count, barsInView, loadOlder],
  );

  const nextPayment = bars.slice(0, inView?.newest ?? 0).findLastIndex(({ extraData }) => Boolean(extraData?.upcomingOccurrences));
  return (
    <View>
      <ScrollableBarChart
        key={period && period.startDate + period.endDate}
        ref={chart}
        data={data}
        categoryId={categoryId}
        initialScrollIndex={period ? 0 : findInitialIndex(bars, selectedCycleId, barsInView)}
        onViewableItemsChanged={follow}
      />
      {side !== DetailsViewMode.INCOME && nextPayment !== -1 && (
        <ChartNavigationUpcomingPayment onPress={() => chart.current?.scrollToIndex(nextPayment)} />
      )}
    </View>
  );
};
