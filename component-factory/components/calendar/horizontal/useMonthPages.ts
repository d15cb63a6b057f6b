/*
 * Builds the month pages, keeps the index shown and moves the pager through the `list` ref.
 * Commands go out through scrollToDate, and the pager's own changes come back through showPage,
 * which updates the index and tells the owner.
 */
import { useSyncedState } from '@component-factory/base';
import { useMemo, useRef } from 'react';
import type { VirtualizedListHandle } from '#virtualized-list/index.ts';
import { getIndexByDate, type MonthOfYear, monthOf } from '../dates/months.ts';
import { useCalendarData } from '../grid/useCalendarData.ts';
import type { DayChoice } from '../types.ts';

type Options = DayChoice & {
  initialDate?: Date;
  minDate?: Date;
  maxDate?: Date;
  onMonthViewChange?: (month: MonthOfYear) => void;
};

/** The months of a pager, and which of them is shown. */
export const useMonthPages = ({ maxDate, onMonthViewChange, ...options }: Options) => {
  const { mainDate, calendars } = useCalendarData(options);
  const { minDate } = options;
  // Dates are compared by identity here, so the pages last only as long as the limits stay the
  // same objects.
  const pages = useMemo(() => calendars(minDate, maxDate), [calendars, minDate, maxDate]);
  const start = getIndexByDate(pages, mainDate);
  const [index, setIndex] = useSyncedState(start);
  const list = useRef<VirtualizedListHandle>(null);
  return {
    pages,
    start,
    index,
    /** The month shown; without pages, the one that would be. */
    shown: pages[index] ?? monthOf(mainDate),
    list,
    showPage: (next: number) => {
      const page = pages[next];
      // Drops the index already shown and any index without a page, so the owner hears of real
      // changes alone. With 12 pages, 12 is ignored, as the last index is 11.
      if (next === index || !page) return;
      setIndex(next);
      onMonthViewChange?.({ year: page.year, month: page.month });
    },
    scrollToDate: (date: Date) => list.current?.setIndex(getIndexByDate(pages, date)),
  };
};
