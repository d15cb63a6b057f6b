export {
  type DatePickerRules,
  disableDatesToDatePicker,
  getActiveDateToDatePicker,
  getFirstDayOfMonthToDatePicker,
  getLastDateOfGivenYearToDatePicker,
} from './datePicker.ts';
export { isAfterDate } from './isAfterDate.ts';
export { useDateSeparator } from './useDateSeparator.ts';
export { useDatesText } from './useDatesText.ts';
export { useDayOfWeekShort } from './useDayOfWeekShort.ts';
export { useMonthLong } from './useMonthLong.ts';
export { useMonthShort } from './useMonthShort.ts';
