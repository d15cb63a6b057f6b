import { isEqual } from 'es-toolkit';
import { useCallback, useState } from 'react';
import { dayTime, today } from '../dates/days.ts';
import { generateDates } from '../dates/generateDates.ts';
import { getFirstDateOfMonth, getLastDateOfMonth } from '../dates/months.ts';
import type { CalendarMonth, DayChoice } from '../types.ts';
import { chosenDays } from './selection.ts';

type Options = DayChoice & { initialDate?: Date; minDate?: Date };

type CalendarData = {
  /** Where the calendar opens. A day chosen later doesn't move it. */
  mainDate: Date;
  /** The months between two dates; where one is missing, the main date's month is the edge. */
  calendars: (start?: Date, end?: Date) => CalendarMonth[];
};

export const useCalendarData = ({ initialDate, minDate, ...choice }: Options): CalendarData => {
  const mainDate = chosenDays(choice).chosen.from ?? initialDate ?? minDate ?? today();
  const opening = [initialDate && dayTime(initialDate), minDate && dayTime(minDate), choice.selectionType];
  const [kept, keep] = useState({ mainDate, opening });
  if (!isEqual(kept.opening, opening)) keep({ mainDate, opening });

  const calendars = useCallback(
    (start = getFirstDateOfMonth(kept.mainDate), end = getLastDateOfMonth(kept.mainDate)) => generateDates(start, end),
    [kept.mainDate],
  );
  return { mainDate: kept.mainDate, calendars };
};
