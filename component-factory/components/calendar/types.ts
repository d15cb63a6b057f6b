import type { BoxProps, CalendarDayStatus } from '@component-factory/base';

export type DayStatus = CalendarDayStatus;

/** A day is an instant at midnight UTC. */
export type CalendarCell = { date: Date; status: 'default' | 'disabled' };
/** Whole weeks from Monday on; an empty entry is a blank place. */
export type CalendarCells = readonly (Date | CalendarCell | undefined)[];
/** Months count from 0. */
export type CalendarMonth = { year: number; month: number; calendar: readonly (CalendarCell | undefined)[] };

export type DateRange = { from?: Date; to?: Date };

type SingleChoice = {
  selectionType?: 'single';
  selection?: Date;
  /** What was chosen before. */
  prevSelection?: { show: boolean; date?: Date };
  /** Without a date when the choice is taken back. */
  onDateChange?: (date?: Date) => void;
};
type RangeChoice = {
  selectionType: 'range';
  selection?: DateRange;
  prevSelection?: { show: boolean; dates?: DateRange };
  onRangeChange: (range: DateRange) => void;
};
/** The owner holds what is chosen. */
export type DayChoice = SingleChoice | RangeChoice;

export type CalendarDaysProps = DayChoice & {
  daysWithNotes?: readonly Date[];
  /** Whether a day can't be chosen. */
  disableDatesFn?: (date: Date) => boolean;
  highlightCurrentDay?: boolean;
};

export type Accessibility = BoxProps['accessibility'];
export type HeaderAccessibility = { previousIcon?: Accessibility; nextIcon?: Accessibility };
