import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { getAction, getIsDmmFirstUsageAfterSetup, getIsToShowWalkThrough } from '#state/base/selectors.ts';

/** Shows the customer around once, when the dashboard is ready and in front. */
export const useStartWalkthrough = (): void => {
  const dispatch = useDispatch();
  const { navigate, canOpen } = useDmmNavigation();
  const isInFront = useIsFocused();
  const isReady = useSelector(getAction) === GetDmmAction.DASHBOARD;
  const isFirstUsage = useSelector(getIsDmmFirstUsageAfterSetup);
  const isWanted = useSelector(getIsToShowWalkThrough);
  const isDue = isInFront && isReady && (isFirstUsage || isWanted);

  const start = useEffectEvent(() => {
    if (!canOpen(DMMPaths.DMM_DASHBOARD_WALKTHROUGH)) return;
    void DMMService.setWalkthroughStatusOperation().catch(() => undefined); // the service has told of it
    dispatch(DMMActions.base.updateIsToShowWalkThrough(false));
    dispatch(DMMActions.base.updateDmmFirstUsageAfterSetupCompleted(false));
    navigate(DMMPaths.DMM_DASHBOARD_WALKTHROUGH);
  });
  useEffect(() => {
    if (isDue) start();
  }, [isDue]);
};
