/*
 * Shows a horizontal calendar whose bounds follow the current year and whose date changes are
 * ignored.
 */
import { disableDatesToDatePicker } from '@vantor/core/screen-kit';
import { CalendarHorizontalViews } from '@vantor/nestra/fields';
import { noop } from 'es-toolkit';

/**
 * In 2025 the bounds are 01/12/2025 and 31/12/2027.
 */
const YEAR = new Date().getFullYear();
const isDisabled = disableDatesToDatePicker({ disableDatesBefore: true, disableWeekends: true });

/** As it stands within a form, without its title. */
export const Page = () => (
  <CalendarHorizontalViews
    hideTitle
    minDate={`01/12/${YEAR}`}
    maxDate={`31/12/${YEAR + 2}`}
    disableDatesFn={isDisabled}
    onDateChange={noop}
  />
);
