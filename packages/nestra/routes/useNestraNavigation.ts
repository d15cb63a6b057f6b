import { useFlowNavigation } from '@vantor/core/navigation';
import { useMemo } from 'react';
import type { NestraParamList } from './NestraParamList.ts';
import { NestraPaths } from './NestraPaths.ts';

const { NESTRA_DASHBOARD, NESTRA_MANAGE_GOAL, NESTRA_RULES_ADD_RULES } = NestraPaths;

/** The flow's navigation, with the ways out of a series of pages. */
export const useNestraNavigation = () => {
  const navigation = useFlowNavigation<NestraParamList>(NESTRA_DASHBOARD);
  return useMemo(
    () => ({
      ...navigation,
      /** Closes all pages above the dashboard. */
      goToDashboard: (params?: NestraParamList[typeof NESTRA_DASHBOARD]) => navigation.openAlone(NESTRA_DASHBOARD, params),
      /** Leaves the selected vault's page open, above the dashboard. */
      resetToVault: (params?: NestraParamList[typeof NESTRA_MANAGE_GOAL]) => navigation.openAboveDashboard(NESTRA_MANAGE_GOAL, params),
      /** Leaves the selected vault's page open, with what makes its rules above it. */
      resetToNewRules: () => navigation.openSeries([[NESTRA_MANAGE_GOAL], [NESTRA_RULES_ADD_RULES]]),
    }),
    [navigation],
  );
};
