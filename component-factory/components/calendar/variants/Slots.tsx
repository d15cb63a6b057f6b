/*
 * Offers the days 1 to 31 in rows of seven, where a day is a plain number with no month or year
 * behind it. Nothing is stored here: each status is worked out from the props, so a press shows as
 * chosen only after the owner passes the new `selection`.
 */
import { Box, CALENDAR, withTheme, type WithTheme } from '@component-factory/base';
import { range } from 'es-toolkit';
import { useCalendarTexts } from '#calendar-v3/components/useCalendarTexts.ts';
import { DayButton } from '../parts/DayButton.tsx';
import type { DayStatus } from '../types.ts';

export type SlotsProps = {
  selection?: number;
  onSelectionChange?: (day: number) => void;
  disabledDays?: readonly number[];
  /** What was chosen before. */
  prevSelection?: number;
  /** The first and the last day that can be chosen. */
  from?: number;
  to?: number;
};

/**
 * The end of `range` is left out, so 32 makes 31 the last day.
 */
const DAYS = range(1, 32);
/** A seventh: on a small phone the days move together. */
const SEVENTH = { width: '14.28%', minWidth: 0, flexGrow: 0 } as const;

const ThemedSlots = ({
  theme,
  selection,
  onSelectionChange,
  disabledDays,
  prevSelection,
  from = 1,
  to = 31,
}: SlotsProps & { theme: WithTheme<'calendar'> }) => {
  const texts = useCalendarTexts();
  // The order of the tests decides. With `from` 5 and `to` 20, day 3 is disabled even if it is the
  // selection, while 5 and 20 can both be chosen. A day that is both the selection and the
  // previous one counts as selected.
  const statusOf = (day: number): DayStatus => {
    if (disabledDays?.includes(day) || day < from || day > to) return 'disabled';
    if (day === selection) return 'selected';
    return day === prevSelection ? 'previousInCurrent' : 'default';
  };
  return (
    <Box styles={{ flexWrap: 'wrap', width: CALENDAR.item.WIDTH, maxWidth: '100%' }}>
      {DAYS.map((day) => (
        <Box key={day} styles={{ ...theme.calendar.day.container, ...SEVENTH }}>
          <DayButton
            dayStatus={statusOf(day)}
            label={day === prevSelection ? `${day}, ${texts.previous}` : String(day)}
            onPress={() => onSelectionChange?.(day)}
          >
            {day}
          </DayButton>
        </Box>
      ))}
    </Box>
  );
};

/** A day of the month, whichever month. */
export const Slots = withTheme('calendar')(ThemedSlots);
