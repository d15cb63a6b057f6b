import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';

/** Where the service wants the customer next. */
export const nextStep = {
  [GetDmmAction.SETUP_ACCOUNT]: DMMPaths.DMM_SETUP_ACCOUNTS,
  [GetDmmAction.SETUP_PAYMENT_DAY]: DMMPaths.DMM_SETUP_DATE,
  [GetDmmAction.SETUP_TRANSITION]: DMMPaths.DMM_SETUP_TRANSITION,
  [GetDmmAction.SETUP_NO_ACCOUNTS]: DMMPaths.DMM_SETUP_CREATE_ACCOUNT,
  [GetDmmAction.SETUP_ONGOING]: DMMPaths.DMM_SETUP_TRANSITION_DELAY,
  [GetDmmAction.SETUP_ONGOING_NOTIFICATION_PENDING]: DMMPaths.DMM_SETUP_TRANSITION_DELAY,
  [GetDmmAction.ADJUSTMENTS_ONGOING]: DMMPaths.DMM_DASHBOARD,
  [GetDmmAction.DASHBOARD]: DMMPaths.DMM_DASHBOARD,
  [GetDmmAction.DASHBOARD_LOCKED]: DMMPaths.DMM_DASHBOARD,
} as const satisfies Record<GetDmmAction, string>;
