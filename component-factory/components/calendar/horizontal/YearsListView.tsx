/*
 * Draws a chip for each year on offer, in a box that scrolls once the rows grow taller than a
 * calendar page. A press keeps the selected month and changes the year alone, so from May 2024 the
 * chip 2026 hands back a date in May 2026.
 */
import { Box, CALENDAR } from '@component-factory/base';
import { dayOfMonth, monthOf } from '../dates/months.ts';
import type { YearMonthRange } from '../dates/yearMonthRange.ts';
import { ChoiceChip } from './ChoiceChip.tsx';
import { MountYearViewHeader } from './listHeaders.tsx';

export type ListViewProps = {
  years: YearMonthRange;
  selectedYear: number;
  selectedMonth: number;
  today: Date;
  onPressChipHeader: () => void;
};
type YearsListViewProps = ListViewProps & { yearsListSorting?: 'asc' | 'desc'; onPressChipYear: (date: Date) => void };

export const YearsListView = ({
  years,
  selectedYear,
  selectedMonth,
  today,
  yearsListSorting,
  onPressChipHeader,
  onPressChipYear,
}: YearsListViewProps) => {
  // Whole-number keys come out of an object in ascending order, so no sort is needed: 2023 to 2025
  // reads 2025, 2024, 2023 under 'desc'. They come as strings, and must be numbers for the
  // comparison with `selectedYear`.
  const ascending = Object.keys(years).map(Number);
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }}>
      <MountYearViewHeader selectedYear={selectedYear} selectedMonth={selectedMonth} onPress={onPressChipHeader} />
      <Box scroll={{ direction: 'vertical' }} styles={{ maxHeight: CALENDAR.item.HEIGHT }}>
        <Box styles={{ flexWrap: 'wrap' }}>
          {(yearsListSorting === 'desc' ? ascending.toReversed() : ascending).map((year) => (
            <ChoiceChip
              key={year}
              label={String(year)}
              isSelected={year === selectedYear}
              isCurrent={year === monthOf(today).year}
              onPress={() => onPressChipYear(dayOfMonth({ year, month: selectedMonth }))}
            />
          ))}
        </Box>
      </Box>
    </Box>
  );
};
