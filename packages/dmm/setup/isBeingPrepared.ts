import { GetDmmAction } from '#enums/GetDmmAction.ts';

/** The setup is done, and the server at work on what the dashboard shows. */
export const isBeingPrepared = (action?: GetDmmAction): boolean =>
  action === GetDmmAction.SETUP_ONGOING || action === GetDmmAction.SETUP_ONGOING_NOTIFICATION_PENDING;
