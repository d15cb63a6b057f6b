/*
 * Computes the next state of a picker from an action, leaving the old state untouched. A date that
 * does not exist is ignored, moved to the first of its month or refused with an error, depending
 * on the action. Choosing a year or month also moves the view one step nearer to the days.
 */
import { type DateObject, DesignSystemDate, serializeDateObject } from '@component-factory/base/dates';
import type { DatePickerAction, DatePickerState } from '../types.ts';

const isDay = (date: DateObject) => DesignSystemDate(date).isValid();

/** The date with another month or year; on its first day where it would not exist. */
const withValidDay = (date: DateObject): DateObject => (isDay(date) ? date : { ...date, d: '01' });

/**
 * 31-03 moved to April becomes 01-04. Month 13 has no first day either, so it throws, and the
 * message shows the date as it was before the fallback.
 */
const toMonth = (date: DateObject): DateObject => {
  const moved = withValidDay(date);
  if (!isDay(moved)) throw new Error(`produce.SET_MONTH: Provided date is invalid. | Received: ${serializeDateObject(date)}`);
  return moved;
};

/**
 * A date that does not exist returns the very same state object, so nothing counts as changed.
 */
const show = (state: DatePickerState, dateObject: DateObject): DatePickerState => (isDay(dateObject) ? { ...state, dateObject } : state);

export function produce(state: DatePickerState, action: DatePickerAction): DatePickerState {
  const { dateObject } = state;
  switch (action.type) {
    case 'SET_VIEW':
      return { ...state, view: action.payload };
    case 'SET_IS_VISIBLE':
      return { ...state, isVisible: action.payload };
    case 'SET_DATE_OBJECT':
      return show(state, action.payload);
    case 'SET_DAY':
      return show(state, { ...dateObject, d: action.payload });
    case 'SET_MONTH':
      return { ...state, view: 'day', dateObject: toMonth({ ...dateObject, m: action.payload }) };
    case 'SET_YEAR':
      // Of the valid days only 29 February can be missing from another year: 29-02-2024 with 2025
      // becomes 01-02-2025.
      return { ...state, view: 'month', dateObject: withValidDay({ ...dateObject, y: action.payload }) };
    case 'SET_INSTANCES':
      return { ...state, instances: action.payload };
    case 'SET_CALENDAR_TYPE':
      return { ...state, calendarType: action.payload };
    case 'SET_RENDER_MODE':
      return { ...state, renderMode: action.payload };
    default:
      return state;
  }
}
