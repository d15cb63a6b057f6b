import { type CalendarDateString, DesignSystemDate } from '@component-factory/base/dates';

/** A day that exists; any other text counts as none. */
export const validDay = (date?: string): CalendarDateString | undefined => {
  const day = date ? DesignSystemDate(date) : undefined;
  return day?.isValid() ? day.f() : undefined;
};
