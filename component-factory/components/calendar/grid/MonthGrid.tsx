import { Box, CALENDAR } from '@component-factory/base';
import { memo } from 'react';
import { dateOf } from '../dates/getPeriod.ts';
import { Day } from '../parts/Day.tsx';
import { EmptyDay } from '../parts/EmptyDay.tsx';
import { useCalendarTheme } from '../parts/useCalendarTheme.ts';
import type { CalendarCells } from '../types.ts';
import type { DayMarks } from './dayMarks.ts';

type MonthGridProps = { calendar: CalendarCells; marksOf: (date: Date) => DayMarks; onPressDay: (day: Date) => void };

/** Weeks of days; a band joins those of a period. */
export const MonthGrid = memo(({ calendar, marksOf, onPressDay }: MonthGridProps) => {
  const { day, inRange } = useCalendarTheme();
  return (
    <Box styles={{ flexWrap: 'wrap', width: CALENDAR.item.WIDTH }}>
      {calendar.map((cell, index) => {
        // oxlint-disable react/no-array-index-key -- a cell is known by its place
        if (!cell) return <EmptyDay key={index} />;
        const date = dateOf(cell);
        const { band, ...marks } = marksOf(date);
        return (
          <Box key={index} styles={{ ...day.container, ...(band && inRange[band]) }}>
            <Day day={date} {...marks} onPressDay={onPressDay} />
          </Box>
        );
        // oxlint-enable react/no-array-index-key
      })}
    </Box>
  );
});
MonthGrid.displayName = 'MonthGrid';
