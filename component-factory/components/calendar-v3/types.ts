import type { CalendarDateString, CalendarDayFlags } from '@component-factory/base';

export type { CalendarMonthKey } from '@component-factory/base';

/** Weeks of seven days; an empty entry is a blank cell. */
export type CalendarGrid = readonly (readonly (CalendarDateString | undefined)[])[];

/** What a grid shows: the month of one day, or the days from the first to the second. */
export type CalendarSource = readonly (CalendarDateString | undefined)[];

export type CalendarSelection = readonly [start?: CalendarDateString, end?: CalendarDateString];
export type CalendarSelectionType = 'single' | 'range';
export type CalendarSelectionUpdate = CalendarSelection | ((previous: CalendarSelection) => CalendarSelection);

/** All that changes a day's look. */
export type CalendarStateFlags = CalendarDayFlags & { isHidden?: boolean; selectionType?: CalendarSelectionType };
export type CalendarStateFn = (date?: CalendarDateString) => CalendarStateFlags;

export type CalendarState = {
  selection: CalendarSelection;
  /** The day pointed at as the end of a period, or an empty text. */
  rangeTarget: CalendarDateString | '';
  selectionType: CalendarSelectionType;
  /** The selection as a text. */
  formattedValue: string;
  hasSelection: boolean;
};

export type CalendarDayHandler = (date: CalendarDateString) => void;
/** What a customer may do with a day; a disabled one reports nothing. */
export type CalendarDayHandlers = Partial<Record<'onPress' | 'onLongPress' | 'onPointerEnter', CalendarDayHandler>>;
