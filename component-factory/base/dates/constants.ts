export const DS_DEFAULT_LOCALE = 'pt-BR';
export const DATE_STRING_FORMAT = 'DD-MM-YYYY';
/** Stands between the two dates of a range. */
export const DATE_RANGE_SEPARATOR = '–';
export const WEEK_LENGTH = 7;

const DAY = 48;
/** Lengths of the month grids. */
export const CALENDAR = {
  item: { WIDTH: WEEK_LENGTH * DAY, HEIGHT: 6 * DAY, SPACE_BETWEEN_CALENDARS: 32 },
  shortPeriod: { MAX_NUMBER_OF_DAYS: 5 * WEEK_LENGTH, WEEK_HEIGHT: DAY },
  header: { HEIGHT: DAY },
} as const;
