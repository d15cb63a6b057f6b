/*
 * Offers the twelve months of the shown year as chips. A press changes the month in the parent and
 * returns to the day view, while the year in the header opens the year view. Months outside the
 * bounds stay visible but disabled.
 */
import { CalendarV3 } from '@component-factory/components';
import { useMonthLong, useMonthShort } from '@vantor/core/screen-kit';
import { range } from 'es-toolkit';
import { ChoiceHeader } from './ChoiceHeader.tsx';
import type { CalendarViewProps } from './types.ts';

const { components, views } = CalendarV3;
const TEST_ID = 'nestra-calendar-view-month';
const MONTHS = range(12);

export const CalendarMonthView = ({ month, firstMonth, lastMonth, onMonthChange, onViewChange }: CalendarViewProps) => {
  const { toMonthLong } = useMonthLong();
  const { toMonthShortFromMonth } = useMonthShort();
  // Indexes run from 0 to 11, whereas the name helpers count from 1.
  const shortName = (index: number) => toMonthShortFromMonth(index + 1);
  // Both bounds can be chosen: if `firstMonth` is March 2025, February 2025 is disabled and March
  // is not.
  const isOutside = (index: number) => month.month(index).isBefore(firstMonth) || month.month(index).isAfter(lastMonth);
  const choose = (index: number) => {
    // Keeps the year. As `month` is a first day, no shorter month can make the date overflow.
    onMonthChange(month.month(index));
    onViewChange('day');
  };
  return (
    <>
      <ChoiceHeader>
        <components.SelectionLabel>{toMonthLong(month.month() + 1)}</components.SelectionLabel>
        <components.CalendarChip
          isHeader
          testID={`${TEST_ID}-header-year`}
          label={String(month.year())}
          onPress={() => onViewChange('year')}
        />
      </ChoiceHeader>
      <components.DynamicWrapper>
        <views.SelectView
          data={MONTHS}
          labelExtractor={(index) => shortName(index).toUpperCase()}
          stateFn={(index) => ({ isSelected: index === month.month(), isDisabled: isOutside(index) })}
          onPress={choose}
          testIdFn={(index) => `${TEST_ID}-chips-${shortName(index)}`}
        />
      </components.DynamicWrapper>
    </>
  );
};
