/*
 * Offers each year within the bounds once, drawn from the list of months: November 2023 to March
 * 2024 gives five months but two years.
 */
import { parseDateString } from '@component-factory/base';
import { uniq } from 'es-toolkit';
import { CalendarV3 } from '#calendar-v3/index.ts';
import { useDatePickerContext } from '../DatePickerContext.ts';

/** The years in which days can be chosen. */
export const YearSelectView = () => {
  const { listData, dateObject, setYear } = useDatePickerContext();
  return (
    <CalendarV3.views.SelectView
      data={uniq(listData.map((month) => parseDateString(month).y))}
      minRows={7}
      stateFn={(year) => ({ isSelected: year === dateObject.y })}
      onPress={setYear}
    />
  );
};
