/*
 * Works out how a day looks from the days chosen now and before and from the day checks.
 * createDayMarks turns the ends of both ranges into day times once, then returns a function that
 * marks one date at a time. Comparing day times keeps the hour of a date from mattering.
 */
import { dayTime } from '../dates/days.ts';
import type { DateRange, DayStatus } from '../types.ts';

export type DayChecks = Record<'hasNotes' | 'isDisabled' | 'isToday', (date: Date) => boolean>;

type Place = 'first' | 'middle' | 'last';
/** All that changes a day's look. */
export type DayMarks = {
  dayStatus: DayStatus;
  hasNotes: boolean;
  isToday: boolean;
  /** Where in a period the day lies. */
  place?: Place;
  /** Its part of the band that joins a whole period. */
  band?: Place;
};

type Options = DayChecks & { chosen: DateRange; previous: DateRange; highlightCurrentDay: boolean };

const timesOf = ({ from, to }: DateRange) => [from && dayTime(from), to && dayTime(to)] as const;

/** A single day is a range that ends where it begins. */
export const createDayMarks = ({ chosen, previous, highlightCurrentDay, ...checks }: Options) => {
  const [from, to] = timesOf(chosen);
  const previousEnds = timesOf(previous);

  // With 9 to 12 June chosen, 9 is first, 10 and 11 are middle and 12 is last. While the end is
  // open, only the first day has a place.
  const placeOf = (day: number): Place | undefined => {
    if (from === undefined || from === to) return undefined;
    if (day === from) return 'first';
    if (to === undefined || day < from || day > to) return undefined;
    return day === to ? 'last' : 'middle';
  };
  const statusOf = (day: number, isInside: boolean, isDisabled: boolean, isToday: boolean): DayStatus => {
    // The order decides: a chosen end wins over all else, then an end of the previous choice, then
    // the present period.
    if (day === from || day === to) return 'selected';
    if (previousEnds.includes(day)) {
      if (isDisabled) return 'previousDisabled';
      if (isToday) return 'previousInCurrent';
      return isInside ? 'previousInRange' : 'previous';
    }
    if (isInside) return isDisabled ? 'disabledInRange' : 'inRange';
    if (isDisabled) return 'disabled';
    return isToday && highlightCurrentDay ? 'current' : 'default';
  };

  return (date: Date): DayMarks => {
    const day = dayTime(date);
    const place = placeOf(day);
    const isToday = checks.isToday(date);
    const dayStatus = statusOf(day, place === 'middle', checks.isDisabled(date), isToday);
    // A period still without an end has a first day but no band.
    return { dayStatus, place, band: to === undefined ? undefined : place, isToday, hasNotes: checks.hasNotes(date) };
  };
};
