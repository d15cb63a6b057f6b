import { toCalendarDay } from '@component-factory/base/dates';
import { useMemo } from 'react';
import { useMonthShort } from './useMonthShort.ts';

/** Periods in words, such as "25 dez - 24 jan". */
export const useDatesText = () => {
  const { toMonthShort } = useMonthShort();
  return useMemo(() => {
    /** Years are written once where both ends lie in the same one, unless both are asked for. */
    const toDateText = (start: string | Date, end: string | Date, hasYear = false, separator = ' - ', hasBothYears = false): string => {
      const toText = (day: Date, isWithYear: boolean) =>
        `${day.getUTCDate()} ${toMonthShort(day)}${isWithYear ? ` ${day.getUTCFullYear()}` : ''}`;
      const [first, last] = [toCalendarDay(start), toCalendarDay(end)];
      const isOneYear = first.getUTCFullYear() === last.getUTCFullYear();
      return toText(first, hasBothYears || (hasYear && !isOneYear)) + separator + toText(last, hasBothYears || hasYear);
    };
    return { toDateText };
  }, [toMonthShort]);
};
