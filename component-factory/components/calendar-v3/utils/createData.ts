import { DesignSystemDate } from '@component-factory/base/dates';
import { createDays } from '../core/createDays.ts';
import { createMonth } from '../core/createMonth.ts';
import type { CalendarGrid, CalendarSource } from '../types.ts';

/** The grid of a source; without a day, the current month's. */
export const createData = ([from, to]: CalendarSource): CalendarGrid =>
  from && to ? createDays(from, to) : createMonth(from || to || DesignSystemDate().f());
