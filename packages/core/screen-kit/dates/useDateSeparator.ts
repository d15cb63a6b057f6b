/*
 * Builds the heading for a day in a list from a relative name or weekday, the day with its short
 * month, and a year where needed. Both dates are first reduced to calendar days, so the time of
 * day plays no part.
 */
import { daysBetween, toCalendarDay } from '@component-factory/base/dates';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { addZeroIfSingleDigit } from '#utilities/addZeroIfSingleDigit.ts';
import { useDayOfWeekShort } from './useDayOfWeekShort.ts';
import { useMonthShort } from './useMonthShort.ts';

/**
 * The most days ago that still get a weekday: on 15 May that is 7 May.
 */
const LAST_WEEKDAY = 8;

/** Heads the days of a list: "Hoje, 05 mar ", "Seg, 01 mar ", for days that are longer ago just "21 jan ", and "21 dez 2025 " in another year. */
export const useDateSeparator = () => {
  const { t } = useTranslation();
  const { toMonthShort } = useMonthShort();
  const { toDayOfWeekShort } = useDayOfWeekShort();
  return useMemo(() => {
    const toDayName = (day: Date, today: Date): string | undefined => {
      const daysAgo = daysBetween(day, today);
      if (daysAgo === 0) return t('shared.dateFormat.today');
      if (daysAgo === 1) return t('shared.dateFormat.yesterday');
      // Coming days have a negative distance and stay without a name, like those too long ago.
      return daysAgo > 1 && daysAgo <= LAST_WEEKDAY ? toDayOfWeekShort(day) : undefined;
    };
    const dateSeparator = (date: string | Date): string => {
      const day = toCalendarDay(date);
      const today = toCalendarDay(new Date());
      const name = toDayName(day, today);
      const text = `${addZeroIfSingleDigit(day.getUTCDate())} ${toMonthShort(day)} `;
      // Returns before the year is considered: on 3 January 2025, 30 December 2024 is "Seg, 30 dez
      // " without its year.
      if (name) return `${name}, ${text}`;
      return day.getUTCFullYear() === today.getUTCFullYear() ? text : `${text}${day.getUTCFullYear()} `;
    };
    return { dateSeparator };
  }, [t, toMonthShort, toDayOfWeekShort]);
};
