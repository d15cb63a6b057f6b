import { type CalendarDateString, DesignSystemDate, serializeDateObject, WEEK_LENGTH } from '@component-factory/base/dates';
import { chunk, memoize } from 'es-toolkit';
import type { CalendarGrid } from '../types.ts';

/** The weeks of a day's month. With the flag, the neighbouring months' days fill the first and the last one. */
export function _createMonth(date: CalendarDateString, flag = false): CalendarGrid {
  const first = DesignSystemDate(date).startOf('month');
  if (!first.isValid()) throw new Error(`createMonth: Provided date is invalid. | Received: ${date}`);
  const [m, y] = [first.format('MM'), first.format('YYYY')];
  const days = Array.from({ length: first.daysInMonth() }, (_, index) => serializeDateObject({ d: String(index + 1), m, y }));
  return chunk([...first.leadingDays(flag), ...days, ...first.trailingDays(flag)], WEEK_LENGTH);
}

export const createMonth = memoize((date: CalendarDateString) => _createMonth(date));
