import { useCallback } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { RequestState } from '#constants/RequestState.ts';
import { getCurrentCycleId, getSelectedCycleId } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getIntervalsDate } from '#state/graphs/selectors.ts';
import { selectSeries } from '#state/graphs/seriesSelectors.ts';
import { requestOlderCycles } from './loading/graphRequests.ts';

/**
 * Asks for the next older cycles, unless the chart stands for one cycle or for days that were picked.
 * It is another function once cycles have come: they may be others than those that the chart needs.
 */
export const useLoadOlderCycles = (categoryId?: string) => {
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const isLoaded = useSelector((state: DmmRootState) => selectSeries(state, { categoryId })?.requestState === RequestState.SUCCESS);
  return useCallback(
    (isAtEnd: boolean) => {
      const state = store.getState();
      const series = selectSeries(state, { categoryId });
      const goesBack = getSelectedCycleId(state) === getCurrentCycleId(state) && !getIntervalsDate(state);
      if (!goesBack || !series || series.isLastPage) return;
      // What has failed is asked for again where the customer misses it.
      const canAsk = isLoaded || (series.requestState === RequestState.ERROR && isAtEnd);
      if (canAsk) dispatch(requestOlderCycles(state, categoryId));
    },
    [categoryId, dispatch, store, isLoaded],
  );
};
