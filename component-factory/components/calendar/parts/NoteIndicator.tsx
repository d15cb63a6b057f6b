/*
 * Draws the dot at the foot of a day, coloured and placed by the day's status.
 */
import { Box } from '@component-factory/base';
import type { DayStatus } from '../types.ts';
import { useCalendarTheme } from './useCalendarTheme.ts';

/** The dot of a day with a note. */
export const NoteIndicator = ({ dayStatus }: { dayStatus: DayStatus }) => {
  const { defaults, options } = useCalendarTheme().noteIndicator;
  // The status overrides the defaults value by value. A status without options spreads undefined,
  // which adds nothing, so the defaults stand.
  const { backgroundColor, bottom, size } = { ...defaults, ...options[dayStatus] };
  return <Box sx={{ position: 'absolute', bottom, size, br: size, bg: backgroundColor }} />;
};
