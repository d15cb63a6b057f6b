import { DesignSystemDate } from '@component-factory/base/dates';
import { validDay } from '#calendar-v3/utils/validDay.ts';
import type { DatePickerProps } from '../types.ts';

/** How far a picker reaches to a side without a bound. */
const YEARS = 10;

/** A date that doesn't exist counts as not given. */
export const withBounds = ({ min, max, currentDate, ...props }: DatePickerProps): DatePickerProps => ({
  ...props,
  min: validDay(min) ?? DesignSystemDate().subtract(YEARS, 'year').f(),
  max: validDay(max) ?? DesignSystemDate().add(YEARS, 'year').f(),
  currentDate: validDay(currentDate),
});
