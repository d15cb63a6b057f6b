/*
 * Answers whether a date has notes, is disabled or is today. Notes and disabled cells become sets
 * of day times, so a lookup doesn't walk the lists and the hour is ignored.
 */
import { useMemo } from 'react';
import { dayTime, today } from '../dates/days.ts';
import type { CalendarCells, CalendarDaysProps } from '../types.ts';
import type { DayChecks } from './dayMarks.ts';

type Options = Pick<CalendarDaysProps, 'daysWithNotes' | 'disableDatesFn'> & { calendar?: CalendarCells };

const disabledDays = (cells: CalendarCells = []) =>
  cells.flatMap((cell) => (cell && 'status' in cell && cell.status === 'disabled' ? [dayTime(cell.date)] : []));

/** What a calendar knows about its days. */
export const useDayChecks = ({ daysWithNotes, disableDatesFn, calendar }: Options): DayChecks => {
  // A number that stays the same all day, so the checks are rebuilt for it only when a render
  // falls on another day.
  const now = dayTime(today());
  return useMemo(() => {
    const noted = new Set(daysWithNotes?.map(dayTime));
    const disabled = new Set(disabledDays(calendar));
    return {
      hasNotes: (date) => noted.has(dayTime(date)),
      // Either source is enough to disable a day.
      isDisabled: (date) => disabled.has(dayTime(date)) || disableDatesFn?.(date) === true,
      isToday: (date) => dayTime(date) === now,
    };
  }, [daysWithNotes, disableDatesFn, calendar, now]);
};
