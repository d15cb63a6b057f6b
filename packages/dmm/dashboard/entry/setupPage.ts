import type { GetDmmAction } from '#enums/GetDmmAction.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { nextStep } from '#setup/nextStep.ts';

/** The page of the setup that a customer is due at; none for whom the dashboard is ready, or not known to be otherwise. */
export const setupPage = (action: GetDmmAction | undefined, hasStories: boolean) => {
  const step = action && nextStep[action];
  switch (step) {
    case undefined:
    case DMMPaths.DMM_DASHBOARD:
      return undefined;
    case DMMPaths.DMM_SETUP_CREATE_ACCOUNT:
    case DMMPaths.DMM_SETUP_TRANSITION_DELAY:
      return step;
    default: // who has steps ahead is welcomed first
      return hasStories ? DMMPaths.DMM_SETUP_ON_BOARDING : DMMPaths.DMM_SETUP_INTERSTITIAL;
  }
};
