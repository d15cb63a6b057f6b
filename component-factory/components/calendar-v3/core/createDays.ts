import { type CalendarDateString, DesignSystemDate, WEEK_LENGTH } from '@component-factory/base/dates';
import { chunk, memoize } from 'es-toolkit';
import type { CalendarGrid } from '../types.ts';
import { dayNumber } from '../utils/dayNumber.ts';

const blanks = (length: number) => Array.from<undefined>({ length });

/** The days from the first to the second, in whole weeks. */
export function _createDays(from: CalendarDateString, to: CalendarDateString): CalendarGrid {
  const [first, last] = [DesignSystemDate(from), DesignSystemDate(to)];
  if (!first.isValid() || !last.isValid()) throw new Error(`createDays: Provided dates are invalid. | Received: ${from}; ${to}`);
  const days = Array.from({ length: dayNumber(last.f()) - dayNumber(first.f()) + 1 }, (_, index) => first.add(index, 'day').f());
  return chunk([...blanks(first.weekday()), ...days, ...blanks(WEEK_LENGTH - 1 - last.weekday())], WEEK_LENGTH);
}

const cached = memoize(([from, to]: readonly [CalendarDateString, CalendarDateString]) => _createDays(from, to), {
  getCacheKey: (days) => days.join('-'),
});
export const createDays = (from: CalendarDateString, to: CalendarDateString): CalendarGrid => cached([from, to]);
