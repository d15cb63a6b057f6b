/*
 * Draws a month pager and lays a list of years or of months over it for jumping further. The hook
 * useMonthPages holds the pages and the index shown, while useViews holds the open view and the
 * years on offer. A press on the pager's header opens the years, a year opens the months, and a
 * month leads back to the pager. The pager stays mounted throughout, because a choice in a list
 * moves it through the shared `list` ref.
 */
import { Box, CALENDAR, UNREACHABLE, withTheme, type WithTheme } from '@component-factory/base';
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { today } from '../dates/days.ts';
import type { MonthOfYear } from '../dates/months.ts';
import { useLimits } from '../grid/useLimits.ts';
import { useMountCalendar } from '../grid/useMountCalendar.tsx';
import type { CalendarDaysProps, HeaderAccessibility } from '../types.ts';
import { DefaultView } from './DefaultView.tsx';
import { MonthListView } from './MonthListView.tsx';
import { useMonthPages } from './useMonthPages.ts';
import { type CalendarView, useViews } from './useViews.ts';
import { YearsListView } from './YearsListView.tsx';

export type HorizontalHandle = {
  prev: () => void;
  next: () => void;
  scrollToDate: (date: Date) => void;
  currentView: () => CalendarView;
};

export type HorizontalProps = CalendarDaysProps & {
  /** The month to open on when no day is chosen. */
  initialDate?: Date;
  /** With both limits, the customer can jump to a year and a month. */
  minDate?: Date;
  maxDate?: Date;
  yearsListSorting?: 'asc' | 'desc';
  hideWeekDays?: boolean;
  /** Told the month shown, counted from 0. */
  onMonthViewChange?: (month: MonthOfYear) => void;
  onViewChange?: (view: CalendarView) => void;
  headerAccessibility?: HeaderAccessibility;
  /** For web pages only. */
  web?: object;
  ref?: Ref<HorizontalHandle>;
};

const ThemedHorizontal = ({
  theme,
  initialDate,
  minDate,
  maxDate,
  yearsListSorting,
  hideWeekDays = false,
  onMonthViewChange,
  onViewChange,
  headerAccessibility,
  web: _web,
  ref,
  ...days
}: HorizontalProps & { theme: WithTheme<'calendar'> }) => {
  // Both hooks below get these same limits, so the pages and the lists are built from one pair of
  // dates.
  const limits = useLimits({ minDate, maxDate });
  const mountCalendar = useMountCalendar(days);
  const { pages, start, index, shown, list, showPage, scrollToDate } = useMonthPages({
    ...days,
    ...limits,
    initialDate,
    onMonthViewChange,
  });
  // Without both limits `years` holds nothing: the pager then gets no press handler for its
  // header, and neither list is drawn even if the view changes.
  const { view, years, show } = useViews({ ...limits, onViewChange });
  // With no dependency list the handle is renewed on each render, so `currentView` answers with
  // the view last drawn. Before the pager is mounted, `prev` and `next` do nothing.
  useImperativeHandle(ref, () => ({
    prev: () => list.current?.prev(),
    next: () => list.current?.next(),
    scrollToDate,
    currentView: () => view,
  }));

  const isPaging = view === 'default';
  const selected = { selectedYear: shown.year, selectedMonth: shown.month };
  // Makes the press handler of a chip. The pager moves first and the view changes after it: with
  // March 2024 shown, a press on 2025 sends the pager to March 2025 and then opens the months.
  const leaveFor = (next: CalendarView) => (date: Date) => {
    scrollToDate(date);
    show(next);
  };
  return (
    <Box styles={{ ...theme.calendar.direction.base, position: 'relative', width: CALENDAR.item.WIDTH }}>
      {/* It keeps its place below the lists. */}
      <View style={!isPaging && styles.hidden} {...(!isPaging && UNREACHABLE)}>
        <DefaultView
          key={start}
          {...selected}
          list={list}
          calendarSlots={pages}
          mountCalendar={mountCalendar}
          index={index}
          onIndexChange={showPage}
          onPressHeaderChip={years && (() => show('year'))}
          hideWeekDays={hideWeekDays}
          headerAccessibility={headerAccessibility}
        />
      </View>
      {years && !isPaging && (
        <View style={styles.list}>
          {view === 'year' ? (
            <YearsListView
              {...selected}
              years={years}
              today={today()}
              yearsListSorting={yearsListSorting}
              onPressChipHeader={() => show('month')}
              onPressChipYear={leaveFor('month')}
            />
          ) : (
            <MonthListView
              {...selected}
              years={years}
              today={today()}
              onPressChipHeader={() => show('year')}
              onPressChipMonth={leaveFor('default')}
            />
          )}
        </View>
      )}
    </Box>
  );
};

/**
 * The pager is made invisible and not unmounted, since the `list` ref has to stay filled while a
 * list is open. The list is taken out of the flow, so the box keeps the pager's height.
 */
const styles = StyleSheet.create({
  hidden: { opacity: 0, pointerEvents: 'none' },
  list: { position: 'absolute', top: 0, left: 0, right: 0 },
});

/** One month at a time, with lists of years and months to jump to. */
export const Horizontal = withTheme('calendar')(ThemedHorizontal);
Horizontal.displayName = 'Calendar.Horizontal';
