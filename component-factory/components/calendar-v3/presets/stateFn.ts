/*
 * Turns a selection into a function that gives the flags of a day. The outer call prepares the
 * selection once, and the inner one is then cheap enough to run for each cell.
 */
import type { CalendarDateString } from '@component-factory/base/dates';
import type { CalendarSelection, CalendarSelectionType, CalendarStateFn } from '../types.ts';
import { dayNumber } from '../utils/dayNumber.ts';

type StateFnPreset = (selection: CalendarSelection, rangeTarget?: CalendarDateString | '') => CalendarStateFn;

/** How a selection marks its days. */
export const stateFn: Record<CalendarSelectionType, StateFnPreset> = {
  // A blank cell and an empty selection are both undefined; without the check on the date they
  // would match, and the blank would look selected.
  single:
    ([chosen]) =>
    (date) => ({ isSelected: Boolean(date) && date === chosen, selectionType: 'single' }),
  range: ([start, end], rangeTarget) => {
    // Days are compared as numbers because their texts begin with the day: 02-04-2024 would sort
    // before 30-03-2024. With one end missing, both numbers stay undefined and nothing lies
    // between.
    const [first, last] = start && end ? [dayNumber(start), dayNumber(end)] : [];
    return (date) => {
      // A blank cell has no day number, so it leaves before one is asked for.
      if (!date) return { selectionType: 'range' };
      const day = dayNumber(date);
      const isStart = date === start;
      return {
        isSelected: isStart,
        isStart,
        isEnd: date === end,
        isBetween: first !== undefined && last !== undefined && first < day && day < last,
        isRangeTarget: date === rangeTarget,
        isRangeStart: isStart && !end && !rangeTarget,
        selectionType: 'range',
      };
    };
  },
};
