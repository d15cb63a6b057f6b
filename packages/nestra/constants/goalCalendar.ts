/** The days that a goal can be due on. */
export const GOAL_CALENDAR = { disableDates: { disableDatesBefore: true }, lastDateOfGivenYear: 14 };
