/*
 * Draws the days of a picker in one of two ways: one month placed by its offset, or a scrolling
 * list of all months within the bounds. Both take their presses and day states from the same
 * shared value. The list opens at the shown month and writes the month it has reached back to the
 * picker, so the two stay in step.
 */
import { Box, DesignSystemDate, parseDateString, Text, useScreenDimensions } from '@component-factory/base';
import { clamp } from 'es-toolkit';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { type CalendarSelectionType, type CalendarSource, CalendarV3 } from '#calendar-v3/index.ts';
import { useCalendarTheme } from '#calendar-v3/components/useCalendarTheme.ts';
import { findSelection } from '#calendar-v3/hooks/useScrollToSelection.ts';
import { useDatePickerContext } from '../DatePickerContext.ts';

const { components, views } = CalendarV3;
const COLUMN = { flexDirection: 'column', alignItems: 'center', width: '100%' } as const;

const drawMonthName = ([month]: CalendarSource) => <Text>{DesignSystemDate(month).format('MMMM YYYY')}</Text>;

/**
 * Gives the picker's handlers the names that the calendar views use. A pointer moving onto a day
 * counts as a preview of the selection.
 */
const useDays = () => {
  const { onSelect, onLongSelect, onPreSelect, stateFn, selection, selectionType } = useDatePickerContext();
  return { onPress: onSelect, onLongPress: onLongSelect, onPointerEnter: onPreSelect, stateFn, selection, selectionType };
};

const MOST_ROWS = 10;
const FEWEST_ROWS = 3;
/** What stands around the months, such as a title and a button, takes as much of the screen. */
const HEIGHT_AROUND = 320;

/** The weeks that leave room for the button which confirms a period. */
const useVisibleRows = () => {
  const { dayCell, yRowGap } = useCalendarTheme().calendarMatrixSizes;
  // With a cell and its gap taking 48 together, a screen 568 high leaves floor(248 / 48) = 5 rows.
  // One 400 high would leave 1, which is raised to 3.
  const rows = Math.floor((useScreenDimensions().height - HEIGHT_AROUND) / (dayCell + yRowGap));
  return clamp(rows, FEWEST_ROWS, MOST_ROWS);
};

/** The months from the first to the last, to scroll through. */
const Months = () => {
  const { listData, flatList, currentDate, dispatch } = useDatePickerContext();
  // The list draws an array of months per entry, so each month is wrapped alone. The memo keeps
  // the entries the same until the bounds change.
  const data = useMemo(() => listData.map((month) => [month]), [listData]);
  // Worked out once: scrolling changes currentDate, and the starting place must not move with it.
  // A negative index becomes the first month.
  const [initialIndex] = useState(() => Math.max(0, findSelection(data, [currentDate.f()])));
  const minRows = useVisibleRows();
  const follow = (index: number) => {
    // An index without a month is ignored. Otherwise the first day of the month becomes the shown
    // date, so reaching February 2024 stores 01-02-2024.
    const month = listData[index];
    if (month) dispatch({ type: 'SET_DATE_OBJECT', payload: parseDateString(month) });
  };
  return (
    <Box styles={{ ...COLUMN, position: 'relative' }}>
      <components.VerticalGradient placement="top" />
      <views.DaysList
        {...useDays()}
        ref={flatList.ref}
        data={data}
        minRows={minRows}
        shouldScrollToSelection
        initialIndex={initialIndex}
        renderCalendarHeader={drawMonthName}
        onIndexChange={follow}
      />
      <components.VerticalGradient placement="bottom" />
    </Box>
  );
};

export type DaySelectViewProps = {
  offset?: number;
  /** Changes the picker's own type. */
  calendarType?: CalendarSelectionType;
};

/** The days of the shown month, or of all months. */
export const DaySelectView = ({ offset = 0, calendarType }: DaySelectViewProps) => {
  const picker = useDatePickerContext();
  const days = useDays();
  // As an effect event it uses the latest dispatch, while the effect runs again only when the type
  // changes.
  const setType = useEffectEvent((payload: CalendarSelectionType) => picker.dispatch({ type: 'SET_CALENDAR_TYPE', payload }));
  useEffect(() => {
    if (calendarType) setType(calendarType);
  }, [calendarType]);
  return (
    <Box styles={COLUMN}>
      <components.WeekdaysLabelsRow />
      {picker.calendarType === 'single' ? <views.Days {...days} source={[picker.getCalendarSource(offset) || undefined]} /> : <Months />}
    </Box>
  );
};
DaySelectView.displayName = 'DatePicker.DaySelectView';
