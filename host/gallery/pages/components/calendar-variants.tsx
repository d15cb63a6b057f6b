/*
 * Shows the calendar variants, each under a title that writes out its present selection. Every
 * example keeps its own selection and passes it back with the setter, except the two range
 * calendars, which share one, so a period picked in either shows in both. The dates are counted
 * from the day the module was loaded.
 */
import { Box } from '@component-factory/base';
import { Calendar, type DateRange, Typography } from '@component-factory/components';
import { type ReactNode, useState } from 'react';

const now = new Date();
/**
 * Takes the local year and month but builds midnight UTC. Date.UTC carries months past the year's
 * end, so in December day(1, 5) is 5 January of the next year.
 */
const day = (months: number, date = 1) => new Date(Date.UTC(now.getFullYear(), now.getMonth() + months, date));
/**
 * Cuts the UTC text to its first ten characters, such as 2030-01-05. As day() builds in UTC too,
 * its dates keep their day in any time zone.
 */
const write = (date?: Date) => date?.toISOString().slice(0, 10) ?? 'no day';

const CYCLE = { from: day(0, 25), to: day(1, 24) };
const NOTES = [day(0, 12), day(0, 28), day(1, 5)];
const LIMITS = { initialDate: now, minDate: day(-14, 10), maxDate: day(14, 20) };
/**
 * Turns off the 5th, 10th, 15th and so on, read in UTC like the rest.
 */
const isFifth = (date: Date) => date.getUTCDate() % 5 === 0;

const Variant = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box styles={{ flexDirection: 'column', alignItems: 'center', gap: 12 }}>
    <Typography>{title}</Typography>
    {children}
  </Box>
);

const Cycle = () => {
  const [selection, setSelection] = useState<Date>();
  return (
    <Variant title={`A cycle: ${write(selection)}`}>
      <Calendar.TimePeriod {...CYCLE} daysWithNotes={NOTES} initialDate={now} selection={selection} onDateChange={setSelection} />
    </Variant>
  );
};

/**
 * The selection is a day of the month as a number, not a Date.
 */
const Payday = () => {
  const [selection, setSelection] = useState(15);
  return (
    <Variant title={`A payday: ${selection}`}>
      <Calendar.Slots selection={selection} prevSelection={25} disabledDays={[1, 2]} onSelectionChange={setSelection} />
    </Variant>
  );
};

const HOURS = { list: [{ label: '09:00' }, { label: '11:30' }, { label: '15:00' }] };

const Weeks = () => {
  const [selection, setSelection] = useState<Date>();
  return (
    <Variant title={`A few weeks: ${write(selection)}`}>
      <Calendar.ShortPeriod
        from={day(0, 3)}
        to={day(0, 26)}
        showMore={{ label: 'Show more', onClick: () => {} }}
        showLess={{ label: 'Show less', onClick: () => {} }}
        hours={HOURS}
        selectionType="single"
        selection={selection}
        onDateChange={setSelection}
      />
    </Variant>
  );
};

const Ranges = () => {
  const [selection, setSelection] = useState<DateRange>({});
  // One set of props for both calendars, so limits, disabled days and selection can't differ
  // between them.
  const range = { ...LIMITS, selectionType: 'range', selection, onRangeChange: setSelection, disableDatesFn: isFifth } as const;
  return (
    <>
      <Variant title={`A period: ${write(selection.from)}, ${write(selection.to)}`}>
        <Calendar.Horizontal {...range} daysWithNotes={NOTES} />
      </Variant>
      <Variant title="The same, in a list">
        <Calendar.Vertical {...range} height={400} />
      </Variant>
    </>
  );
};

export const Page = () => (
  <Box
    sx={{ bg: 'color_01.50', radius: 'xxxSmall' }}
    styles={{ flexDirection: 'column', width: '100%', maxWidth: 400, gap: 40, padding: 12 }}
  >
    <Cycle />
    <Payday />
    <Weeks />
    <Ranges />
  </Box>
);
