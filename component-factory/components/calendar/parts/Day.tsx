/*
 * Draws one day of a calendar: its marks become flags for the spoken label, while DayButton takes
 * care of the look and the press.
 */
import { memo } from 'react';
import { dayLabel, useCalendarTexts } from '#calendar-v3/components/useCalendarTexts.ts';
import { toDateString } from '../dates/days.ts';
import type { DayMarks } from '../grid/dayMarks.ts';
import { DayButton } from './DayButton.tsx';
import { NoteIndicator } from './NoteIndicator.tsx';

type DayProps = Omit<DayMarks, 'band'> & { day: Date; onPressDay: (day: Date) => void };

/**
 * Props are compared by identity, so a day is skipped on a redraw only if `day` and `onPressDay`
 * are still the same objects.
 */
export const Day = memo(({ day, dayStatus, hasNotes, isToday, place, onPressDay }: DayProps) => {
  const flags = {
    isToday,
    isStart: place === 'first',
    isBetween: place === 'middle',
    isEnd: place === 'last',
    isPrevious: dayStatus.startsWith('previous'),
    isNote: hasNotes,
  };
  // The number is read in UTC because a day is midnight UTC; local time west of Greenwich would
  // show the day before.
  return (
    <DayButton
      dayStatus={dayStatus}
      label={dayLabel(toDateString(day), flags, useCalendarTexts())}
      onPress={() => onPressDay(day)}
      renderMark={(shownStatus) => hasNotes && <NoteIndicator dayStatus={shownStatus} />}
    >
      {day.getUTCDate()}
    </DayButton>
  );
});
Day.displayName = 'Day';
