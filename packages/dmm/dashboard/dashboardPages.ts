import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DashboardPage } from './DashboardPage.tsx';

export const dashboardPages = {
  [DMMPaths.DMM_DASHBOARD]: () => DashboardPage,
} satisfies Pages<DmmParamList>;
