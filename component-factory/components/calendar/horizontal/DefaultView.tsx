/*
 * Shows one month page of a horizontal list under a header with an arrow on either side. The
 * arrows don't set the index: they move the list through its ref, and the list reports its page
 * through onIndexChange. The owner has to hand that page back as index, on which the arrows'
 * enabled state depends. The title comes from selectedYear and selectedMonth instead, so the owner
 * must keep these in step with the page.
 */
import { Box, CALENDAR, useTheme } from '@component-factory/base';
import type { RefObject } from 'react';
import { VirtualizedList, type VirtualizedListHandle } from '#virtualized-list/index.ts';
import { getMonthYear } from '../dates/names.ts';
import type { MountCalendar } from '../grid/useMountCalendar.tsx';
import { Header } from '../parts/Header.tsx';
import { WeekDays } from '../parts/WeekDays.tsx';
import type { CalendarMonth, HeaderAccessibility } from '../types.ts';
import { CalendarTitle, CalendarTitleChip } from './listHeaders.tsx';

type DefaultViewProps = {
  calendarSlots: readonly CalendarMonth[];
  mountCalendar: MountCalendar;
  /** The page shown. */
  index: number;
  onIndexChange: (index: number) => void;
  selectedYear: number;
  /**
   * Counts from 0, so 2 is March.
   */
  selectedMonth: number;
  /** Leads to the years, if there are any. */
  onPressHeaderChip?: () => void;
  hideWeekDays: boolean;
  headerAccessibility?: HeaderAccessibility;
  list: RefObject<VirtualizedListHandle | null>;
};

/** One month at a time. */
export const DefaultView = ({
  calendarSlots,
  mountCalendar,
  index,
  onIndexChange,
  selectedYear,
  selectedMonth,
  onPressHeaderChip,
  hideWeekDays,
  headerAccessibility,
  list,
}: DefaultViewProps) => {
  // Without a theme the locale is undefined, and getMonthName falls back to its default.
  const label = getMonthYear({ currentYear: selectedYear, currentMonth: selectedMonth, locale: useTheme()?.locale.default });
  return (
    <Box styles={{ flexDirection: 'column' }}>
      <Header.WithArrows
        title={onPressHeaderChip ? <CalendarTitleChip label={label} onPress={onPressHeaderChip} /> : <CalendarTitle label={label} />}
        prev={{
          show: true,
          enabled: index > 0,
          // While no list is mounted the ref is null and a press does nothing.
          onClick: () => list.current?.prev(),
          accessibility: headerAccessibility?.previousIcon,
        }}
        next={{
          show: true,
          enabled: index < calendarSlots.length - 1,
          onClick: () => list.current?.next(),
          accessibility: headerAccessibility?.nextIcon,
        }}
      />
      {!hideWeekDays && <WeekDays />}
      <VirtualizedList
        ref={list}
        mode="horizontal"
        data={calendarSlots}
        renderItem={({ calendar }) => mountCalendar(calendar)}
        itemSize={CALENDAR.item.WIDTH}
        scrollToIndex={index}
        onIndexChanged={onIndexChange}
        native={{ width: CALENDAR.item.WIDTH, height: CALENDAR.item.HEIGHT }}
      />
    </Box>
  );
};
