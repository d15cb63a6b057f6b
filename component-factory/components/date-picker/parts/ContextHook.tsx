/*
 * Opens the shared value to the owner's own code: a child function gets it on each render, and two
 * callbacks hear when the view or the visibility changes.
 */
import { useValueChangeReaction } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useDatePickerContext } from '../DatePickerContext.ts';
import type { DatePickerContextValue, DatePickerView } from '../types.ts';

export type ContextHookProps = {
  onViewChange?: (view: DatePickerView) => void;
  onVisibility?: (isVisible: boolean) => void;
  children?: (picker: DatePickerContextValue) => ReactNode;
};

/** Lets an owner follow the picker around it. */
export const ContextHook = ({ onViewChange, onVisibility, children }: ContextHookProps) => {
  const picker = useDatePickerContext();
  useValueChangeReaction(picker.view, (view) => onViewChange?.(view));
  useValueChangeReaction(picker.isVisible, (isVisible) => onVisibility?.(isVisible));
  // Without a child function the result is undefined, which React draws as nothing.
  return children?.(picker);
};
