/*
 * Runs a calendar on which a period is picked. The owner's dates go in as day texts, and each
 * press goes back out as dates through `onRangeChange`. `onPress` and `onPointerEnter` both read
 * the current pair from `stateRef`, the one to settle a bound and the other to preview it.
 */
import type { CalendarDateString } from '@component-factory/base';
import { type CalendarState, CalendarV3 } from '@component-factory/components';
import { useCallback } from 'react';
import { formatDateToDayMonthYear, parseToDate, validDate } from './dayTexts.ts';

export type DateRange = { from?: Date; to?: Date };

export type RangeSelection = {
  /** What is shown follows it. */
  selection?: DateRange;
  disableDatesFn?: (date: Date) => boolean;
  onRangeChange: (range: DateRange) => void;
};

const { hooks, presets } = CalendarV3;

const dayOf = (date?: Date) => {
  const given = validDate(date);
  return given && formatDateToDayMonthYear(given);
};

/** The first press on a calendar begins a period, the second ends it. */
export const useRangeSelection = ({ selection, disableDatesFn, onRangeChange }: RangeSelection) => {
  // A cell without a day is disabled, and today loses its mark once it is itself chosen.
  const markDay = useCallback(
    (day: CalendarDateString | undefined, { selection: chosen }: CalendarState) => ({
      isRangeStart: false,
      isDisabled: !day || disableDatesFn?.(parseToDate(day)),
      isToday: day === formatDateToDayMonthYear(new Date()) && !chosen.includes(day),
    }),
    [disableDatesFn],
  );
  const { state, stateRef, stateFn, onSelect, onPreSelect } = hooks.useCalendarState({
    selection: [dayOf(selection?.from), dayOf(selection?.to)],
    selectionType: 'range',
    stateFn: markDay,
  });

  const onPress = (day: CalendarDateString) => {
    const choice = presets.selection.range(day);
    // The preset answers either a finished pair or a function of the current pair; both end as one
    // pair here.
    const [start, end] = typeof choice === 'function' ? choice(stateRef.current.selection) : choice;
    onSelect([start, end]);
    // A bound that isn't chosen leaves its key out: with a start alone the owner gets `{ from }`,
    // without `to`.
    onRangeChange({ ...(start && { from: parseToDate(start) }), ...(end && { to: parseToDate(end) }) });
  };
  const onPointerEnter = (day: CalendarDateString) => {
    const [start, end] = stateRef.current.selection;
    // There is something to preview only between the two presses, and not on the start itself.
    if (start && !end && day !== start) onPreSelect(day);
  };
  return { selection: state.selection, selectionType: state.selectionType, stateFn, onPress, onPointerEnter };
};
