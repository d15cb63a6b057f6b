/*
 * Draws the row of weekday names in the theme's length and the user's locale. It is as wide as a
 * calendar page, but no wider than its parent.
 */
import { Box, CALENDAR, useTheme } from '@component-factory/base';
import { Typography } from '#typography/index.ts';
import { weekDays } from '../dates/names.ts';
import { useCalendarTheme } from './useCalendarTheme.ts';

/** The names of the weekdays above the days. */
export const WeekDays = () => {
  // Each column may shrink, so on a narrow screen the names give way together and don't overflow
  // the row.
  const { container, charLength, day } = useCalendarTheme().weekDays;
  const locale = useTheme()?.locale.default;
  return (
    <Box styles={{ justifyContent: 'space-between', alignItems: 'center', width: CALENDAR.item.WIDTH, maxWidth: '100%' }}>
      {weekDays({ locale, charLength }).map((name, column) => (
        // oxlint-disable-next-line react/no-array-index-key -- cut names may be equal
        <Box key={column} styles={{ ...container, flexShrink: 1 }}>
          <Typography {...day} selectable={false}>
            {name}
          </Typography>
        </Box>
      ))}
    </Box>
  );
};
