import { Box } from '@component-factory/base';
import { type CalendarStateFn, CalendarV3 } from '@component-factory/components';
import { formatDateToDayMonthYear, parseToDate } from '@vantor/core/screen-kit';
import { useCallback, useMemo } from 'react';

export interface PeriodCalendarProps {
  from: Date;
  to: Date;
  /** They carry a mark. */
  daysWithNotes: readonly Date[];
  selection?: Date;
  /** Without a day when the chosen one is pressed again. */
  onDateChange: (date?: Date) => void;
}

const { components, views } = CalendarV3;

/** The days of a period, one of which can be chosen. */
export const PeriodCalendar = ({ from, to, daysWithNotes, selection, onDateChange }: PeriodCalendarProps) => {
  const chosen = selection && formatDateToDayMonthYear(selection);
  const noted = useMemo(() => new Set(daysWithNotes.map(formatDateToDayMonthYear)), [daysWithNotes]);
  const stateFn = useCallback<CalendarStateFn>(
    (day) => ({ isSelected: day === chosen, isNote: day && noted.has(day), selectionType: 'single' }),
    [chosen, noted],
  );
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center' }}>
      <components.WeekdaysLabelsRow />
      <views.Days
        source={[formatDateToDayMonthYear(from), formatDateToDayMonthYear(to)]}
        minRows={1}
        stateFn={stateFn}
        onPress={(day) => onDateChange(day === chosen ? undefined : parseToDate(day))}
      />
    </Box>
  );
};
