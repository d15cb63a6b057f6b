/*
 * Draws cells in rows of seven, taking each day's look from marksOf and handing presses to
 * onPressDay. The grid is memoized, so a parent's render doesn't draw the days again while all
 * three props stay the same objects; a new marksOf is what makes a changed choice visible.
 */
import { Box, CALENDAR, WEEK_LENGTH } from '@component-factory/base';
import { chunk } from 'es-toolkit';
import { memo } from 'react';
import { dateOf } from '../dates/getPeriod.ts';
import { Day } from '../parts/Day.tsx';
import { EmptyDay } from '../parts/EmptyDay.tsx';
import { useCalendarTheme } from '../parts/useCalendarTheme.ts';
import type { CalendarCells } from '../types.ts';
import type { DayMarks } from './dayMarks.ts';

type MonthGridProps = { calendar: CalendarCells; marksOf: (date: Date) => DayMarks; onPressDay: (day: Date) => void };

/** Weeks of days; a band joins those of a period. On a small phone the days move together. */
export const MonthGrid = memo(({ calendar, marksOf, onPressDay }: MonthGridProps) => {
  const { day, inRange } = useCalendarTheme();
  return (
    <Box styles={{ flexDirection: 'column', width: CALENDAR.item.WIDTH, maxWidth: '100%' }}>
      {chunk([...calendar], WEEK_LENGTH).map((week, row) => (
        // oxlint-disable react/no-array-index-key -- a cell is known by its place
        <Box key={row}>
          {week.map((cell, column) => {
            // Empty places still take up their column, or the days after them would slide under
            // the wrong weekday.
            if (!cell) return <EmptyDay key={column} />;
            const date = dateOf(cell);
            // The band belongs to the box around the day, the other marks to the day itself.
            const { band, ...marks } = marksOf(date);
            return (
              <Box key={column} styles={{ ...day.container, flexShrink: 1, ...(band && inRange[band]) }}>
                <Day day={date} {...marks} onPressDay={onPressDay} />
              </Box>
            );
          })}
        </Box>
        // oxlint-enable react/no-array-index-key
      ))}
    </Box>
  );
});
MonthGrid.displayName = 'MonthGrid';
