/*
 * Draws the grid of a source through DateSpan, in at least six rows unless told otherwise.
 */
import { DateSpan, type DateSpanProps } from '../components/DateSpan.tsx';
import { useCreateCalendarData } from '../hooks/useCreateGrids.ts';
import type { CalendarSource } from '../types.ts';

/**
 * The grid is worked out here from the source, so callers can't give one.
 */
export type DaysProps = Omit<DateSpanProps, 'data'> & { source?: CalendarSource };

/**
 * A source without a day falls back to the current month.
 */
const THIS_MONTH: CalendarSource = [];

/** A month, or the days between two. */
export const Days = ({ source = THIS_MONTH, minRows = 6, ...days }: DaysProps) => (
  <DateSpan {...days} data={useCreateCalendarData({ source })} minRows={minRows} />
);
