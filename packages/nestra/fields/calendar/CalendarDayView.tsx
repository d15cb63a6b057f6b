/*
 * Shows the days of one month, with a header to step between months or go to the year view. The
 * month belongs to the parent, which gets each change through `onMonthChange`; the pressed day is
 * also held here, in the calendar's state. Days are compared as date strings, but handed to the
 * callbacks as `Date` objects.
 */
import { type CalendarDateString, DesignSystemDate, toCalendarDay } from '@component-factory/base';
import { CalendarV3 } from '@component-factory/components';
import { useMonthLong } from '@vantor/core/screen-kit';
import type { CalendarViewProps } from './types.ts';

const { components, hooks, views } = CalendarV3;
const TEST_ID = 'nestra-calendar-view-default';

type CalendarDayViewProps = CalendarViewProps & {
  selection?: CalendarDateString;
  disableDatesFn: (date: Date) => boolean;
  onDateChange: (day: Date) => void;
};

export const CalendarDayView = ({ month, firstMonth, lastMonth, onMonthChange, onViewChange, ...props }: CalendarDayViewProps) => {
  const { selection, disableDatesFn, onDateChange } = props;
  const { toMonthLong } = useMonthLong();
  const { state, updateSelection } = hooks.useCalendarState({ selection: [selection] });
  const today = DesignSystemDate().f();
  // Undefined when nothing is chosen. A cell may have no day either, so the cells below check for
  // undefined first; otherwise an empty cell could count as selected.
  const [chosen] = state.selection;

  // Marks the day here first, then tells the parent, converted by `toCalendarDay` from the day's
  // local time.
  const press = (day: CalendarDateString) => {
    updateSelection([day]);
    onDateChange(toCalendarDay(DesignSystemDate(day).toDate()));
  };
  return (
    <>
      <components.CalendarHeader
        prev={{
          testID: `${TEST_ID}-header-prev`,
          isDisabled: !month.isAfter(firstMonth),
          // Months are first days, so a step lands on a first day too. With March as `firstMonth`,
          // March isn't after it and the button is disabled; from April, one step back is allowed.
          onPress: () => onMonthChange(month.subtract(1, 'month')),
        }}
        chip={{
          testID: `${TEST_ID}-header-chip`,
          label: `${toMonthLong(month.month() + 1)} ${month.year()}`,
          // Leads on from year to month and back to the days.
          onPress: () => onViewChange('year'),
        }}
        next={{
          testID: `${TEST_ID}-header-next`,
          isDisabled: !month.isBefore(lastMonth),
          onPress: () => onMonthChange(month.add(1, 'month')),
        }}
      />
      <components.WeekdaysLabelsRow />
      <components.DynamicWrapper deps={[month.f()]}>
        <views.Days
          source={[month.f()]}
          minRows={5}
          selection={state.selection}
          stateFn={(day) => ({
            isSelected: day !== undefined && day === chosen,
            isDisabled: day !== undefined && disableDatesFn(DesignSystemDate(day).toDate()),
            isToday: day === today,
          })}
          onPress={press}
          testIdFn={(day) => `${TEST_ID}-days-${day}`}
        />
      </components.DynamicWrapper>
    </>
  );
};
