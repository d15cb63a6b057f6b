import type { DateRange } from '@vantor/core/screen-kit';
import type { FiltersDraft } from '../draft.ts';

/** What the calendar shows of a filter's days. */
export const toRange = ({ startDate, endDate }: FiltersDraft['dates']): DateRange | undefined =>
  startDate || endDate ? { ...(startDate && { from: new Date(startDate) }), ...(endDate && { to: new Date(endDate) }) } : undefined;

/** The days that were chosen; a start alone is a period of one day. */
export const toPeriodDates = ({ from, to = from }: DateRange): FiltersDraft['dates'] => ({
  startDate: from?.toISOString() ?? '',
  endDate: to?.toISOString() ?? '',
});
