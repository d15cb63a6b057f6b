import { useMemo } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getIntervalsDate } from '#state/graphs/selectors.ts';
import type { GraphDateSelection } from '../types.ts';
import { requestPeriod } from './graphRequests.ts';

const { base, graphs } = DMMActions;

/** The days that the customer picked for the charts, and the calendar's ways to change them. */
export const useGraphInfoDetails = (categoryId?: string) => {
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const dateSelection: GraphDateSelection | undefined = useSelector(getIntervalsDate);
  const changes = useMemo(
    () => ({
      handleConfirm: (startDate: string, endDate = '') => {
        const intervalsDate = { startDate, endDate };
        const showMode = categoryId ? base.updateCategoryDetailVisualizationMode : base.updateDetailsViewVisualizationMode;
        dispatch(base.updateWeeklyViewVisualizationMode(false));
        dispatch(graphs.setIntervalsDate({ intervalsDate }));
        dispatch(showMode(VisualizationMode.DAILY));
        dispatch(requestPeriod(store.getState(), categoryId, intervalsDate));
      },
      handleClear: () => void dispatch(graphs.getIntervalAggregatesPaginatedClear()),
    }),
    [categoryId, dispatch, store],
  );
  return { dateSelection, ...changes };
};
