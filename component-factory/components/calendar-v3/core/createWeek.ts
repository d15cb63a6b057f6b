/*
 * Builds the seven day texts of a week, counting on from the first day of the week that holds the
 * given date. An invalid date throws and names the text received.
 */
import { type CalendarDateString, DesignSystemDate, WEEK_LENGTH } from '@component-factory/base/dates';
import { memoize } from 'es-toolkit';

/** The seven days of the week that holds a day. */
export function _createWeek(date: CalendarDateString): CalendarDateString[] {
  const day = DesignSystemDate(date);
  if (!day.isValid()) throw new Error(`createWeek: Provided date is invalid. | Received: ${date}`);
  const first = day.firstDayOfWeek();
  return Array.from({ length: WEEK_LENGTH }, (_, index) => first.add(index, 'day').f());
}

/**
 * Equal texts get the same cached array, so a caller must not change the result in place.
 */
export const createWeek = memoize(_createWeek);
export const createWeeks = (dates: readonly CalendarDateString[]): CalendarDateString[][] => dates.map((date) => createWeek(date));
