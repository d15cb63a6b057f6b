export * from './constants.ts';
export * from './dateTexts.ts';
export * from './DesignSystemDate.ts';
export { addDays, daysBetween, readWrittenDay, toCalendarDay } from './toCalendarDay.ts';
export { useDayJsLocaleInit } from './useDayJsLocaleInit.ts';
export { useMonth } from './useMonth.ts';
