import { Box, DesignSystemDate, Text, useDateLocale } from '@component-factory/base';
import { memo } from 'react';
import { CalendarContainer } from './CalendarContainer.tsx';
import { useCalendarTheme } from './useCalendarTheme.ts';

/** The names of the weekdays above a calendar. */
export const WeekdaysLabelsRow = memo(() => {
  const { weekDaysLabels, calendarMatrixSizes, renderWeekDayLabel } = useCalendarTheme();
  const { dayCell, xCellGap, yRowGap } = calendarMatrixSizes;
  useDateLocale(); // the names follow it
  return (
    <CalendarContainer rows={1} styles={{ flexDirection: 'row', justifyContent: 'center', marginBottom: yRowGap }}>
      {DesignSystemDate()
        .localAwareWeekdaysShort()
        .map((name) => (
          <Box key={name} sx={{ ...weekDaysLabels.container, minWidth: 0 }} styles={{ width: dayCell + xCellGap, flexShrink: 1 }}>
            <Text {...weekDaysLabels.text} selectable={false} numberOfLines={1}>
              {renderWeekDayLabel(name)}
            </Text>
          </Box>
        ))}
    </CalendarContainer>
  );
});
WeekdaysLabelsRow.displayName = 'WeekdaysLabelsRow';
