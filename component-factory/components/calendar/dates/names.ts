/*
 * Names weekdays and months in a given language, or in the default locale. Dates are set to UTC
 * days and formatted in UTC too, so a name can't slip to the day or month before. Weekday names
 * are kept uncut per type and locale, and weekDays cuts them on each call.
 */
import { addDays, DS_DEFAULT_LOCALE, toCalendarDay } from '@component-factory/base/dates';
import { memoize } from 'es-toolkit';
import { listDays } from './days.ts';
import { dayOfMonth } from './months.ts';

type NameType = 'long' | 'short' | 'narrow';
type NameOptions = { type?: NameType; locale?: string };

/**
 * 5 January 1970 was a Monday; the seven days from it supply the names.
 */
const MONDAY = new Date(Date.UTC(1970, 0, 5));
const SHORT_MONTH = 3;

/** Phones are slow at naming days. */
const nameWeekDays = memoize(
  ({ type, locale }: Required<NameOptions>) =>
    listDays(MONDAY, addDays(MONDAY, 6)).map((day) => day.toLocaleDateString(locale, { weekday: type, timeZone: 'UTC' })),
  { getCacheKey: ({ type, locale }) => `${type} ${locale}` },
);

/** From Monday on. Only short names are cut. */
export const weekDays = ({
  type = 'short',
  locale = DS_DEFAULT_LOCALE,
  charLength,
}: NameOptions & { charLength?: number } = {}): string[] =>
  nameWeekDays({ type, locale }).map((name) => (type === 'short' ? name.slice(0, charLength) : name));

export const getMonthName = ({ date, type = 'long', locale = DS_DEFAULT_LOCALE }: NameOptions & { date?: Date }): string => {
  if (!date) return '';
  const name = toCalendarDay(date).toLocaleDateString(locale, { month: type, timeZone: 'UTC' });
  // Short names can be longer in some languages: the British "Sept" becomes "Sep".
  return type === 'short' ? name.slice(0, SHORT_MONTH) : name;
};

type MonthYear = NameOptions & { currentYear: number; currentMonth: number; currentDay?: number; separator?: string };

/**
 * currentMonth counts from 0; without currentDay the first of the month is named.
 */
export const getMonthYear = ({ currentYear, currentMonth, currentDay, separator = ' ', ...options }: MonthYear): string =>
  `${getMonthName({ ...options, date: dayOfMonth({ year: currentYear, month: currentMonth }, currentDay) })}${separator}${currentYear}`;
