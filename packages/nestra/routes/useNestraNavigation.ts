import { useFlowNavigation } from '@vantor/core/navigation';
import { useMemo } from 'react';
import { useStore } from 'react-redux';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import type { NestraParamList } from './NestraParamList.ts';
import { NestraPaths } from './NestraPaths.ts';

const { NESTRA_DASHBOARD, NESTRA_MANAGE_GOAL, NESTRA_RULES_ADD_RULES } = NestraPaths;

/** The flow's navigation, with the ways out of a series of pages. */
export const useNestraNavigation = () => {
  const navigation = useFlowNavigation<NestraParamList>(NESTRA_DASHBOARD);
  const store = useStore<NestraRootState>();
  return useMemo(() => {
    const goToDashboard = (params?: NestraParamList[typeof NESTRA_DASHBOARD]) => navigation.openAlone(NESTRA_DASHBOARD, params);
    /** A vault that couldn't be read after its creation has no page yet. The dashboard reads it. */
    const hasVault = () => selectSelectedVault(store.getState()) !== undefined;
    return {
      ...navigation,
      /** Closes all pages above the dashboard. */
      goToDashboard,
      /** Leaves the selected vault's page open, above the dashboard. */
      resetToVault: (params?: NestraParamList[typeof NESTRA_MANAGE_GOAL]) =>
        hasVault() ? navigation.openAboveDashboard(NESTRA_MANAGE_GOAL, params) : goToDashboard(),
      /** Leaves the selected vault's page open, with what makes its rules above it. */
      resetToNewRules: () => (hasVault() ? navigation.openSeries([[NESTRA_MANAGE_GOAL], [NESTRA_RULES_ADD_RULES]]) : goToDashboard()),
    };
  }, [navigation, store]);
};
