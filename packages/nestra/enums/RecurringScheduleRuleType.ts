/** "Custom" is a scheduled plan, "Salary" a part of the salary. */
export const RecurringScheduleRuleType = {
  None: 'None',
  Custom: 'Custom',
  Salary: 'Salary',
  Changes: 'Changes',
} as const;
export type RecurringScheduleRuleType = (typeof RecurringScheduleRuleType)[keyof typeof RecurringScheduleRuleType];
