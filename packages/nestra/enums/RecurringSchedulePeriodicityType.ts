export const RecurringSchedulePeriodicityType = {
  None: 'None',
  Daily: 'Daily',
  Weekly: 'Weekly',
  Monthly: 'Monthly',
  Yearly: 'Yearly',
} as const;
export type RecurringSchedulePeriodicityType = (typeof RecurringSchedulePeriodicityType)[keyof typeof RecurringSchedulePeriodicityType];
