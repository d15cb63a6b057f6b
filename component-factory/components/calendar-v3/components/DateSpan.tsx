import { Box, type CalendarDateString } from '@component-factory/base';
import { isEqual } from 'es-toolkit';
import { memo } from 'react';
import type { CalendarDayHandlers, CalendarGrid, CalendarSelection, CalendarSelectionType, CalendarStateFn } from '../types.ts';
import { CalendarContainer } from './CalendarContainer.tsx';
import { Day } from './Day.tsx';
import { useCalendarTheme } from './useCalendarTheme.ts';

export type CalendarDays = CalendarDayHandlers & {
  stateFn: CalendarStateFn;
  selection?: CalendarSelection;
  selectionType?: CalendarSelectionType;
};

type CellProps = CalendarDays & { date?: CalendarDateString; testID?: string };

const DateSpanCell = memo(
  ({ date, selection, selectionType: _selectionType, stateFn, ...day }: CellProps) => {
    const flags = stateFn(date);
    // Until a period has its end, no band leaves its first day.
    const isOpen = date !== undefined && date === selection?.[0] && !selection[1];
    return <Day {...day} date={date} period={selection} stateFlags={isOpen ? { ...flags, isStart: false } : flags} />;
  },
  (before, after) =>
    before.date === after.date &&
    before.stateFn === after.stateFn &&
    before.selectionType === after.selectionType &&
    before.onPress === after.onPress &&
    before.onLongPress === after.onLongPress &&
    before.onPointerEnter === after.onPointerEnter &&
    isEqual(before.selection, after.selection),
);

export type DateSpanProps = CalendarDays & {
  data: CalendarGrid;
  /** Rows that have room in any case. */
  minRows?: number;
  testIdFn?: (date?: CalendarDateString) => string;
};

/** Weeks of days. */
export const DateSpan = memo(({ data, minRows, testIdFn, ...days }: DateSpanProps) => {
  const { yRowGap } = useCalendarTheme().calendarMatrixSizes;
  return (
    <CalendarContainer rows={minRows} styles={{ gap: yRowGap }}>
      {data.map((week, row) => (
        // oxlint-disable react/no-array-index-key -- a cell is known by its place
        <Box key={row} styles={{ justifyContent: 'center' }}>
          {week.map((date, column) => (
            <DateSpanCell key={column} {...days} date={date} testID={testIdFn?.(date)} />
          ))}
        </Box>
        // oxlint-enable react/no-array-index-key
      ))}
    </CalendarContainer>
  );
});
DateSpan.displayName = 'DateSpan';
