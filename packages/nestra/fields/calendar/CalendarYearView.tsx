/*
 * Offers each year between the bounds as a chip. A press changes the year in the parent and goes
 * on to the month view, where the choice is completed.
 */
import { CalendarV3 } from '@component-factory/components';
import { useMonthLong } from '@vantor/core/screen-kit';
import { range } from 'es-toolkit';
import { ChoiceHeader } from './ChoiceHeader.tsx';
import type { CalendarViewProps } from './types.ts';

const { components, views } = CalendarV3;
const TEST_ID = 'nestra-calendar-view-year';

export const CalendarYearView = ({ month, firstMonth, lastMonth, onMonthChange, onViewChange }: CalendarViewProps) => {
  const { toMonthLong } = useMonthLong();
  // `range` leaves out its end, hence the 1: bounds in 2024 and 2026 give 2024, 2025 and 2026.
  const years = range(firstMonth.year(), lastMonth.year() + 1);
  const choose = (year: number) => {
    // The same month may lie outside the bounds in the new year; `CalendarHorizontalViews` clamps
    // it before showing it.
    onMonthChange(month.year(year));
    onViewChange('month');
  };
  return (
    <>
      <ChoiceHeader>
        <components.CalendarChip
          isHeader
          testID={`${TEST_ID}-header-month`}
          label={toMonthLong(month.month() + 1)}
          onPress={() => onViewChange('month')}
        />
        <components.SelectionLabel>{month.year()}</components.SelectionLabel>
      </ChoiceHeader>
      <components.DynamicWrapper deps={[years.length]}>
        <views.SelectView
          data={years}
          stateFn={(year) => ({ isSelected: year === month.year() })}
          onPress={choose}
          testIdFn={(year) => `${TEST_ID}-chips-${year}`}
        />
      </components.DynamicWrapper>
    </>
  );
};
