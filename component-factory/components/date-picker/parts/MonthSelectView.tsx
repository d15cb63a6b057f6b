/*
 * Offers the twelve months of the shown year as choices and hands the chosen one to the picker,
 * which then returns to the days.
 */
import { type CalendarDateString, DesignSystemDate, serializeDateObject } from '@component-factory/base';
import { CalendarV3 } from '#calendar-v3/index.ts';
import { useDatePickerContext } from '../DatePickerContext.ts';

const monthsOf = (year: string): CalendarDateString[] =>
  Array.from({ length: 12 }, (_, month) => serializeDateObject({ d: '1', m: String(month + 1), y: year }));

/** The months of the shown year. */
export const MonthSelectView = () => {
  const { currentDate, minDate, maxDate, dateObject, setMonth } = useDatePickerContext();
  const stateOf = (month: CalendarDateString) => {
    const date = DesignSystemDate(month);
    // Whole months are compared, so a first day of 15 January still leaves January open.
    const isDisabled = date.isBefore(minDate, 'month') || date.isAfter(maxDate, 'month');
    // After a change of year the shown month may lie out of bounds, such as November 2024 with a
    // last day in March. It is then disabled and not marked as selected.
    return { isDisabled, isSelected: !isDisabled && date.isSame(currentDate, 'month') };
  };
  return (
    <CalendarV3.views.SelectView
      data={monthsOf(dateObject.y)}
      minRows={7}
      stateFn={stateOf}
      labelExtractor={(month) => DesignSystemDate(month).format('MMM')}
      onPress={(month) => setMonth(DesignSystemDate(month).format('MM'))}
    />
  );
};
