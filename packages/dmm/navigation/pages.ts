import type { ComponentType } from 'react';
import { AccountsSettingsPage } from '#accounts/settings/AccountsSettingsPage.tsx';
import { AccountsPage } from '#accounts/setup/AccountsPage.tsx';
import { MonthlyCycleSettingsPage } from '#cycles/settings/MonthlyCycleSettingsPage.tsx';
import { DashboardPage } from '#dashboard/DashboardPage.tsx';
import { GeneralViewDetailReceivedPage } from '#general-view/received/GeneralViewDetailReceivedPage.tsx';
import { OffCycleTransactionsPage } from '#off-cycle/OffCycleTransactionsPage.tsx';
import { CreateAccountPage } from '#setup/create-account/CreateAccountPage.tsx';
import { InterstitialPage } from '#setup/interstitial/InterstitialPage.tsx';
import { MonthlyCycleCalendarPage } from '#setup/payday/MonthlyCycleCalendarPage.tsx';
import { OnboardingStoriesPage } from '#setup/stories/OnboardingStoriesPage.tsx';
import { TransitionDelayPage } from '#setup/transition-delay/TransitionDelayPage.tsx';
import { SetupTransitionPage } from '#setup/transition/SetupTransitionPage.tsx';
import { ChangeTransactionCyclePage } from '#transaction-edit/cycle/ChangeTransactionCyclePage.tsx';
import { AdvancedFilters } from '#transactions/filters/AdvancedFilters.tsx';
import { TransactionsListPage } from '#transactions/page/TransactionsListPage.tsx';
import { TransactionsListSelectedPage } from '#transactions/selected/TransactionsListSelectedPage.tsx';
import type { DmmRoute } from './DmmNavigationContext.ts';
import { DMMPaths } from './DMMPaths.ts';

/** The page of each route, loaded when it is first opened; a route without one isn't in the navigation. */
export const pages: Partial<Record<DmmRoute, () => ComponentType>> = {
  [DMMPaths.DMM_DASHBOARD]: () => DashboardPage,
  [DMMPaths.DMM_GENERAL_VIEW_DETAIL_RECEIVED]: () => GeneralViewDetailReceivedPage,
  [DMMPaths.DMM_SETUP_ON_BOARDING]: () => OnboardingStoriesPage,
  [DMMPaths.DMM_SETUP_INTERSTITIAL]: () => InterstitialPage,
  [DMMPaths.DMM_SETUP_ACCOUNTS]: () => AccountsPage,
  [DMMPaths.DMM_SETUP_DATE]: () => MonthlyCycleCalendarPage,
  [DMMPaths.DMM_SETUP_TRANSITION]: () => SetupTransitionPage,
  [DMMPaths.DMM_SETUP_TRANSITION_DELAY]: () => TransitionDelayPage,
  [DMMPaths.DMM_SETUP_CREATE_ACCOUNT]: () => CreateAccountPage,
  [DMMPaths.DMM_SETTINGS_ACCOUNTS]: () => AccountsSettingsPage,
  [DMMPaths.DMM_SETTINGS_DATE]: () => MonthlyCycleSettingsPage,
  [DMMPaths.DMM_TRANSACTIONS_LIST]: () => TransactionsListPage,
  [DMMPaths.DMM_TRANSACTIONS_LIST_SELECTED_PAGE]: () => TransactionsListSelectedPage,
  [DMMPaths.DMM_ADVANCED_FILTERS]: () => AdvancedFilters,
  [DMMPaths.DMM_CHANGE_TRANSACTION_CYCLE]: () => ChangeTransactionCyclePage,
  [DMMPaths.DMM_TRANSACTIONS_OFF_CYCLE]: () => OffCycleTransactionsPage,
};
