import type { ComponentType } from 'react';
import { AccountsSettingsPage } from '#accounts/settings/AccountsSettingsPage.tsx';
import { AccountsPage } from '#accounts/setup/AccountsPage.tsx';
import { MonthlyCycleSettingsPage } from '#cycles/settings/MonthlyCycleSettingsPage.tsx';
import { DashboardPage } from '#dashboard/DashboardPage.tsx';
import { GeneralViewDetailReceivedPage } from '#general-view/received/GeneralViewDetailReceivedPage.tsx';
import type { DmmRoute } from './DmmNavigationContext.ts';
import { DMMPaths } from './DMMPaths.ts';

/** The page of each route, loaded when it is first opened; a route without one isn't in the navigation. */
export const pages: Partial<Record<DmmRoute, () => ComponentType>> = {
  [DMMPaths.DMM_DASHBOARD]: () => DashboardPage,
  [DMMPaths.DMM_GENERAL_VIEW_DETAIL_RECEIVED]: () => GeneralViewDetailReceivedPage,
  [DMMPaths.DMM_SETUP_ACCOUNTS]: () => AccountsPage,
  [DMMPaths.DMM_SETTINGS_ACCOUNTS]: () => AccountsSettingsPage,
  [DMMPaths.DMM_SETTINGS_DATE]: () => MonthlyCycleSettingsPage,
};
