import dayjs, { type Dayjs, type PluginFunc } from 'dayjs';
import english from 'dayjs/locale/en.js';
import portuguese from 'dayjs/locale/pt-br.js';
import customParseFormat from 'dayjs/plugin/customParseFormat.js';
import weekday from 'dayjs/plugin/weekday.js';
import { DATE_STRING_FORMAT, WEEK_LENGTH } from './constants.ts';
import { type CalendarDateString, type DateObject, serializeDateObject } from './dateTexts.ts';

declare module 'dayjs' {
  interface Dayjs {
    /** The day as "DD-MM-YYYY". */
    f(): CalendarDateString;
    clamp(min: Dayjs, max: Dayjs): Dayjs;
    /** Weeks begin on Monday. */
    firstDayOfWeek(): Dayjs;
    /** On the first day of a month: what its week holds before it, as days or as empty entries. */
    leadingDays(fill?: boolean): (CalendarDateString | undefined)[];
    /** On any day of a month: what the month's last week holds after it, as days or as empty entries. */
    trailingDays(fill?: boolean): (CalendarDateString | undefined)[];
    localAwareWeekdaysShort(): string[];
  }
}

const daysFrom = (start: Dayjs, count: number, fill = true) =>
  Array.from({ length: count }, (_, index) => (fill ? start.add(index, 'day').f() : undefined));

const calendar: PluginFunc = (_options, DayjsClass) => {
  Object.assign(DayjsClass.prototype, {
    f(this: Dayjs) {
      return this.format(DATE_STRING_FORMAT);
    },
    clamp(this: Dayjs, min: Dayjs, max: Dayjs) {
      if (this.isBefore(min)) return min;
      return this.isAfter(max) ? max : this;
    },
    firstDayOfWeek(this: Dayjs) {
      return this.weekday(0);
    },
    leadingDays(this: Dayjs, fill?: boolean) {
      return daysFrom(this.weekday(0), this.weekday(), fill);
    },
    trailingDays(this: Dayjs, fill?: boolean) {
      const last = this.endOf('month');
      return daysFrom(last.add(1, 'day'), WEEK_LENGTH - 1 - last.weekday(), fill);
    },
    localAwareWeekdaysShort(this: Dayjs) {
      return Array.from({ length: WEEK_LENGTH }, (_, day) => this.weekday(day).format('ddd'));
    },
  });
};

dayjs.extend(customParseFormat);
dayjs.extend(weekday);
dayjs.extend(calendar);

export type DesignDate = Dayjs;

/** Makes a date of a day text, its parts, a month key or another date; without a value, the current moment. A day that doesn't exist is invalid. */
export function DesignSystemDate(value?: string | DateObject | Date | Dayjs): DesignDate {
  if (value === undefined || value instanceof Date || dayjs.isDayjs(value)) return dayjs(value);
  return dayjs(typeof value === 'string' ? value : serializeDateObject(value), [DATE_STRING_FORMAT, 'MM-YYYY'], true);
}

/** Dates made from now on tell their names in this language. */
export const applyDateLocale = (locale: string): void => {
  const language = locale.toLowerCase().startsWith('pt') ? portuguese : english;
  dayjs.locale({ ...language, weekStart: 1 });
};

type DateValue = NonNullable<Parameters<typeof DesignSystemDate>[0]>;

/** Both compare days, whatever the time. */
export const sameDate = (one?: DateValue | null, other?: DateValue | null): boolean =>
  Boolean(one && other && DesignSystemDate(one).isSame(DesignSystemDate(other), 'day'));
export const dateIsGreater = (one?: DateValue | null, other?: DateValue | null): boolean =>
  Boolean(one && other && DesignSystemDate(one).isAfter(DesignSystemDate(other), 'day'));
