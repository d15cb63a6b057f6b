export { DatePicker } from './DatePicker.tsx';
export { useDatePickerContext } from './DatePickerContext.ts';
export type { DatePickerContextValue, DatePickerProps } from './types.ts';
