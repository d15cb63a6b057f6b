import {
  type DatePickerRules,
  disableDatesToDatePicker,
  getFirstDayOfMonthToDatePicker,
  getLastDateOfGivenYearToDatePicker,
} from '@vantor/core/screen-kit';
import { useSelector } from 'react-redux';
import { toLocalDay } from '#fields/toLocalDay.ts';
import { selectBankHolidaysDates } from '#state/selectors.ts';

export interface CalendarBounds {
  /** What can't be chosen; the bank's holidays are known. */
  disableDates: Omit<DatePickerRules, 'bankHolidaysDates'>;
  /** The last day is the 31st of December so many years from now. */
  lastDateOfGivenYear: number;
  /** A day that was chosen before and has passed: it can be kept. */
  expiredDate?: Date;
}

const write = (date: Date) => toLocalDay(date).format('DD/MM/YYYY');

/** The days that a calendar offers, as `CalendarHorizontalViews` asks for them. */
export const useCalendarBounds = ({ disableDates, lastDateOfGivenYear, expiredDate }: CalendarBounds) => {
  const rules = { ...disableDates, bankHolidaysDates: useSelector(selectBankHolidaysDates) };
  return {
    minDate: write(getFirstDayOfMonthToDatePicker(rules, expiredDate)),
    maxDate: write(getLastDateOfGivenYearToDatePicker(lastDateOfGivenYear)),
    disableDatesFn: disableDatesToDatePicker(rules, expiredDate),
  };
};
