import { useMonthLong, useMonthShort } from '@vantor/core/screen-kit';
import { getUTCDate, isSameDate } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';
import { useCycleName } from '#cycles/useCycleName.ts';
import type { ContextCycle } from '#state/cycles/types.ts';

const TITLES = 'DMM.shared.graph.mainValue.titles';

const toParts = (date: string | Date) => {
  const day = getUTCDate(date);
  return { day: day.getUTCDate(), month: day.getUTCMonth() + 1, year: day.getUTCFullYear() };
};
const twoDigits = (year: number) => String(year % 100).padStart(2, '0');

/** Says when, as it stands behind "Spent" or "Received". */
export const useTimeText = () => {
  const { t } = useTranslation();
  const { toMonthLong } = useMonthLong();
  const { toMonthShortFromMonth } = useMonthShort();
  const toName = useCycleName();

  const toCycle = (cycle: ContextCycle) => t(`${TITLES}.monthSelected`, { month: toName(cycle, true) });
  const toMonth = (month: number) => t(`${TITLES}.monthSelected`, { month: toMonthLong(month, true) });

  const toDay = (date: string, key: 'daySelected' | 'upcomingSelected' = 'daySelected') => {
    const { day, month } = toParts(date);
    return t(`${TITLES}.${key}`, { day, month: toMonthLong(month, true) });
  };

  const toInterval = (startDate: string, endDate: string) => {
    if (isSameDate(startDate, endDate)) return toDay(startDate);
    const [start, end] = [toParts(startDate), toParts(endDate)];
    if (start.year !== end.year) {
      return t(`${TITLES}.intervalCase4`, {
        startMonth: toMonthShortFromMonth(start.month),
        startYear: start.year,
        endMonth: toMonthShortFromMonth(end.month),
        endYear: end.year,
      });
    }
    const months = { startMonth: toMonthLong(start.month), endMonth: toMonthLong(end.month) };
    const days = { startDay: start.day, endDay: end.day };
    if (start.month === end.month) return t(`${TITLES}.intervalCase1`, { ...days, month: months.endMonth });
    return end.month - start.month === 1 ? t(`${TITLES}.intervalCase2`, { ...days, ...months }) : t(`${TITLES}.intervalCase3`, months);
  };

  /** So many months, up to one of a year. */
  const toMonths = (count: number, { month, year }: { month: number; year: number }) => {
    const start = toParts(new Date(Date.UTC(year, month - count)));
    if (start.year === year) {
      return t(`${TITLES}.months`, { startMonth: toMonthLong(start.month), currentMonth: toMonthLong(month) });
    }
    return t(`${TITLES}.monthsFromDifferentYears`, {
      startMonth: toMonthShortFromMonth(start.month),
      year: twoDigits(start.year),
      currentMonth: toMonthShortFromMonth(month),
      currentYear: twoDigits(year),
    });
  };
  return { toCycle, toDay, toInterval, toMonth, toMonths };
};
