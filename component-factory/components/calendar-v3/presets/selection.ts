import type { CalendarDateString } from '@component-factory/base/dates';
import { once } from 'es-toolkit';
import type { CalendarSelection, CalendarSelectionType, CalendarSelectionUpdate } from '../types.ts';
import { dayNumber } from '../utils/dayNumber.ts';
import { validDay } from '../utils/validDay.ts';

type SelectionPreset = (date: CalendarDateString, onComplete?: () => void) => CalendarSelectionUpdate;

/** React runs an updater while it draws, and maybe twice: what follows from it waits, and happens once. */
const deferred = (callback?: () => void) => once(() => callback && queueMicrotask(callback));

const extend = (previous: CalendarSelection, date: CalendarDateString): CalendarSelection => {
  const [start, end] = [validDay(previous[0]), validDay(previous[1])];
  if (!start || end || dayNumber(date) < dayNumber(start)) return [date];
  return date === start ? [] : [start, date];
};

/** What a press makes of the selection. */
export const selection: Record<CalendarSelectionType, SelectionPreset> = {
  single: (date, onComplete) => {
    deferred(onComplete)();
    return [date];
  },
  range: (date, onComplete) => {
    const complete = deferred(onComplete);
    return (previous) => {
      const next = extend(previous, date);
      if (next[1]) complete();
      return next;
    };
  },
};
