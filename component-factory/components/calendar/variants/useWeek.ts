/*
 * Works out which row of the calendar a folded period shows and gives the caller that week, the
 * means to change it and a ref for the list. The caller has to attach `list` to its virtualized
 * list, since scrolling goes through that handle and does nothing while it is null.
 */
import { useValueChangeReaction, WEEK_LENGTH } from '@component-factory/base';
import { useRef, useState } from 'react';
import type { VirtualizedListHandle } from '#virtualized-list/index.ts';
import { dayTime, today } from '../dates/days.ts';
import { dateOf } from '../dates/getPeriod.ts';
import { chosenDays } from '../grid/selection.ts';
import { useCalendarData } from '../grid/useCalendarData.ts';
import type { CalendarCells, DayChoice } from '../types.ts';

type Options = DayChoice & { cells: CalendarCells; initialDate?: Date; minDate: Date; opensFolded: boolean };

/** The week that holds a date. */
const findWeek = (cells: CalendarCells, date: Date): number | undefined => {
  // Empty cells are skipped and dates compare by day. With seven days to a week, index 9 gives
  // week 1.
  const index = cells.findIndex((cell) => cell && dayTime(dateOf(cell)) === dayTime(date));
  return index < 0 ? undefined : Math.floor(index / WEEK_LENGTH);
};

/** The week that a folded period shows. A day that is chosen folds the period to its own week. */
export const useWeek = ({ cells, initialDate, minDate, opensFolded, ...choice }: Options) => {
  const { mainDate } = useCalendarData({ ...choice, initialDate, minDate });
  const { from: chosen } = chosenDays(choice).chosen;
  /** None while the whole period is shown. */
  const [week, showWeek] = useState(opensFolded ? (findWeek(cells, mainDate) ?? 0) : undefined);
  // Falls back to today's week and then to week 0, so folding ends on a number even if the cells
  // lack the date.
  const fold = () => showWeek(findWeek(cells, chosen ?? mainDate) ?? findWeek(cells, today()) ?? 0);

  const chosenDay = choice.selectionType === 'single' && chosen ? dayTime(chosen) : undefined;
  const [followedDay, followDay] = useState<number>();
  // Stored during render, so the next pass finds both equal and doesn't loop. `followedDay` begins
  // undefined, so a day chosen from the start folds too; clearing the choice does not.
  if (followedDay !== chosenDay) {
    followDay(chosenDay);
    if (chosenDay !== undefined) fold();
  }

  const list = useRef<VirtualizedListHandle>(null);
  useValueChangeReaction(chosenDay, () => {
    if (week !== undefined) list.current?.setIndex(week);
  });
  return {
    list,
    week,
    showWeek,
    fold,
    unfold: () => showWeek(undefined),
    scrollToDate: (date: Date) => {
      const target = findWeek(cells, date);
      if (target !== undefined) list.current?.setIndex(target);
    },
  };
};
