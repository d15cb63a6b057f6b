/*
 * Shows a period of a few weeks, either whole or folded to a pager of single weeks, with a link
 * that switches between the two. The days become one row of cells, which is cut into weeks for the
 * pager. The hook useWeek keeps the week shown, and an undefined week means unfolded; the title,
 * the arrows, the link and the hours all follow from that one value.
 */
import { Box, CALENDAR, WEEK_LENGTH, withTheme, type WithTheme } from '@component-factory/base';
import { chunk } from 'es-toolkit';
import { type Ref, useImperativeHandle, useMemo } from 'react';
import { Chip, type ChipProps } from '#chip/index.ts';
import { Link } from '#link/index.ts';
import { VirtualizedList } from '#virtualized-list/index.ts';
import { dayTime } from '../dates/days.ts';
import { dateOf, getPeriod } from '../dates/getPeriod.ts';
import { getMonthName } from '../dates/names.ts';
import { useMountCalendar } from '../grid/useMountCalendar.tsx';
import { Header } from '../parts/Header.tsx';
import { WeekDays } from '../parts/WeekDays.tsx';
import type { Accessibility, CalendarCells, CalendarDaysProps, HeaderAccessibility } from '../types.ts';
import { useWeek } from './useWeek.ts';

type FoldLink = { label: string; accessibility?: Accessibility; onClick: () => void };

export type ShortPeriodHandle = {
  prev: () => void;
  next: () => void;
  scrollToDate: (date: Date) => void;
  isCollapsed: () => boolean;
};

export type ShortPeriodProps = CalendarDaysProps & {
  from: Date;
  to: Date;
  /** Unfolds the whole period. */
  showMore: FoldLink;
  /** Folds it to one week. */
  showLess: FoldLink;
  /** Whether the period opens unfolded, or on one week. */
  visibility?: 'all' | 'week';
  initialDate?: Date;
  hideWeekDays?: boolean;
  headerAccessibility?: HeaderAccessibility;
  /** Offered below the week of a chosen day. */
  hours?: { list: readonly ChipProps[] };
  ref?: Ref<ShortPeriodHandle>;
};

const { WEEK_HEIGHT, MAX_NUMBER_OF_DAYS } = CALENDAR.shortPeriod;

/** The first and the last of the days. */
const titleOf = (cells: CalendarCells, locale: string) =>
  [cells.at(0), cells.at(-1)]
    .flatMap((cell) => (cell ? [dateOf(cell)] : []))
    .map((date) => `${date.getUTCDate()} ${getMonthName({ date, type: 'short', locale })}`)
    .join(' - ');

const ThemedShortPeriod = ({
  theme,
  from,
  to,
  showMore,
  showLess,
  visibility = 'all',
  initialDate,
  hideWeekDays = false,
  headerAccessibility,
  hours,
  ref,
  ...days
}: ShortPeriodProps & { theme: WithTheme<'calendar'> }) => {
  const { direction, shortPeriod } = theme.calendar;
  // A dependency list compares dates by identity, so the values of the days stand in for them. An
  // owner can then pass a new Date for the same day on each render without the cells being built
  // again.
  const [first, last] = [dayTime(from), dayTime(to)];
  const cells = useMemo(() => getPeriod(new Date(first), new Date(last), true, MAX_NUMBER_OF_DAYS), [first, last]);
  // The cells hold whole weeks, so each piece is one full week: 21 cells give three pages.
  const weeks = useMemo(() => chunk([...cells], WEEK_LENGTH), [cells]);
  const mountCalendar = useMountCalendar({ ...days, calendar: cells });

  // Only 'all' opens the period unfolded, and it is the default; 'week' opens it on a single week.
  const { list, week, showWeek, fold, unfold, scrollToDate } = useWeek({
    ...days,
    cells,
    initialDate,
    minDate: from,
    opensFolded: visibility !== 'all',
  });
  // Compared with undefined because week 0 is a folded state too; a plain truth test would take
  // the first week for the whole period.
  const isFolded = week !== undefined;
  // Shared by the arrows and the handle. While the period is unfolded no pager is mounted to fill
  // the ref, so both calls do nothing.
  const turn = { prev: () => list.current?.prev(), next: () => list.current?.next() };
  useImperativeHandle(ref, () => ({ ...turn, scrollToDate, isCollapsed: () => isFolded }));

  // Pairs each label with the action it promises: a folded period offers `showMore` and unfolds,
  // an unfolded one offers `showLess` and folds. The theme is spread after the owner's link and
  // wins where both set the same key.
  const link = isFolded ? { ...showMore, ...shortPeriod.showMore, toggle: unfold } : { ...showLess, ...shortPeriod.showLess, toggle: fold };
  // The owner is told before the fold changes, so `isCollapsed()` called inside `onClick` still
  // gives the state from before the press.
  const press = () => {
    link.onClick();
    link.toggle();
  };
  // The arrows keep their places in both states but work only when folded. With three weeks, week
  // 0 enables next alone, week 1 both, and week 2 previous alone.
  return (
    <Box styles={{ ...direction.base, ...direction.vertical.container }}>
      <Header.WithArrows
        title={<Header.Title text={titleOf((isFolded ? weeks[week] : cells) ?? [], theme.core.locale.default)} />}
        prev={{ show: true, enabled: isFolded && week > 0, onClick: turn.prev, accessibility: headerAccessibility?.previousIcon }}
        next={{
          show: true,
          enabled: isFolded && week < weeks.length - 1,
          onClick: turn.next,
          accessibility: headerAccessibility?.nextIcon,
        }}
      />
      {!hideWeekDays && <WeekDays />}
      {isFolded ? (
        <VirtualizedList
          ref={list}
          mode="horizontal"
          data={weeks}
          renderItem={mountCalendar}
          itemSize={CALENDAR.item.WIDTH}
          scrollToIndex={week}
          onIndexChanged={showWeek}
          native={{ width: CALENDAR.item.WIDTH, height: WEEK_HEIGHT }}
        />
      ) : (
        mountCalendar(cells)
      )}
      <Box styles={shortPeriod.mainContainer}>
        <Link middleContent={link.label} endContent={link.endIcon} accessibility={link.accessibility} onPress={press} />
      </Box>
      {isFolded && days.selectionType === 'single' && days.selection && (
        <Box styles={{ flexWrap: 'wrap', justifyContent: 'space-between' }}>
          {hours?.list.map((chip) => (
            <Box key={chip.label} styles={shortPeriod.chipsList.style}>
              <Chip {...chip} size={shortPeriod.chipsList.size} />
            </Box>
          ))}
        </Box>
      )}
    </Box>
  );
};

/** A few weeks that fold to one. */
export const ShortPeriod = withTheme('calendar')(ThemedShortPeriod);
ShortPeriod.displayName = 'Calendar.ShortPeriod';
