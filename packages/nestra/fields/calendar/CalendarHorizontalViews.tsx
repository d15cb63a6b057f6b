import { Box, type CalendarDateString, DesignSystemDate } from '@component-factory/base';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { CalendarDayView } from './CalendarDayView.tsx';
import { CalendarMonthView } from './CalendarMonthView.tsx';
import { CalendarYearView } from './CalendarYearView.tsx';
import { DatePickerTitle } from './DatePickerTitle.tsx';
import type { CalendarView } from './types.ts';

export type CalendarHorizontalViewsProps = {
  /** The chosen day. */
  selection?: CalendarDateString;
  /** A day of the first month, as "DD/MM/YYYY". */
  minDate: string;
  /** A day of the last month. */
  maxDate: string;
  hideTitle?: boolean;
  /** Whether a day, given as its local midnight, can't be chosen. */
  disableDatesFn: (date: Date) => boolean;
  /** Told of every press on a day, with that day at 00:00 UTC. */
  onDateChange: (day: Date) => void;
};

const LOADING_TIME = 1000;
const TITLES = {
  day: 'nestra.datepicker.selectTheDate',
  month: 'nestra.datepicker.selectTheMonth',
  year: 'nestra.datepicker.selectTheYear',
} as const;

const monthOf = (date: string) => DesignSystemDate(date.replaceAll('/', '-')).startOf('month');

const useIsLoading = () => {
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsLoading(false), LOADING_TIME);
    return () => clearTimeout(timer);
  }, []);
  return isLoading;
};

/** A calendar to choose a day from, a month at a time, with two further views to choose another month or year. */
export const CalendarHorizontalViews = ({ minDate, maxDate, hideTitle = false, ...days }: CalendarHorizontalViewsProps) => {
  const { t } = useTranslation();
  const { x: width } = useDesignSystemTheme().components.calendarV3.getCalendarSizeFn();
  const [availableWidth, setAvailableWidth] = useState(width);
  const isLoading = useIsLoading();
  const [view, setView] = useState<CalendarView>('day');
  const [month, setMonth] = useState(() =>
    (days.selection ? DesignSystemDate(days.selection) : DesignSystemDate().add(1, 'day')).startOf('month'),
  );

  const [firstMonth, lastMonth] = [monthOf(minDate), monthOf(maxDate)];
  const shared = { month: month.clamp(firstMonth, lastMonth), firstMonth, lastMonth, onMonthChange: setMonth, onViewChange: setView };
  return (
    <Box styles={{ flexDirection: 'column', flexShrink: 1 }} onLayoutChanged={(layout) => setAvailableWidth(layout.width)}>
      {!hideTitle && <DatePickerTitle>{t(TITLES[view])}</DatePickerTitle>}
      <ScrollView key={view} alwaysBounceVertical={false}>
        <Box
          styles={{ flexDirection: 'column', alignSelf: 'center', width, height: 400 }}
          style={{ transform: [{ scale: Math.min(availableWidth / width, 1) }], transformOrigin: 'top' }}
        >
          {view === 'day' && isLoading && <SkeletonLight width={width} height={324} borderRadius={16} />}
          {view === 'day' && !isLoading && <CalendarDayView {...shared} {...days} />}
          {view === 'month' && <CalendarMonthView {...shared} />}
          {view === 'year' && <CalendarYearView {...shared} />}
        </Box>
      </ScrollView>
    </Box>
  );
};
