import { createContext, use } from 'react';
import type { InputFieldContextValue, InputFieldValue } from '../types.ts';
import { outsideField } from './outsideField.ts';
import { useInputFieldTheme } from './useInputFieldTheme.ts';

export const InputFieldContext = createContext(outsideField);
export const InputFieldValueContext = createContext<InputFieldValue | undefined>(undefined);

/** The state of the field around; outside of one, that of an empty field of the largest size. */
export const useInputFieldContext = (): InputFieldContextValue => {
  const context = use(InputFieldContext);
  const snapshotOf = useInputFieldTheme();
  const { themeSnapshot = snapshotOf({ size: context.props.size }) } = context;
  return { ...context, themeSnapshot };
};

/** The text that the owner of a controlled field gives. */
export const useInputFieldValue = () => use(InputFieldValueContext);
