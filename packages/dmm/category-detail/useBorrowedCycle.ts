import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { DMMActions } from '#state/actions.ts';
import { getSelectedCycleId } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

const { updateDetailsGraphSelectedCycleId, updateSelectedCycleId } = DMMActions.base;

/** The page begins with the dashboard's cycle. Whatever its chart chooses, the dashboard has its own again afterwards. */
export const useBorrowedCycle = () => {
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const [cycleId] = useState(() => getSelectedCycleId(store.getState()));

  useFocusEffect(useCallback(() => void dispatch(updateDetailsGraphSelectedCycleId(cycleId)), [dispatch, cycleId]));
  useEffect(
    () => () => {
      dispatch(updateSelectedCycleId({ cycleId, forceMonthBarChartScrollUpdate: false }));
      dispatch(updateDetailsGraphSelectedCycleId(''));
    },
    [dispatch, cycleId],
  );
};
