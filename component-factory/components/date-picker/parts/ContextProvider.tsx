import type { ReactNode } from 'react';
import { DatePickerContext } from '../DatePickerContext.ts';
import type { DatePickerContextValue } from '../types.ts';

/** Hands the picker on to a layer above the screen, which stands outside its tree. */
export const ContextProvider = ({ value, children }: { value: DatePickerContextValue; children?: ReactNode }) => (
  <DatePickerContext value={value}>{children}</DatePickerContext>
);
