/*
 * Lets the user pick a period in a drawer and shows the chosen range both on the page and inside
 * the drawer. Both texts and the calendar read one range state, so they change together.
 */
import { Box } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import { CalendarRangeSelection, type DateRange, Drawer, type DrawerHandle, formatDateToDayMonthYear } from '@vantor/core/screen-kit';
import { useRef, useState } from 'react';

/**
 * Taken once when the module loads, so the limits stay fixed however often the page renders.
 */
const NOW = new Date();
/**
 * First day of this month a year back: 20 May 2025 gives 1 May 2024.
 */
const MIN = new Date(NOW.getFullYear() - 1, NOW.getMonth(), 1);
const isFuture = (date: Date) => date > NOW;

/**
 * An end not yet chosen prints as an ellipsis, so the empty starting range reads "… – …".
 */
const textOf = ({ from, to }: DateRange) => [from, to].map((date) => (date ? formatDateToDayMonthYear(date) : '…')).join(' – ');

export const Page = () => {
  const drawer = useRef<DrawerHandle>(null);
  const [range, setRange] = useState<DateRange>({});
  return (
    <Box styles={{ flexDirection: 'column', gap: 12 }}>
      <Typography>{textOf(range)}</Typography>
      <Button size="medium" onPress={() => drawer.current?.show()}>
        Choose a period
      </Button>
      <Drawer ref={drawer} dialog={{ label: 'Period' }}>
        <Box styles={{ flexDirection: 'column', alignItems: 'center', width: '100%', gap: 16 }}>
          <Typography>{textOf(range)}</Typography>
          <CalendarRangeSelection
            selection={range}
            minDate={MIN}
            maxDate={NOW}
            disableDatesFn={isFuture}
            onRangeChange={setRange}
            availableHeight={window.innerHeight - 400}
          />
        </Box>
      </Drawer>
    </Box>
  );
};
