/*
 * Scrolls through the months from one limit to the other, each under its own title, with a fade at
 * the bottom and one at the top while there is more above. The hook useCalendarData gives the date
 * to open on and the function that builds the months. The list starts at that month, and the
 * handle moves it later.
 */
import {
  Box,
  CALENDAR,
  FlatList,
  type FlatListHandle,
  type FlatListItem,
  n,
  type StyleRecord,
  useSyncedState,
  useTheme,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import { LinearGradient } from '#linear-gradient/index.ts';
import { getIndexByDate } from '../dates/months.ts';
import { getMonthYear } from '../dates/names.ts';
import { useCalendarData } from '../grid/useCalendarData.ts';
import { useLimits } from '../grid/useLimits.ts';
import { type MountCalendar, useMountCalendar } from '../grid/useMountCalendar.tsx';
import { Header } from '../parts/Header.tsx';
import { useCalendarTheme } from '../parts/useCalendarTheme.ts';
import { WeekDays } from '../parts/WeekDays.tsx';
import type { CalendarDaysProps, CalendarMonth } from '../types.ts';

export type VerticalHandle = { scrollToDate: (date: Date) => void };
export type VerticalProps = CalendarDaysProps & {
  minDate?: Date;
  maxDate?: Date;
  initialDate?: Date;
  height?: number;
  hideWeekDays?: boolean;
  /** Styles of the box around the months. */
  containerProps?: StyleRecord;
  ref?: Ref<VerticalHandle>;
};

/**
 * The function that draws the days comes in as `extraData`, so a changed choice can reach the rows
 * although the months themselves stay the same.
 */
const Month = ({ item: { year, month, calendar }, extraData: mountCalendar }: FlatListItem<CalendarMonth, MountCalendar>) => {
  const { header } = useCalendarTheme().direction.vertical;
  const locale = useTheme()?.locale.default;
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', width: '100%' }}>
      <Box styles={{ justifyContent: 'center', ...header }}>
        <Header.Title text={getMonthYear({ currentYear: year, currentMonth: month, locale })} />
      </Box>
      {mountCalendar(calendar)}
    </Box>
  );
};
/**
 * Stands outside the component so that the list gets the same function on each render. It returns
 * an element and doesn't call Month directly, because Month uses hooks and needs to be a component
 * of its own.
 */
const drawMonth = (month: FlatListItem<CalendarMonth, MountCalendar>) => <Month {...month} />;
/**
 * The month alone would repeat across years: 2024-0 and 2025-0 are both January.
 */
const keyOf = ({ year, month }: CalendarMonth) => `${year}-${month}`;

const ThemedVertical = ({
  theme,
  minDate,
  maxDate,
  initialDate,
  height,
  hideWeekDays = false,
  containerProps,
  ref,
  ...days
}: VerticalProps & { theme: WithTheme<'calendar'> }) => {
  const { vertical, verticalLinearGradient } = theme.calendar.direction;
  const { mainDate, calendars } = useCalendarData({ initialDate, minDate, ...days });
  const limits = useLimits({ minDate, maxDate });
  // Depends on the `limits` object as a whole, so the months are kept only while useLimits hands
  // back the same object.
  const months = useMemo(() => calendars(limits.minDate, limits.maxDate), [calendars, limits]);
  const mountCalendar = useMountCalendar(days);

  /** A month that the list goes to stands clear of the fade above it. */
  const offset = -n(verticalLinearGradient.top.style.height);
  const list = useRef<FlatListHandle>(null);
  // Renewed on each render, so a date is looked up in the current months. It uses the same offset
  // as the opening position, so a jump and the first draw place a month alike.
  useImperativeHandle(ref, () => ({
    scrollToDate: (date) => list.current?.scrollToIndex({ index: getIndexByDate(months, date), viewOffset: offset, animated: true }),
  }));
  const start = getIndexByDate(months, mainDate);
  // The top fade starts out shown if any month comes before the first one drawn: index 0 has none,
  // index 3 has. From then on scrolling decides, and the fade goes when the list is back at its
  // top.
  const [hasMoreAbove, setHasMoreAbove] = useSyncedState(start > 0);
  // Without a height there is room for two calendar pages; a given height first loses the header.
  // The bottom fade is taken off as well before the list gets its height: if the header took 50
  // and the fade 30, a height of 600 would leave 520.
  const room = height === undefined ? 2 * CALENDAR.item.HEIGHT : height - CALENDAR.header.HEIGHT;
  // The list is keyed by the main date, so a new one mounts a fresh list that opens at the new
  // `start`. The fades ignore touches, which lets the days beneath them still be pressed.
  return (
    <Box styles={{ ...vertical.container, alignItems: 'center', width: '100%' }}>
      {!hideWeekDays && <WeekDays />}
      <Box styles={{ position: 'relative', width: '100%', justifyContent: 'center', ...containerProps }}>
        {hasMoreAbove && <LinearGradient {...verticalLinearGradient.top} pointerEvents="none" />}
        <FlatList
          key={mainDate.getTime()}
          ref={list}
          data={months}
          renderItem={drawMonth}
          keyExtractor={keyOf}
          extraData={mountCalendar}
          estimatedItemSize={CALENDAR.item.WIDTH}
          initialIndex={start}
          initialOffset={offset}
          height={room - n(verticalLinearGradient.bottom.style.height)}
          stretch
          onScroll={(scrolled) => setHasMoreAbove(scrolled > 0)}
        />
        <LinearGradient {...verticalLinearGradient.bottom} pointerEvents="none" />
      </Box>
    </Box>
  );
};

/** All months from one date to another, to scroll through. */
export const Vertical = withTheme('calendar')(ThemedVertical);
Vertical.displayName = 'Calendar.Vertical';
