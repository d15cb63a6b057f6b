import * as presets from '../presets/index.ts';
import type { CalendarState, CalendarStateFn } from '../types.ts';

type Source = Partial<Pick<CalendarState, 'selection' | 'selectionType' | 'rangeTarget'>>;

/** The marks of a selection, then the extra ones, then the owner's, who has the last word on each flag. */
export const useCalendarStateFn = (
  ownStateFn?: CalendarStateFn,
  { selection, selectionType, rangeTarget }: Source = {},
  extraStateFn?: CalendarStateFn,
): CalendarStateFn => {
  const markSelection = selection && selectionType && presets.stateFn[selectionType](selection, rangeTarget);
  return (date) => ({ ...markSelection?.(date), ...extraStateFn?.(date), ...ownStateFn?.(date) });
};
