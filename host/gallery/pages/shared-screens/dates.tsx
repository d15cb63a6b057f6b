/*
 * Prints sample results of the three date hooks as lines of text: separators for days near today,
 * ranges with different options, and month names.
 */
import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useDateSeparator, useDatesText, useMonthLong } from '@vantor/core/screen-kit';
import { range } from 'es-toolkit';

const DAY = 86_400_000;
const NOW = Date.now();
/**
 * Positive numbers lie in the past: -1 is tomorrow, 1 yesterday, and 8 and 9 are more than a week
 * ago.
 */
const DAYS = [-1, 0, 1, 2, 8, 9].map((daysAgo) => new Date(NOW - daysAgo * DAY));

export const Page = () => {
  const { dateSeparator } = useDateSeparator();
  const { toDateText } = useDatesText();
  const { toMonthLong } = useMonthLong();
  // Each text also serves as its React key below, so the samples should differ from one another.
  const lines = [
    ...DAYS.map(dateSeparator),
    toDateText('2024-01-25T00:00:00Z', '2024-02-24T00:00:00Z'),
    toDateText('2024-01-25T00:00:00Z', '2024-02-24T00:00:00Z', true),
    toDateText('2023-12-25T00:00:00Z', '2024-01-24T00:00:00Z', false, ' • ', true),
    range(1, 13)
      .map((month) => toMonthLong(month))
      .join(', '),
    toMonthLong(3, true),
  ];
  return (
    <Box styles={{ flexDirection: 'column', gap: 8 }}>
      {lines.map((line) => (
        <Typography key={line}>{line}</Typography>
      ))}
    </Box>
  );
};
