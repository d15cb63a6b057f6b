import { addDays, toCalendarDay, WEEK_LENGTH } from '@component-factory/base/dates';
import type { CalendarCell, CalendarCells } from '../types.ts';
import { listDays, weekdayColumn } from './days.ts';
import { getFirstDateOfMonth, getLastDateOfMonth, sameMonthYear } from './months.ts';

export const dateOf = (cell: Date | CalendarCell): Date => (cell instanceof Date ? cell : cell.date);

/** The days from one to another in whole weeks, which neighbouring days fill up only if asked to. */
export const getPeriod = (start: Date, end: Date, withDisabledNeighbours = false, maxCells?: number): CalendarCells => {
  const [from, to] = [toCalendarDay(start), toCalendarDay(end)];
  const monday = addDays(from, -weekdayColumn(from));
  const sunday = addDays(to, WEEK_LENGTH - 1 - weekdayColumn(to));
  return listDays(monday, sunday)
    .slice(0, maxCells)
    .map((date) => {
      if (from <= date && date <= to) return date;
      return withDisabledNeighbours ? { date, status: 'disabled' } : undefined;
    });
};

/** A date's month, no further than the limits that lie in it, and whether there is more on either side. */
export const getMonth = (date: Date, from?: Date, to?: Date) => {
  const [beginsHere, endsHere] = [sameMonthYear(from, date), sameMonthYear(to, date)];
  return {
    previousEnabled: !beginsHere,
    days: getPeriod((beginsHere && from) || getFirstDateOfMonth(date), (endsHere && to) || getLastDateOfMonth(date)),
    nextEnabled: !endsHere,
  };
};
