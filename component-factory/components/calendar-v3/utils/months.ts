/*
 * Finds the months of a grid and tells whether either of two states touches given months. The ends
 * of a selection are looked up first; only when neither state has one there are days compared, to
 * find a period or a pointed range that reaches the first of the months.
 */
import { type CalendarDateString, getUniqueMonth } from '@component-factory/base/dates';
import { uniq } from 'es-toolkit';
import type { CalendarGrid, CalendarMonthKey, CalendarState } from '../types.ts';
import { dayNumber } from './dayNumber.ts';

type Marks = Pick<CalendarState, 'selection' | 'rangeTarget'>;

/**
 * Blank cells are skipped, and each month stays once, in the order in which the grid first shows
 * it.
 */
export const extractUniqueMonths = (grid: CalendarGrid): CalendarMonthKey[] =>
  uniq(grid.flat().flatMap((date) => (date ? [getUniqueMonth(date)] : [])));

/** Whether a selection starts or ends in one of the months. */
export const isTargetSelection = (months: readonly CalendarMonthKey[], ...states: readonly [Marks, Marks]): boolean =>
  states.some(({ selection }) => selection.some((date) => date && months.includes(getUniqueMonth(date))));

/**
 * The day is the first of a month. A target reaches the months before its own as well as its own;
 * the month check is needed when the target is itself the first, as 01-05-2024 is not before
 * 01-05-2024.
 */
const reaches = (day: CalendarDateString, { selection: [start, end], rangeTarget }: Marks): boolean => {
  const isBefore = (one: CalendarDateString, other: CalendarDateString) => dayNumber(one) < dayNumber(other);
  const isWithin = start !== undefined && end !== undefined && isBefore(start, day) && isBefore(day, end);
  return isWithin || (rangeTarget !== '' && (isBefore(day, rangeTarget) || getUniqueMonth(day) === getUniqueMonth(rangeTarget)));
};

/** Whether a selection, or the range that the customer points out, touches the months. */
export const isInRangeSelection = (months: readonly CalendarMonthKey[], ...states: readonly [Marks, Marks]): boolean => {
  // An empty list has no first month and is touched by nothing.
  const [first] = months;
  return isTargetSelection(months, ...states) || (first !== undefined && states.some((state) => reaches(`01-${first}`, state)));
};
