/** The first screens that the finance manager can start with. */
export const DmmActionEnum = {
  SETUP_ACCOUNT: 'SETUP_ACCOUNT',
  SETUP_PAYMENT_DAY: 'SETUP_PAYMENT_DAY',
  SETUP_TRANSITION: 'SETUP_TRANSITION',
  SETUP_NO_ACCOUNTS: 'SETUP_NO_ACCOUNTS',
  SETUP_ONGOING: 'SETUP_ONGOING',
  SETUP_ONGOING_NOTIFICATION_PENDING: 'SETUP_ONGOING_NOTIFICATION_PENDING',
  DASHBOARD: 'DASHBOARD',
} as const;
export type DmmActionEnum = (typeof DmmActionEnum)[keyof typeof DmmActionEnum];
