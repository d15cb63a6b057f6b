/*
 * Reads the calendar's theme for the parts, and throws without one.
 */
import { useThemeComponents } from '@component-factory/base';

export const useCalendarTheme = () => {
  const { calendar } = useThemeComponents();
  if (!calendar) throw new Error('Calendar theme missing');
  return calendar;
};
