/*
 * Shows two titles, one with an amount and one in its empty state, above a calendar of two
 * adjoining cycles. The day and month that the calendar reports are kept in state and printed
 * below it; only the day is handed back.
 */
import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { CalendarHorizontal, GeneralViewTitle } from '@vantor/dmm/general-view';
import { useState } from 'react';

/**
 * A date without a time is parsed as midnight UTC, so `toISOString().slice(0, 10)` gives the same
 * day back in any time zone.
 */
const day = (text: string) => new Date(text);
/**
 * One note falls in each cycle; 10 June lies after both.
 */
const NOTES = [day('2024-04-03'), day('2024-05-02'), day('2024-06-10')];

/** What the detail pages of the general view begin with. */
export const Page = () => {
  const [selection, setSelection] = useState<Date>();
  const [month, setMonth] = useState(0);
  return (
    <Box styles={{ flexDirection: 'column', gap: 24 }}>
      <GeneralViewTitle title="You received <Value></Value> " description="in" cycleMonth="April" amount={4969.63} />
      <GeneralViewTitle showEmptyStateTitle title="" description="" cycleMonth="April" amount={0} />
      <CalendarHorizontal
        cycleStart={day('2024-03-25')}
        cycleEnd={day('2024-04-24')}
        nextCycleStart={day('2024-04-25')}
        nextCycleEnd={day('2024-05-24')}
        currentMonth={4}
        daysWithNotes={NOTES}
        selection={selection}
        onDateChange={setSelection}
        onMonthChange={setMonth}
      />
      <Typography>{`Period ${month + 1}, ${selection?.toISOString().slice(0, 10) ?? 'no day'}`}</Typography>
    </Box>
  );
};
