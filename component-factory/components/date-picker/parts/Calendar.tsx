/*
 * Switches between the three grids by the view in the context, so one is mounted at a time. The
 * offset matters to the days alone.
 */
import { Box } from '@component-factory/base';
import { useDatePickerContext } from '../DatePickerContext.ts';
import { DaySelectView } from './DaySelectView.tsx';
import { MonthSelectView } from './MonthSelectView.tsx';
import { YearSelectView } from './YearSelectView.tsx';

export type CalendarProps = {
  /** Months after the shown one. */
  offset?: number;
};

/** Days, months or years, as the picker's view says. */
export const Calendar = ({ offset }: CalendarProps) => {
  const { view } = useDatePickerContext();
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', width: '100%' }}>
      {view === 'day' && <DaySelectView offset={offset} />}
      {view === 'month' && <MonthSelectView />}
      {view === 'year' && <YearSelectView />}
    </Box>
  );
};
// A popup recognises its calendars by this name, so no other part may carry it.
Calendar.displayName = 'DatePicker.Calendar';
