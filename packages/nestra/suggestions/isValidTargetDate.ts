import { daysBetween } from '@component-factory/base/dates';

/** The days that a goal's date must be away for a suggestion. */
export const MIN_DAYS_CALCULATE_SUGGESTIONS = 14;

export const isValidTargetDate = (date?: Date | null): boolean => !!date && daysBetween(new Date(), date) >= MIN_DAYS_CALCULATE_SUGGESTIONS;
