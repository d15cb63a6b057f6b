import type { Pages } from '@vantor/core/navigation';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { AccountsPage } from './accounts/AccountsPage.tsx';
import { CreateAccountPage } from './create-account/CreateAccountPage.tsx';
import { InterstitialPage } from './interstitial/InterstitialPage.tsx';
import { MonthlyCycleCalendarPage } from './payday/MonthlyCycleCalendarPage.tsx';
import { OnboardingStoriesPage } from './stories/OnboardingStoriesPage.tsx';
import { TransitionDelayPage } from './transition-delay/TransitionDelayPage.tsx';
import { SetupTransitionPage } from './transition/SetupTransitionPage.tsx';

/** In a stack of their own: the dashboard has nothing to show until the setup is done. */
export const setupPages = {
  [DMMPaths.DMM_SETUP_ON_BOARDING]: () => OnboardingStoriesPage,
  [DMMPaths.DMM_SETUP_INTERSTITIAL]: () => InterstitialPage,
  [DMMPaths.DMM_SETUP_ACCOUNTS]: () => AccountsPage,
  [DMMPaths.DMM_SETUP_DATE]: () => MonthlyCycleCalendarPage,
  [DMMPaths.DMM_SETUP_TRANSITION]: () => SetupTransitionPage,
  [DMMPaths.DMM_SETUP_TRANSITION_DELAY]: () => TransitionDelayPage,
  [DMMPaths.DMM_SETUP_CREATE_ACCOUNT]: () => CreateAccountPage,
} satisfies Pages<DmmParamList>;
