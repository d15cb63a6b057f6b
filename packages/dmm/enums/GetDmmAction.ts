/** Where the customer stands with the finance manager, as the service tells it. */
export const GetDmmAction = {
  /** The dashboard shows, and asks again until the server has finished. */
  ADJUSTMENTS_ONGOING: 'ADJUSTMENTS_ONGOING',
  SETUP_ACCOUNT: 'SETUP_ACCOUNT',
  SETUP_PAYMENT_DAY: 'SETUP_PAYMENT_DAY',
  SETUP_TRANSITION: 'SETUP_TRANSITION',
  SETUP_NO_ACCOUNTS: 'SETUP_NO_ACCOUNTS',
  SETUP_ONGOING: 'SETUP_ONGOING',
  SETUP_ONGOING_NOTIFICATION_PENDING: 'SETUP_ONGOING_NOTIFICATION_PENDING',
  /** The only stage whose reply carries cycles, categories, tags, transactions and widgets. */
  DASHBOARD: 'DASHBOARD',
  DASHBOARD_LOCKED: 'DASHBOARD_LOCKED',
} as const;
export type GetDmmAction = (typeof GetDmmAction)[keyof typeof GetDmmAction];
