/*
 * Maps the dashboard's routes to functions that return their page components, with the compiler
 * checking the map against the module's route parameters.
 */
import type { Pages } from '@vantor/core/navigation';
import type { NestraParamList } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { DashboardPage } from './DashboardPage.tsx';
import { WalkthroughNestraPage } from './tour/WalkthroughNestraPage.tsx';

export const dashboardPages = {
  [NestraPaths.NESTRA_DASHBOARD]: () => DashboardPage,
  [NestraPaths.NESTRA_WALKTHROUGH]: () => WalkthroughNestraPage,
} satisfies Pages<NestraParamList>;
