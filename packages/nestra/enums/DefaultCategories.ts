/** Categories that the customer can't choose. */
export const DefaultCategories = {
  DecideLater: 'DECIDE_LATER',
  MoneyBox: 'MONEY_BOX',
  EmergencyFund: 'EMERGENCY_FUND',
} as const;
export type DefaultCategories = (typeof DefaultCategories)[keyof typeof DefaultCategories];
