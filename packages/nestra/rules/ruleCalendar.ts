/** The days on which a rule can begin. */
export const RULE_CALENDAR = {
  disableDates: { disableDatesBefore: true, disableWeekends: true, disableHolidays: true },
  lastDateOfGivenYear: 2,
};
