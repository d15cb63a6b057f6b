import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCycleId, getSelectedPastCycleId } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

const { updateDetailsGraphSelectedCycleId, updateSelectedCycleId } = DMMActions.base;

/** The page begins with the dashboard's cycle. Whatever its chart chooses, the dashboard has its own again afterwards. */
export const useBorrowedCycle = () => {
  const store = useStore<DmmRootState>();
  const [pastCycleId] = useState(() => getSelectedPastCycleId(store.getState()));
  const getCycleId = useCallback(() => pastCycleId ?? getCurrentCycleId(store.getState()), [store, pastCycleId]);

  useFocusEffect(useCallback(() => void store.dispatch(updateDetailsGraphSelectedCycleId(getCycleId())), [store, getCycleId]));
  useEffect(
    () => () => {
      store.dispatch(updateSelectedCycleId({ cycleId: getCycleId(), forceMonthBarChartScrollUpdate: false }));
      store.dispatch(updateDetailsGraphSelectedCycleId(''));
    },
    [store, getCycleId],
  );
};
