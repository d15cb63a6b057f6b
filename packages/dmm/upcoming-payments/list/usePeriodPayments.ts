import { getUTCDate, isDateBetween } from '@vantor/core/utilities';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { adjustMonth } from '#general-view/calendar/adjustMonth.ts';
import { useGeneralViewDetailsContext } from '#general-view/GeneralViewDetailsContext.tsx';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { getContextCycles, getNextCycle } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { useListedPayments } from './useListedPayments.ts';

const MONTHS = 12;

export const selectCurrentCycle = (state: DmmRootState) => getContextCycles(state).data[getCurrentCycleId(state)];

/** What is due in the period that the calendar shows: the current cycle, the next one or the time after it. */
export const usePeriodPayments = () => {
  const { monthCalendar } = useGeneralViewDetailsContext();
  const { upcomingPaymentCollection: collection } = useListedPayments();
  const { cycleMonth = 1, endDate } = useSelector(selectCurrentCycle) ?? {};
  const { startDate: nextStart, endDate: nextEnd } = useSelector(getNextCycle) ?? {};
  const period = monthCalendar > 0 ? (monthCalendar - cycleMonth + MONTHS) % MONTHS : 0;

  const payments = useMemo(() => {
    const isDue = (day: string) => {
      if (period === 0) return Boolean(endDate) && getUTCDate(day) <= getUTCDate(endDate ?? day);
      if (!nextStart || !nextEnd) return false;
      return period === 1 ? isDateBetween(day, nextStart, nextEnd) : getUTCDate(day) > getUTCDate(nextEnd);
    };
    return collection.filter(({ dueDate }) => isDue(dueDate));
  }, [collection, period, endDate, nextStart, nextEnd]);
  return { payments, month: adjustMonth(cycleMonth + period) };
};
