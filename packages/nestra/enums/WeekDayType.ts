/** The day of a weekly rule. Its position is that of the day in a week that begins with Sunday. */
export const WeekDayType = {
  None: 'None',
  Monday: 'Monday',
  Tuesday: 'Tuesday',
  Wednesday: 'Wednesday',
  Thursday: 'Thursday',
  Friday: 'Friday',
} as const;
export type WeekDayType = (typeof WeekDayType)[keyof typeof WeekDayType];
