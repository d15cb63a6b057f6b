/** The features that the host can switch off in a user's profile. */
export const ExcludedOperationsEnum = {
  FORECAST: '3071',
  FUTURE_CATEGORIZATION: '3131',
  BUDGETS: '3074',
  DMM_V2_ACCOUNTS_FILTER: '3400',
  DMM_V2_PERSONALIZED_PERIOD: '3401',
} as const;
export type ExcludedOperationsEnum = (typeof ExcludedOperationsEnum)[keyof typeof ExcludedOperationsEnum];
