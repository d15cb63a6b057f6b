import { toCalendarDay } from '@component-factory/base/dates';
import { Calendar } from '@component-factory/components';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NO_DAY, useGeneralViewDetailsContext } from '../GeneralViewDetailsContext.tsx';
import { adjustMonth } from './adjustMonth.ts';
import { CalendarHorizontal } from './CalendarHorizontal.tsx';

interface GeneralViewDetailCalendarProps {
  highlightedDays: readonly Date[];
  /** ISO texts, as are the next cycle's. */
  cycleStart: string;
  cycleEnd: string;
  /** With the next cycle, the customer can leaf on to it. */
  nextCycleStart?: string;
  nextCycleEnd?: string;
}

const selectCurrentMonth = (state: DmmRootState) => getContextCycles(state).data[getCurrentCycleId(state)]?.cycleMonth ?? 1;

/** The days of a detail page; the chosen one narrows what the page lists. */
export const GeneralViewDetailCalendar = ({ highlightedDays, ...cycles }: GeneralViewDetailCalendarProps) => {
  const { cycleStart, cycleEnd, nextCycleStart, nextCycleEnd } = cycles;
  const { daySelected, setDaySelected, setMonthCalendar, setIsOpenHeaderSettings } = useGeneralViewDetailsContext();
  const currentMonth = useSelector(selectCurrentMonth);

  useEffect(() => setIsOpenHeaderSettings(true), [setIsOpenHeaderSettings]);

  const days = {
    daysWithNotes: highlightedDays,
    selection: daySelected === NO_DAY ? undefined : new Date(daySelected),
    onDateChange: (date?: Date) => setDaySelected(date?.toISOString() ?? NO_DAY),
  };
  const cycle = { from: toCalendarDay(cycleStart), to: toCalendarDay(cycleEnd) };
  if (!nextCycleStart || !nextCycleEnd) return <Calendar.TimePeriod {...days} {...cycle} />;
  return (
    <CalendarHorizontal
      {...days}
      cycleStart={cycle.from}
      cycleEnd={cycle.to}
      nextCycleStart={toCalendarDay(nextCycleStart)}
      nextCycleEnd={toCalendarDay(nextCycleEnd)}
      currentMonth={currentMonth}
      onMonthChange={(index) => {
        DmmFirebaseActionEventsCreators.widgetUpcomingPayments.move();
        setMonthCalendar(adjustMonth(index + currentMonth));
        setDaySelected(NO_DAY);
      }}
    />
  );
};
