import { toCalendarDay, WEEK_LENGTH } from '@component-factory/base/dates';
import type { CalendarCell, CalendarMonth } from '../types.ts';
import { listDays, weekdayColumn } from './days.ts';
import { countMonths, dayOfMonth, getLastDateOfMonth, monthOf } from './months.ts';

/** Months are drawn at least this high. */
const LEAST_WEEKS = 5;

const blanks = (length: number) => Array.from<undefined>({ length });

const createPage = (first: Date, start: Date, end: Date): CalendarMonth['calendar'] => {
  const days = listDays(first, getLastDateOfMonth(first)).map((date): CalendarCell | undefined =>
    start <= date && date <= end ? { date, status: 'default' } : undefined,
  );
  const cells = [...blanks(weekdayColumn(first)), ...days];
  const weeks = Math.max(LEAST_WEEKS, Math.ceil(cells.length / WEEK_LENGTH));
  return [...cells, ...blanks(weeks * WEEK_LENGTH - cells.length)];
};

const fromFirstWeek = (cells: CalendarMonth['calendar']) => {
  const first = cells.findIndex(Boolean);
  return cells.slice(first - (first % WEEK_LENGTH));
};

/** The months from one day to another, each with those of its days that lie between them. The first begins with the week of the first day. */
export const generateDates = (start: Date, end: Date): CalendarMonth[] => {
  const [from, to] = [toCalendarDay(start), toCalendarDay(end)];
  if (from > to) return [];
  const { year, month } = monthOf(from);
  const count = countMonths(monthOf(to)) - countMonths({ year, month }) + 1;
  return Array.from({ length: count }, (_, index) => {
    const first = dayOfMonth({ year, month: month + index });
    const calendar = createPage(first, from, to);
    return { ...monthOf(first), calendar: index === 0 ? fromFirstWeek(calendar) : calendar };
  });
};
