/*
 * Gives components their grids and works them out anew only when a date changes. The hooks for a
 * month, a week and a span call the underscored functions and let useMemo keep the result; the
 * ones for several weeks and for a source go through the shared helpers.
 */
import type { CalendarDateString } from '@component-factory/base';
import { useMemo } from 'react';
import { _createDays } from '../core/createDays.ts';
import { _createMonth } from '../core/createMonth.ts';
import { _createWeek, createWeeks } from '../core/createWeek.ts';
import type { CalendarGrid, CalendarSource } from '../types.ts';
import { createData } from '../utils/createData.ts';

export const useCreateMonth = (date: CalendarDateString, flag?: boolean): CalendarGrid =>
  useMemo(() => _createMonth(date, flag), [date, flag]);

export const useCreateWeek = (date: CalendarDateString): CalendarDateString[] => useMemo(() => _createWeek(date), [date]);

/**
 * The list is compared by identity: one written inline gives a new outer array at each drawing,
 * though the weeks in it still come from the cache of createWeek.
 */
export const useCreateWeeks = (dates: readonly CalendarDateString[]): CalendarDateString[][] => useMemo(() => createWeeks(dates), [dates]);

export const useCreateDays = (from: CalendarDateString, to: CalendarDateString): CalendarGrid =>
  useMemo(() => _createDays(from, to), [from, to]);

/** Callers may give a new pair at each drawing. */
export const useCreateCalendarData = ({ source: [from, to] }: { source: CalendarSource }): CalendarGrid =>
  useMemo(() => createData([from, to]), [from, to]);
