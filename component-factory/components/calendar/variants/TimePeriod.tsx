/*
 * Draws the days from one date to another as a single block, without pages or folding, under the
 * weekday names unless they are hidden. The cells come from getPeriod, and the function from
 * useMountCalendar, which knows the choice, draws them.
 */
import { Box, CALENDAR, withTheme, type WithTheme } from '@component-factory/base';
import { useMemo } from 'react';
import { dayTime } from '../dates/days.ts';
import { getPeriod } from '../dates/getPeriod.ts';
import { useMountCalendar } from '../grid/useMountCalendar.tsx';
import { WeekDays } from '../parts/WeekDays.tsx';
import type { CalendarDaysProps } from '../types.ts';

export type TimePeriodProps = CalendarDaysProps & { from: Date; to: Date; initialDate?: Date; hideWeekDays?: boolean };

const ThemedTimePeriod = ({ theme, from, to, hideWeekDays = false, ...days }: TimePeriodProps & { theme: WithTheme<'calendar'> }) => {
  const { base, vertical } = theme.calendar.direction;
  // Taken as values, so new Date objects for the same two days don't count as a change and the
  // cells below keep their identity.
  const [first, last] = [dayTime(from), dayTime(to)];
  const cells = useMemo(() => getPeriod(new Date(first), new Date(last)), [first, last]);
  const mountCalendar = useMountCalendar(days);
  return (
    <Box styles={{ ...base, ...vertical.container, width: CALENDAR.item.WIDTH, maxWidth: '100%' }}>
      {!hideWeekDays && <WeekDays />}
      <Box>
        <Box styles={{ ...vertical.content, flexShrink: 1 }}>{mountCalendar(cells)}</Box>
      </Box>
    </Box>
  );
};

/** Every day from one to another. */
export const TimePeriod = withTheme('calendar')(ThemedTimePeriod);
TimePeriod.displayName = 'Calendar.TimePeriod';
