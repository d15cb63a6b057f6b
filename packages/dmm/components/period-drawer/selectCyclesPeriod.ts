import { toCalendarDay } from '@component-factory/base/dates';
import { createSelector } from '@reduxjs/toolkit';
import { maxBy, minBy } from 'es-toolkit';
import { getContextCycles } from '#state/cycles/selectors.ts';

/** The first and the last day of all cycles; nothing before they are known. */
export const selectCyclesPeriod = createSelector([getContextCycles], ({ data }) => {
  const cycles = Object.values(data);
  const first = minBy(cycles, ({ startDate }) => Date.parse(startDate));
  const last = maxBy(cycles, ({ endDate }) => Date.parse(endDate));
  return first && last && { rangeStartDate: toCalendarDay(first.startDate), rangeEndDate: toCalendarDay(last.endDate) };
});
