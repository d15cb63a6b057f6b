import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import type { CalendarInstance } from '../types.ts';
import { Calendar, type CalendarProps } from './Calendar.tsx';

type CalendarPart = ReactElement<CalendarProps>;

const isCalendarPart = (child: ReactNode): child is CalendarPart =>
  isValidElement(child) &&
  typeof child.type === 'function' &&
  'displayName' in child.type &&
  child.type.displayName === Calendar.displayName;

/** The calendars among a popup's children, and whether there is nothing else. */
export const calendarPartsOf = (children: ReactNode) => {
  const parts = Children.toArray(children);
  const calendars = parts.filter(isCalendarPart);
  return { calendars, isComposed: calendars.length === parts.length };
};

export const toInstances = (calendars: readonly CalendarPart[]): CalendarInstance[] =>
  calendars.map(({ props }, position) => ({ offset: props.offset ?? position }));

/** Each calendar with the months that it lies after the shown one. */
export const placeCalendars = (calendars: readonly CalendarPart[], instances: readonly CalendarInstance[]) =>
  calendars.map((calendar, position) => cloneElement(calendar, { offset: instances[position]?.offset || position }));
