/*
 * Draws the months of the selected year as wrapping chips, under a header whose year chip leads
 * back to the years. The names and the enabled flags come ready in `years`, and a press hands back
 * a date in the chosen month.
 */
import { Box, useTheme } from '@component-factory/base';
import { dayOfMonth, sameMonthYear } from '../dates/months.ts';
import { getMonthName } from '../dates/names.ts';
import { ChoiceChip } from './ChoiceChip.tsx';
import { MountMonthViewHeader } from './listHeaders.tsx';
import type { ListViewProps } from './YearsListView.tsx';

type MonthListViewProps = ListViewProps & { onPressChipMonth: (date: Date) => void };

/**
 * A selected year that has no entry in `years` leaves the header alone, with no chips below it.
 */
export const MonthListView = ({ years, selectedYear, selectedMonth, today, onPressChipHeader, onPressChipMonth }: MonthListViewProps) => {
  const locale = useTheme()?.locale.default;
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }}>
      <MountMonthViewHeader selectedYear={selectedYear} selectedMonth={selectedMonth} onPress={onPressChipHeader} />
      <Box styles={{ flexWrap: 'wrap' }}>
        {years[selectedYear]?.map(({ year, month, monthName, enabled }) => {
          // This one date names the month, is compared with today and goes to the press handler.
          const date = dayOfMonth({ year, month });
          return (
            <ChoiceChip
              key={month}
              label={monthName}
              name={getMonthName({ date, locale })}
              textCase="upper"
              isSelected={month === selectedMonth}
              isCurrent={sameMonthYear(date, today)}
              disabled={!enabled}
              onPress={() => onPressChipMonth(date)}
            />
          );
        })}
      </Box>
    </Box>
  );
};
