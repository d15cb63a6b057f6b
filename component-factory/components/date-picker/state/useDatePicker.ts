/*
 * Holds the state of a picker and builds the one value that its parts share. The selection belongs
 * to the owner and comes in by props, while the shown date, the view and the visibility change by
 * dispatched actions. A pressed day goes out through onSelect and comes back as a new selection,
 * whose month is then shown if the popup is closed. Refs reach the field, the scrolling list and
 * the rule for staying open without a render.
 */
import {
  type BoxHandle,
  type CalendarDateString,
  type DesignDate,
  DesignSystemDate,
  type FlatListHandle,
  parseDateString,
  useValueChangeReaction,
} from '@component-factory/base';
import { type Dispatch, useMemo, useRef, useState } from 'react';
import { type CalendarSelection, type CalendarStateFn, CalendarV3 } from '#calendar-v3/index.ts';
import { dayNumber } from '#calendar-v3/utils/dayNumber.ts';
import { validDay } from '#calendar-v3/utils/validDay.ts';
import type { DatePickerAction, DatePickerContextValue, DatePickerProps, DatePickerState } from '../types.ts';
import { useProducer } from './useProducer.ts';

const { hooks, presets, utils } = CalendarV3;

/** Milliseconds in which the customer sees the whole selection before the popup goes. */
const LAST_LOOK = 280;
const NOTHING: CalendarSelection = [];

/**
 * A running count, so that months compare across years: December 2023 and January 2024 lie one
 * apart.
 */
const monthNumber = (date: DesignDate) => date.year() * 12 + date.month();

/**
 * Both end months count: 15-01-2024 to 03-03-2024 gives 2 + 1 = 3 months, each as its first day. A
 * last month before the first gives an empty list.
 */
const monthsBetween = (min: CalendarDateString, max: CalendarDateString): CalendarDateString[] => {
  const first = DesignSystemDate(min).startOf('month');
  const months = monthNumber(DesignSystemDate(max)) - monthNumber(first) + 1;
  return Array.from({ length: Math.max(0, months) }, (_, index) => first.add(index, 'month').f());
};

/**
 * Both bounds can be chosen themselves. The two limits are worked out once for all days, and a
 * cell without a date gets no state.
 */
const withinBounds = (min: CalendarDateString, max: CalendarDateString): CalendarStateFn => {
  const [first, last] = [dayNumber(min), dayNumber(max)];
  return (date) => (date ? { isDisabled: dayNumber(date) < first || dayNumber(date) > last } : {});
};

const initialState = ({ min, max, currentDate, calendarType = 'single' }: DatePickerProps, start?: CalendarDateString): DatePickerState => {
  // A given date is held within the bounds, so 20-02-2025 becomes 03-03-2024 when that is the last
  // day. The start of the selection is taken as it is, and the first day is the last resort.
  const first = currentDate ? DesignSystemDate(currentDate).clamp(DesignSystemDate(min), DesignSystemDate(max)).f() : (start ?? min);
  return { view: 'day', isVisible: false, dateObject: parseDateString(first), instances: [{ offset: 0 }], calendarType };
};

/**
 * Memoised by its two days, so an owner that passes a new array with the same days on each render
 * causes no reaction.
 */
const useNormalized = ([start, end]: CalendarSelection = NOTHING) =>
  useMemo<CalendarSelection>(() => [validDay(start), validDay(end)], [start, end]);

const toDateObject = (date: DesignDate) => parseDateString(date.f());

type Reactions = { props: DatePickerProps; selection: CalendarSelection; state: DatePickerState; dispatch: Dispatch<DatePickerAction> };

/** Shows the month of the selection, and leaves nothing behind that was begun in the popup. */
const useReactions = ({ props, selection, state, dispatch }: Reactions) => {
  const { min, max, selectionType, calendarType = 'single', onPreSelect } = props;
  const [start] = selection;
  const show = (date: DesignDate) => dispatch({ type: 'SET_DATE_OBJECT', payload: toDateObject(date) });

  useValueChangeReaction(calendarType, (payload) => dispatch({ type: 'SET_CALENDAR_TYPE', payload }));
  useValueChangeReaction(selection, () => {
    // While the popup is open the month stays put under the customer's finger. A selection that
    // was cleared shows today, or the nearest bound: on 17 April with a last day of 3 March, that
    // is 3 March.
    if (!state.isVisible) show(start ? DesignSystemDate(start) : DesignSystemDate().clamp(DesignSystemDate(min), DesignSystemDate(max)));
  });
  useValueChangeReaction(state.isVisible, (isVisible) => {
    if (isVisible) {
      // Brings back the selected month if the customer had moved away from it. Without a selection
      // the last shown month stays.
      if (start) show(DesignSystemDate(start));
      return;
    }
    // Closing with an incomplete selection calls onPreSelect without a date, so the owner can end
    // its preview. The selection itself is left to the owner.
    if (!utils.hasSelection(selection, selectionType)) onPreSelect?.();
    dispatch({ type: 'SET_VIEW', payload: 'day' });
  });
};

/** All that the parts of a picker share. */
export const useDatePicker = (props: DatePickerProps): DatePickerContextValue => {
  const { min, max, selectionType = 'single', rangeTarget, onSelect, onLongSelect, onPreSelect } = props;
  const selection = useNormalized(props.selection);
  // Taken from the props of the first render; a currentDate that changes later does not move the
  // picker.
  const [initial] = useState(() => initialState(props, selection[0]));
  const [state, dispatch] = useProducer(initial);
  useReactions({ props, selection, state, dispatch });

  const anchorRef = useRef<BoxHandle>(null);
  const staysOpenRef = useRef(false);
  const list = useRef<FlatListHandle>(null);
  // Here the arrows scroll the list instead of changing the date. The list then reports the month
  // it has reached, and that sets the date.
  const isList = state.calendarType === 'range' && state.renderMode === 'headless';

  const currentDate = DesignSystemDate(state.dateObject);
  const [minDate, maxDate] = [DesignSystemDate(min), DesignSystemDate(max)];
  const showMonth = (offset: number) => dispatch({ type: 'SET_DATE_OBJECT', payload: toDateObject(currentDate.add(offset, 'month')) });
  const setPopupVisible = (payload: boolean) => dispatch({ type: 'SET_IS_VISIBLE', payload });
  // Handed to the selection preset, which calls it when the selection is whole. The ref is read at
  // that moment, so it holds what the popup said last.
  const complete = () => {
    if (!staysOpenRef.current) setTimeout(() => setPopupVisible(false), LAST_LOOK);
  };

  // The arrows compare months, not days: with a last day of 3 March, 15 February may still move on
  // to 15 March. The list of months stays the same array while the bounds do, which spares the
  // scrolling list a rebuild.
  return {
    ...state,
    currentDate,
    minDate,
    maxDate,
    selection,
    selectionType,
    listData: useMemo(() => monthsBetween(min, max), [min, max]),
    navigation: {
      next: {
        isAllowed: monthNumber(currentDate) < monthNumber(maxDate),
        fn: () => (isList ? list.current?.scrollNext() : showMonth(1)),
      },
      prev: {
        isAllowed: monthNumber(currentDate) > monthNumber(minDate),
        fn: () => (isList ? list.current?.scrollPrev() : showMonth(-1)),
      },
    },
    dispatch,
    stateFn: hooks.useCalendarStateFn(props.stateFn, { selection, selectionType, rangeTarget }, withinBounds(min, max)),
    // The preset for the selection type turns the day into what the owner's onSelect receives.
    onSelect: (date) => onSelect?.(presets.selection[selectionType](date, complete)),
    onLongSelect,
    onPreSelect,
    // Counted from the shown date: an offset of 2 from 15-01-2024 gives 15-03-2024.
    getCalendarSource: (offset) => currentDate.add(offset, 'month').f(),
    setView: (payload) => dispatch({ type: 'SET_VIEW', payload }),
    setPopupVisible,
    setMonth: (payload) => dispatch({ type: 'SET_MONTH', payload }),
    setYear: (payload) => dispatch({ type: 'SET_YEAR', payload }),
    setInstances: (payload) => dispatch({ type: 'SET_INSTANCES', payload }),
    popup: { anchorRef, staysOpenRef },
    flatList: { ref: list },
  };
};
