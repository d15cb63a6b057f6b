/*
 * Carries the value of a picker from its root to its parts, with a resting value for parts that
 * stand alone.
 */
import { DesignSystemDate } from '@component-factory/base';
import { noop } from 'es-toolkit';
import { createContext, useContext } from 'react';
import type { DatePickerContextValue } from './types.ts';

/**
 * Read once, when the module loads, so it does not move on with the clock.
 */
const now = DesignSystemDate();
/**
 * Allowed, so a lone arrow is not drawn as disabled although its press does nothing.
 */
const navigation = { isAllowed: true, fn: noop };

/** Outside a picker its parts rest, and their presses change nothing. */
export const DatePickerContext = createContext<DatePickerContextValue>({
  view: 'day',
  isVisible: false,
  dateObject: { d: '01', m: '01', y: '1970' },
  instances: [],
  calendarType: 'single',
  currentDate: now,
  minDate: now,
  maxDate: now,
  selection: [undefined, undefined],
  listData: [],
  navigation: { next: navigation, prev: navigation },
  dispatch: noop,
  stateFn: () => ({}),
  onSelect: noop,
  getCalendarSource: () => '',
  setView: noop,
  setPopupVisible: noop,
  setMonth: noop,
  setYear: noop,
  setInstances: noop,
  popup: {},
  flatList: {},
});

export const useDatePickerContext = (): DatePickerContextValue => useContext(DatePickerContext);
