export { CalendarRangeSelection } from './CalendarRangeSelection.tsx';
export type { CalendarRangeSelectionProps } from './CalendarRangeSelectionCore.tsx';
export { formatDateToDayMonthYear, getCyclesBetweenDates, parseToDate } from './dayTexts.ts';
export type { DateRange } from './useRangeSelection.ts';
export { getCurrentWeek, getMonthWeekCount } from './weeks.ts';
