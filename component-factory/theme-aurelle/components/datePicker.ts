/*
 * Gives the base date picker theme its two outline icons, selector and calendar.
 */
import { datePickerTheme } from '@component-factory/base/theme';
import { Calendar, NavDown } from '@component-factory/icons/aurelle';

export const DatePickerTheme = datePickerTheme({ selectorIcon: NavDown.Outline, calendarIcon: Calendar.Outline });
