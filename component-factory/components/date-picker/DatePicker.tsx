/*
 * Joins the state of a picker to the parts that draw it. The props get their bounds settled, one
 * hook turns them into a single shared value, and the context hands that value to whatever the
 * owner puts inside.
 */
import { DatePickerContext } from './DatePickerContext.ts';
import { Calendar } from './parts/Calendar.tsx';
import { Card } from './parts/Card.tsx';
import { ContextHook } from './parts/ContextHook.tsx';
import { DaySelectView } from './parts/DaySelectView.tsx';
import { InputFieldEndElement } from './parts/InputFieldEndElement.tsx';
import { MonthSelectView } from './parts/MonthSelectView.tsx';
import { NavigationControl } from './parts/NavigationControl.tsx';
import { Popup } from './parts/Popup.tsx';
import { ViewSelection } from './parts/ViewSelection.tsx';
import { YearSelectView } from './parts/YearSelectView.tsx';
import { useDatePicker } from './state/useDatePicker.ts';
import { withBounds } from './state/withBounds.ts';
import type { DatePickerProps } from './types.ts';

/**
 * The bounds come first because the hook counts on min and max for its months, arrows and disabled
 * days. Each root calls the hook for itself, so two pickers share no state.
 */
const Root = (props: DatePickerProps) => <DatePickerContext value={useDatePicker(withBounds(props))}>{props.children}</DatePickerContext>;

/** Draws nothing itself: its parts, composed by the owner, share what it knows. */
export const DatePicker = Object.assign(Root, {
  displayName: 'DatePicker',
  Card,
  DaySelectView,
  MonthSelectView,
  YearSelectView,
  Calendar,
  NavigationControl,
  ViewSelection,
  Popup,
  InputFieldEndElement,
  ContextHook,
});
