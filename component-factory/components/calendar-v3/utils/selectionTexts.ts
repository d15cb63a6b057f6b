import { DATE_RANGE_SEPARATOR, DesignSystemDate } from '@component-factory/base/dates';
import type { CalendarSelection, CalendarSelectionType } from '../types.ts';

export const formatSelection = ([start, end]: CalendarSelection = [], type: CalendarSelectionType = 'single'): string =>
  type === 'range' && start && end ? `${start} ${DATE_RANGE_SEPARATOR} ${end}` : (start ?? '');

/** Whether the selection is complete. */
export const hasSelection = ([start, end]: CalendarSelection = [], type: CalendarSelectionType = 'single'): boolean =>
  Boolean(start && (type === 'single' || end));

/** Reads a selection that the customer types; a text that is no date yet changes nothing. */
export const onChangeHelper = (type: CalendarSelectionType, setSelection?: (selection: CalendarSelection) => void) => (text: string) => {
  if (text === '') return setSelection?.([]);
  const [start, end] = text.split(DATE_RANGE_SEPARATOR).map((piece) => DesignSystemDate(piece.trim()));
  if (!start?.isValid()) return undefined;
  return setSelection?.(type === 'range' && end?.isValid() ? [start.f(), end.f()] : [start.f()]);
};
