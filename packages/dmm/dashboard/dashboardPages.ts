import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DashboardPage } from './DashboardPage.tsx';

export const dashboardPages: Pages<DmmParamList> = {
  [DMMPaths.DMM_DASHBOARD]: () => DashboardPage,
};
