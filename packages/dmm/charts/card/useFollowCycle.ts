import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCycleId, getSelectedCycleId } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getIntervalsDate } from '#state/graphs/selectors.ts';

const { DAILY, CLOSED_CYCLE } = VisualizationMode;

const selectIsCurrentCycle = (state: DmmRootState) => getSelectedCycleId(state) === getCurrentCycleId(state);

/** The details show days again when another cycle, or a chosen period, takes the place of what they showed. */
export const useFollowCycle = (categoryId?: string): void => {
  const dispatch = useDispatch();
  const isCurrentCycle = useSelector(selectIsCurrentCycle);
  const period = useSelector(getIntervalsDate);
  useEffect(() => {
    if (!categoryId) dispatch(DMMActions.base.updateDetailsViewVisualizationMode(isCurrentCycle || period ? DAILY : CLOSED_CYCLE));
  }, [dispatch, categoryId, isCurrentCycle, period]);
};
