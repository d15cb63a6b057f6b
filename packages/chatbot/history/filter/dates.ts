import { DesignSystemDate, toCalendarDay } from '@component-factory/base/dates';
import type { DateRange } from '@vantor/core/screen-kit/range-selection';
import { FilterType, type HistoryFilterDate } from '../HistoryFilterDate.ts';

const daysAgo = (count: number): Date => DesignSystemDate().subtract(count, 'day').toDate();

/** A moment, by the phone's clock, of the day that a date means. */
const atTime = (date: Date, ...time: [hours: number, minutes: number, seconds: number, milliseconds: number]): string => {
  const day = toCalendarDay(date);
  return new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate(), ...time).toISOString();
};
export const getStartDate = (date = daysAgo(30)): string => atTime(date, 0, 0, 0, 0);
export const getEndDate = (date = new Date()): string => atTime(date, 23, 59, 59, 999);

/** The first and the last day of a period, each at 00:00 UTC. */
export const getChoosableDays = () => ({ first: toCalendarDay(daysAgo(179)), last: toCalendarDay(new Date()) });

export const getLast30Days = (): HistoryFilterDate => ({
  filterType: FilterType.Last30Days,
  startDate: getStartDate(),
  endDate: getEndDate(),
});

/** A start alone is a period of one day; without any day the last 30 count. */
export const toPeriod = ({ from, to = from }: DateRange): HistoryFilterDate =>
  from ? { filterType: FilterType.Period, startDate: getStartDate(from), endDate: getEndDate(to) } : getLast30Days();
