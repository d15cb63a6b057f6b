import { getUTCDate } from '@vantor/core/utilities';

/** The days that a goal's date must be away for a suggestion. */
export const MIN_DAYS_CALCULATE_SUGGESTIONS = 14;

const DAY = 86_400_000;

export const isValidTargetDate = (date?: Date | null): boolean =>
  !!date && getUTCDate(date).getTime() - getUTCDate(new Date()).getTime() >= MIN_DAYS_CALCULATE_SUGGESTIONS * DAY;
