import { CalendarV3 } from '@component-factory/components';
import { formatDateToDayMonthYear } from './dayTexts.ts';

const { createMonth } = CalendarV3.core;

/** How many weeks, from Monday, a date's month touches. */
export const getMonthWeekCount = (date: Date): number => createMonth(formatDateToDayMonthYear(date)).length;

/** Which of them holds today, counted from 1. */
export const getCurrentWeek = (): number => {
  const today = formatDateToDayMonthYear(new Date());
  return createMonth(today).findIndex((week) => week.includes(today)) + 1;
};
