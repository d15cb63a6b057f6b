import { Box, type CalendarDateString, DesignSystemDate, pxToNumber, withTheme, type WithTheme } from '@component-factory/base';
import { CalendarV3 } from '@component-factory/components';
import { upperFirst } from 'es-toolkit';
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { useDesignSystemTheme } from '#screen-kit/brand/index.ts';
import { SkeletonLight } from '#widgets/skeletons/SkeletonLight.tsx';
import { dayOrToday, firstOfMonth, formatDateToDayMonthYear, getCyclesBetweenDates, validDate } from './dayTexts.ts';
import { type DateRange, type RangeSelection, useRangeSelection } from './useRangeSelection.ts';
import { getCurrentWeek, getMonthWeekCount } from './weeks.ts';

export type CalendarRangeSelectionProps = RangeSelection & {
  /** The months of these dates are the first and the last. */
  minDate: Date;
  maxDate: Date;
  /** The weeks in sight; fewer where the height that there is for the calendar doesn't hold them. */
  rows?: number;
  availableHeight?: number;
};

type BrandProps = {
  getMonthHeader: (label: string) => ReactNode;
  getNumberOfRows: (availableHeight?: number) => number;
};

const { components, views } = CalendarV3;
/** Milliseconds. The list is heavy: it comes when the drawer around it has opened. */
const LIST_DELAY = 1000;
/** The rows of each month in the list. */
const HEADER = 1;
const WEEKS = 6;

/** The week that stands at the lower edge at first: that of the range's end, else today's. */
const firstSight = ({ from, to }: DateRange = {}) => {
  const end = validDate(from) && (validDate(to) ?? from);
  return end
    ? { month: firstOfMonth(formatDateToDayMonthYear(end)), week: getMonthWeekCount(end) }
    : { month: firstOfMonth(dayOrToday()), week: getCurrentWeek() };
};

const RangeCalendar = ({
  theme: { calendarV3 },
  selection,
  minDate,
  maxDate,
  disableDatesFn,
  onRangeChange,
  availableHeight,
  getMonthHeader,
  getNumberOfRows,
  rows: wantedRows = Infinity,
}: CalendarRangeSelectionProps & BrandProps & { theme: WithTheme<'calendarV3'> }) => {
  const { spacing } = useDesignSystemTheme();
  const rows = Math.min(wantedRows, getNumberOfRows(availableHeight));
  const heightOf = (count: number) => calendarV3.getCalendarSizeFn({ rows: count }).y;
  const { x, y } = calendarV3.getCalendarSizeFn({ rows });
  const days = useRangeSelection({ selection, disableDatesFn, onRangeChange });
  const [first, last] = [dayOrToday(minDate), dayOrToday(maxDate)];
  const months = useMemo(() => getCyclesBetweenDates(first, last).map((month) => [month]), [first, last]);

  const [{ month, week }] = useState(() => firstSight(selection));
  const index = months.findIndex(([start]) => start === month);
  const opening = index >= 0 && {
    initialIndex: index,
    initialOffset: Math.max(heightOf(HEADER + week) - y, -index * heightOf(HEADER + WEEKS)),
  };

  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsLoading(false), LIST_DELAY);
    return () => clearTimeout(timer);
  }, []);

  const drawHeader = useCallback(
    ([start]: readonly (CalendarDateString | undefined)[]) => getMonthHeader(upperFirst(DesignSystemDate(start).format('MMMM YYYY'))),
    [getMonthHeader],
  );
  return (
    <Box styles={{ flexDirection: 'column' }} style={{ width: x, maxWidth: '100%', minHeight: y + pxToNumber(spacing.s9) }}>
      {isLoading ? (
        <SkeletonLight width="100%" height={y} borderRadius={16} />
      ) : (
        <>
          <components.WeekdaysLabelsRow />
          <Box style={{ height: y }}>
            <views.DaysList {...days} {...opening} data={months} minRows={rows} renderCalendarHeader={drawHeader} />
          </Box>
        </>
      )}
    </Box>
  );
};

/** Months to scroll through, in which two presses choose a period. */
export const CalendarRangeSelectionCore = withTheme('calendarV3')(RangeCalendar);
