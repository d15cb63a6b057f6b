/*
 * Lays out a month as rows of WEEK_LENGTH cells: the month's day texts are joined with the cells
 * before and after them, parsed, and cut into weeks.
 */
import { chunk } from 'es-toolkit';
import { useMemo } from 'react';
import { WEEK_LENGTH } from './constants.ts';
import { type DateObject, parseDateString } from './dateTexts.ts';
import { type DesignDate, DesignSystemDate } from './DesignSystemDate.ts';

type MonthGrid = (DateObject | undefined)[][];

export function monthGrid(date: DesignDate, fill: boolean): MonthGrid | undefined {
  if (!date.isValid()) return undefined;
  const first = date.startOf('month');
  const days = Array.from({ length: first.daysInMonth() }, (_, index) => first.add(index, 'day').f());
  // chunk cuts by count alone, so the leading cells have to move the first day into its weekday's
  // column. An empty cell stays in the list as undefined to hold its place.
  const cells = [...first.leadingDays(fill), ...days, ...first.trailingDays(fill)];
  return chunk(
    cells.map((day) => (day ? parseDateString(day) : undefined)),
    WEEK_LENGTH,
  );
}

/** The weeks of a date's month, filled up with the neighbouring months' days or with empty cells. */
export const useMonth = (date?: DesignDate, fill = false): MonthGrid | undefined =>
  useMemo(() => monthGrid(date ?? DesignSystemDate(), fill), [date, fill]);
