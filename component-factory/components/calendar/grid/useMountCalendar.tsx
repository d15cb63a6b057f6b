/*
 * Ties choice, day checks and grid together: the choice becomes marks for MonthGrid, and a press
 * goes back to the owner through pressDay. The choice stays with the owner, so one that is
 * disabled or reversed is corrected by calling the owner's handler.
 */
import { useHandler, useSyncedState } from '@component-factory/base';
import { type ReactNode, useCallback, useLayoutEffect, useMemo } from 'react';
import type { CalendarCells, CalendarDaysProps } from '../types.ts';
import { createDayMarks } from './dayMarks.ts';
import { MonthGrid } from './MonthGrid.tsx';
import { chosenDays, correctRange, pressDay } from './selection.ts';
import { useDayChecks } from './useDayChecks.ts';

export type MountCalendar = (cells: CalendarCells) => ReactNode;

/** What draws a calendar's days. It changes when they look different, yet a press always reaches the latest handler. */
export const useMountCalendar = ({
  calendar,
  daysWithNotes,
  disableDatesFn,
  highlightCurrentDay = true,
  ...choice
}: CalendarDaysProps & {
  /** All cells of the calendar, if some of them are disabled. */
  calendar?: CalendarCells;
}): MountCalendar => {
  const checks = useDayChecks({ daysWithNotes, disableDatesFn, calendar });
  // chosenDays builds new objects on each render; used directly, they would renew marksOf each
  // time and have the grids drawn again.
  const [days] = useSyncedState(chosenDays(choice));
  const marksOf = useMemo(() => createDayMarks({ ...checks, ...days, highlightCurrentDay }), [checks, days, highlightCurrentDay]);

  const correction = correctRange(days.chosen, checks.isDisabled);
  const isWrong = correction !== undefined;
  // A disabled single day is cleared, as onDateChange then gets no date.
  const correct = useHandler(() => {
    if (choice.selectionType === 'range') choice.onRangeChange(correction ?? {});
    else choice.onDateChange?.();
  });
  // days is listed so that a second wrong choice in a row is corrected too, though isWrong stays
  // true.
  useLayoutEffect(() => {
    if (isWrong) correct();
  }, [isWrong, days, correct]);

  const press = useHandler((day: Date) => pressDay(choice, day));
  return useCallback((cells) => <MonthGrid calendar={cells} marksOf={marksOf} onPressDay={press} />, [marksOf, press]);
};
