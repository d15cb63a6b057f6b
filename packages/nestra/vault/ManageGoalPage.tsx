import { useFocusEffect } from '@react-navigation/native';
import { ContainerGrow } from '@vantor/core/screen-kit';
import { useCallback, useEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { useLeaveClosedVault } from '#vault-changes/useLeaveClosedVault.ts';
import { useRenewedVaults } from '#vault-changes/useRenewal.ts';
import { GoalComponents } from './GoalComponents.tsx';
import { useArrival } from './useArrival.ts';
import { useCelebration } from './useCelebration.ts';

/** One vault, with all that can be done with it. */
export const ManageGoalPage = () => {
  const dispatch = useDispatch();
  const translateY = useSharedValue(0);
  // What an unfinished transfer had read no longer holds.
  useEffect(() => {
    dispatch(NestraActions.resetOperation());
  }, [dispatch]);
  useArrival();
  useRenewedVaults();
  useLeaveClosedVault();
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.timeline(), []));
  return (
    <ContainerGrow>
      <GoalComponents translateY={translateY} celebration={useCelebration()} />
    </ContainerGrow>
  );
};
