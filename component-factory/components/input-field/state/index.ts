export { InputFieldContext, useInputFieldContext, useInputFieldValue } from './InputFieldContext.ts';
export { InputFieldProvider } from './InputFieldProvider.tsx';
export { useInputElementAlignment } from './useInputElementAlignment.ts';
