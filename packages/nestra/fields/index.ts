export { AMOUNT_MASK } from './AMOUNT_MASK.ts';
export { AmountBlock, type AmountBlockProps } from './AmountBlock.tsx';
export { CalendarHorizontalViews, type CalendarHorizontalViewsProps } from './calendar/CalendarHorizontalViews.tsx';
export { type CalendarBounds, useCalendarBounds } from './calendar/useCalendarBounds.ts';
export { DatePickerInputBlock, type DatePickerInputBlockProps } from './date-field/DatePickerInputBlock.tsx';
export { InputField, type InputFieldProps } from './InputField.tsx';
export { useUpcomingDay } from './useUpcomingDay.ts';
