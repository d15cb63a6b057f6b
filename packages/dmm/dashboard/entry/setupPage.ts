import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';

/** The page of the setup that a customer is due at; none for whom the dashboard is ready, or not known to be otherwise. */
export const setupPage = (action: GetDmmAction | undefined, hasStories: boolean) => {
  switch (action) {
    case undefined:
    case GetDmmAction.DASHBOARD:
    case GetDmmAction.DASHBOARD_LOCKED:
    case GetDmmAction.ADJUSTMENTS_ONGOING:
      return undefined;
    case GetDmmAction.SETUP_NO_ACCOUNTS:
      return DMMPaths.DMM_SETUP_CREATE_ACCOUNT;
    case GetDmmAction.SETUP_ONGOING:
    case GetDmmAction.SETUP_ONGOING_NOTIFICATION_PENDING:
      return DMMPaths.DMM_SETUP_TRANSITION_DELAY;
    default:
      return hasStories ? DMMPaths.DMM_SETUP_ON_BOARDING : DMMPaths.DMM_SETUP_INTERSTITIAL;
  }
};
