export { CalendarHorizontalViews, type CalendarHorizontalViewsProps } from './calendar/CalendarHorizontalViews.tsx';
export { DatePickerInputBlock, type DatePickerInputBlockProps } from './date-field/DatePickerInputBlock.tsx';
export { InputField, type InputFieldProps } from './InputField.tsx';
