/*
 * Titles a picker with its month and year, and leads to the other views. In the day view one chip
 * holds both; otherwise the part being chosen is a plain label and the other a chip.
 */
import { Box } from '@component-factory/base';
import { CalendarV3 } from '#calendar-v3/index.ts';
import { useDatePickerContext } from '../DatePickerContext.ts';

const { CalendarChip, SelectionLabel } = CalendarV3.components;

/** What is shown, and the way to another month or year. */
export const ViewSelection = () => {
  const { view, currentDate, setView } = useDatePickerContext();
  const [month, year] = [currentDate.format('MMMM'), currentDate.format('YYYY')];
  // The way starts at the years, since choosing a year leads on to the months and a month back to
  // the days.
  if (view === 'day') return <CalendarChip isHeader label={`${month} ${year}`} onPress={() => setView('year')} />;
  return (
    <Box sx={{ gap: 's4' }} styles={{ alignItems: 'center', justifyContent: 'center' }}>
      {view === 'month' ? (
        <SelectionLabel>{month}</SelectionLabel>
      ) : (
        <CalendarChip isHeader label={month} onPress={() => setView('month')} />
      )}
      {view === 'year' ? <SelectionLabel>{year}</SelectionLabel> : <CalendarChip isHeader label={year} onPress={() => setView('year')} />}
    </Box>
  );
};
