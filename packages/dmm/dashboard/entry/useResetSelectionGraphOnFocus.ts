import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { DMMActions } from '#state/actions.ts';

/** Forgets what was chosen on a chart each time that the page comes to the front. */
export const useResetSelectionGraphOnFocus = (): void => {
  const dispatch = useDispatch();
  useFocusEffect(useCallback(() => void dispatch(DMMActions.global.resetSelectionGraph()), [dispatch]));
};
