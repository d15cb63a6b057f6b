import { dayTime } from '../dates/days.ts';
import type { DateRange, DayChoice } from '../types.ts';

/** The days chosen now and before; a single day is a range that ends where it begins. */
export const chosenDays = (choice: DayChoice): { chosen: DateRange; previous: DateRange } => {
  const { selectionType, selection, prevSelection } = choice;
  if (selectionType === 'range') return { chosen: selection ?? {}, previous: (prevSelection?.show && prevSelection.dates) || {} };
  const before = prevSelection?.show ? prevSelection.date : undefined;
  return { chosen: { from: selection, to: selection }, previous: { from: before, to: before } };
};

/** The first press begins a period, the second ends it; any other begins anew. */
export const extendRange = ({ from, to }: DateRange, day: Date): DateRange =>
  from && !to && dayTime(from) <= dayTime(day) ? { from, to: day } : { from: day, to: undefined };

/** What a choice becomes without its disabled ends, or with its ends in order; nothing where it is sound. */
export const correctRange = ({ from, to }: DateRange, isDisabled: (date: Date) => boolean): DateRange | undefined => {
  const isFromDisabled = from !== undefined && isDisabled(from);
  const isToDisabled = to !== undefined && isDisabled(to);
  if (isFromDisabled) return { from: isToDisabled ? undefined : to, to: undefined };
  if (isToDisabled) return { from, to: undefined };
  return from && to && dayTime(to) < dayTime(from) ? { from: to, to: from } : undefined;
};

/** Tells the owner the new choice after a press on a day. */
export const pressDay = (choice: DayChoice, day: Date): void => {
  if (choice.selectionType === 'range') return choice.onRangeChange(extendRange(choice.selection ?? {}, day));
  const isChosen = choice.selection !== undefined && dayTime(choice.selection) === dayTime(day);
  return choice.onDateChange?.(isChosen ? undefined : day);
};
