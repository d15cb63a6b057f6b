import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import type { Vault } from '#records/types.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { isUnconfigured } from './isUnconfigured.ts';

const events = NestraFirebaseActionEventsCreators.dashboard;

/** Answers what a press on a vault does: it opens the vault, or first sets up an emergency fund. */
export const useOpenVault = () => {
  const dispatch = useDispatch();
  const { navigate, canOpen } = useNestraNavigation();
  return useCallback(
    (vault: Vault) => {
      const isNew = isUnconfigured(vault);
      const route = isNew ? NestraPaths.NESTRA_EMERGENCY_FUND_ONBOARDING : NestraPaths.NESTRA_MANAGE_GOAL;
      if (!canOpen(route)) return undefined;
      return () => {
        dispatch(NestraActions.updateVaultIdSelected(vault.id));
        if (isNew) events.startEmergencyFund();
        else events.openGoal(vault.category);
        navigate(route);
      };
    },
    [dispatch, navigate, canOpen],
  );
};
