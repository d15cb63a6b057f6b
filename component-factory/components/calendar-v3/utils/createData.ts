import { DesignSystemDate } from '@component-factory/base/dates';
import { createDays } from '../core/createDays.ts';
import { createMonth } from '../core/createMonth.ts';
import type { CalendarGrid, CalendarSource } from '../types.ts';
import { validDay } from './validDay.ts';

/** The grid of a source; without a day, the current month's. */
export const createData = (source: CalendarSource): CalendarGrid => {
  const [from, to] = [validDay(source[0]), validDay(source[1])];
  return from && to ? createDays(from, to) : createMonth(from ?? to ?? DesignSystemDate().f());
};
