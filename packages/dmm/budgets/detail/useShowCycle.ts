import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCycleId, getSelectedCycleId } from '#state/base/selectors.ts';

/** Selects the cycle that the page was opened for, or the current one: all figures are those of the selected cycle. Answers its id. */
export const useShowCycle = (): string | undefined => {
  const dispatch = useDispatch();
  const currentCycleId = useSelector(getCurrentCycleId);
  const selectedCycleId = useSelector(getSelectedCycleId);
  const { cycleId = currentCycleId } = useRouteDMM<typeof DMMPaths.DMM_BUDGET_DETAIL>().params ?? {};
  useFocusEffect(
    useCallback(() => {
      if (cycleId === selectedCycleId) return;
      dispatch(DMMActions.base.updateSelectedCycleId({ cycleId, forceMonthBarChartScrollUpdate: true }));
    }, [dispatch, cycleId, selectedCycleId]),
  );
  return cycleId;
};
