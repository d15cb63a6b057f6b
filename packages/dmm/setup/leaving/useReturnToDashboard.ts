import { useEffect, useEffectEvent } from 'react';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';

/** Ends the setup's page as soon as it has nothing more to wait for; the dashboard knows what comes next. */
export const useReturnToDashboard = (isDue: boolean): void => {
  const { navigate } = useDmmNavigation();
  const goBack = useEffectEvent(() => navigate(DMMPaths.DMM_DASHBOARD));
  useEffect(() => {
    if (isDue) goBack();
  }, [isDue]);
};
