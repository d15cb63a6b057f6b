/*
 * Builds the date picker theme from two icons, a filled chevron and an outlined calendar.
 */
import { datePickerTheme } from '@component-factory/base/theme';
import { Calendar, ChevronDown } from '@component-factory/icons/solenne';

export const DatePickerTheme = datePickerTheme({ selectorIcon: ChevronDown.Fill, calendarIcon: Calendar.Outline });
