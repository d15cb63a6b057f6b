import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCycleId, getDetailsViewVisualizationMode, getSelectedCycleId } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

const { DAILY, CLOSED_CYCLE, MONTHS6, MONTHS12 } = VisualizationMode;

/** Ends what other pages have begun: the dashboard selects no transactions and shows a cycle, not months. */
export const useSettleOnFocus = (): void => {
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  useFocusEffect(
    useCallback(() => {
      dispatch(DMMActions.transactions.updateSelectionMode(SelectionBarMode.INACTIVE));
      const state = store.getState();
      const mode = getDetailsViewVisualizationMode(state);
      if (mode !== MONTHS6 && mode !== MONTHS12) return;
      const isCurrent = getSelectedCycleId(state) === getCurrentCycleId(state);
      dispatch(DMMActions.base.updateDetailsViewVisualizationMode(isCurrent ? DAILY : CLOSED_CYCLE));
    }, [dispatch, store]),
  );
};
