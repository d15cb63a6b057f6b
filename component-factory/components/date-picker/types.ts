import type { BoxHandle, CalendarDateString, DateObject, DesignDate, FlatListHandle } from '@component-factory/base';
import type { ReactNode, RefObject } from 'react';
import type { CalendarSelection, CalendarSelectionType, CalendarSelectionUpdate, CalendarStateFn } from '#calendar-v3/index.ts';

export type DatePickerView = 'day' | 'month' | 'year';
/** "composed": the popup holds calendars alone and adds the rest itself. */
export type DatePickerRenderMode = 'composed' | 'headless';
/** One of the calendars side by side, so many months after the shown one. */
export type CalendarInstance = { offset: number };

export type DatePickerState = {
  view: DatePickerView;
  isVisible: boolean;
  /** Its month is on screen. */
  dateObject: DateObject;
  instances: readonly CalendarInstance[];
  /** A month with arrows, or a list of months. */
  calendarType: CalendarSelectionType;
  renderMode?: DatePickerRenderMode;
};

export type DatePickerAction =
  | { type: 'SET_VIEW'; payload: DatePickerView }
  | { type: 'SET_IS_VISIBLE'; payload: boolean }
  | { type: 'SET_DATE_OBJECT'; payload: DateObject }
  | { type: 'SET_DAY' | 'SET_MONTH' | 'SET_YEAR'; payload: string }
  | { type: 'SET_INSTANCES'; payload: readonly CalendarInstance[] }
  | { type: 'SET_CALENDAR_TYPE'; payload: CalendarSelectionType }
  | { type: 'SET_RENDER_MODE'; payload: DatePickerRenderMode };

type NavigationStep = { isAllowed: boolean; fn: () => void };

export type DatePickerContextValue = DatePickerState & {
  currentDate: DesignDate;
  minDate: DesignDate;
  maxDate: DesignDate;
  selection: CalendarSelection;
  selectionType?: CalendarSelectionType;
  /** A day of each month from the first to the last. */
  listData: readonly CalendarDateString[];
  navigation: Record<'next' | 'prev', NavigationStep>;
  dispatch: (action: DatePickerAction) => void;
  stateFn: CalendarStateFn;
  onSelect: (date: CalendarDateString) => void;
  onLongSelect?: (date: CalendarDateString) => void;
  onPreSelect?: (date?: CalendarDateString) => void;
  /** An empty text outside a picker. */
  getCalendarSource: (offset: number) => CalendarDateString | '';
  setView: (view: DatePickerView) => void;
  setPopupVisible: (isVisible: boolean) => void;
  setMonth: (month: string) => void;
  setYear: (year: string) => void;
  setInstances: (instances: readonly CalendarInstance[]) => void;
  popup: {
    /** Where a floating popup hangs. */
    anchorRef?: RefObject<BoxHandle | null>;
    /** True while the popup has a button of its own to close it. */
    staysOpenRef?: RefObject<boolean>;
  };
  flatList: { ref?: RefObject<FlatListHandle | null> };
};

export type DatePickerProps = {
  /** The first and the last day that can be chosen. */
  min: CalendarDateString;
  max: CalendarDateString;
  selection?: CalendarSelection;
  selectionType?: CalendarSelectionType;
  calendarType?: CalendarSelectionType;
  /** Shown first. */
  currentDate?: CalendarDateString;
  rangeTarget?: CalendarDateString;
  /** Marks of the owner's, who has the last word. */
  stateFn?: CalendarStateFn;
  onSelect?: (next: CalendarSelectionUpdate) => void;
  onLongSelect?: (date: CalendarDateString) => void;
  /** Told of the day pointed at, and of none when the picker closes without a whole selection. */
  onPreSelect?: (date?: CalendarDateString) => void;
  children?: ReactNode;
};
