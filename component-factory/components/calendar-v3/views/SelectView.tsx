/*
 * Draws values as a table of chips that scrolls when it is higher than the rows in sight. The
 * owner's functions decide the label, look and test id of a chip, and a press hands its value
 * back.
 */
import { Box, ScrollView } from '@component-factory/base';
import { chunk } from 'es-toolkit';
import { CalendarChip, type CalendarChipFlags } from '../components/CalendarChip.tsx';
import { CalendarContainer } from '../components/CalendarContainer.tsx';
import { useCalendarTheme } from '../components/useCalendarTheme.ts';

export type SelectViewProps<T> = {
  /**
   * The first value of a row is the key of that row, so those values must differ from each other.
   */
  data: readonly T[];
  stateFn: (value: T) => CalendarChipFlags;
  onPress?: (value: T) => void;
  /**
   * Where this gives undefined, the value itself is written as text.
   */
  labelExtractor?: (value: T) => string | undefined;
  numberOfColumns?: number;
  minRows?: number;
  testIdFn?: (value: T) => string;
};

/** Chips to choose a month or a year from. */
export const SelectView = <T extends string | number>({
  data,
  stateFn,
  onPress,
  labelExtractor,
  numberOfColumns = 4,
  minRows = 6,
  testIdFn,
}: SelectViewProps<T>) => {
  const { y } = useCalendarTheme().getCalendarSizeFn({ rows: minRows });
  // Rows are drawn by column and not by value, so that a short last row keeps its places: ten
  // values in four columns leave two values and two empty chips there.
  const places = Array.from({ length: numberOfColumns }, (_, column) => column);
  return (
    <CalendarContainer rows={minRows} styles={{ position: 'relative' }}>
      <ScrollView height={y} gap={16}>
        {chunk([...data], numberOfColumns).map((row) => (
          <Box key={row[0]} styles={{ justifyContent: 'space-between' }}>
            {places.map((column) => {
              const value = row[column];
              // Tests for undefined rather than for a falsy value, so 0 or an empty text still
              // gets its own chip. The bare chip holds the column's width, or the row would spread
              // its values apart.
              if (value === undefined) return <CalendarChip key={column} />;
              return (
                <CalendarChip
                  key={column}
                  label={labelExtractor?.(value) ?? String(value)}
                  state={stateFn(value)}
                  onPress={() => onPress?.(value)}
                  testID={testIdFn?.(value)}
                />
              );
            })}
          </Box>
        ))}
      </ScrollView>
    </CalendarContainer>
  );
};
