/** How often money moves into a vault, as the forms offer it; the order is that of their chips. */
export const FrequencyType = {
  MONTH: 'MONTH',
  WEEK: 'WEEK',
  SALARY: 'SALARY',
} as const;
export type FrequencyType = (typeof FrequencyType)[keyof typeof FrequencyType];
