/*
 * Draws a day's number as a button in the look of its status, for Day and Slots alike. The touched
 * look is local and passing, whereas `disabled` and the accessibility state follow the status
 * given by the owner.
 */
import { Box, n } from '@component-factory/base';
import { type ReactNode, useState } from 'react';
import { fingerSlop } from '#finger-area/index.ts';
import { Typography } from '#typography/index.ts';
import type { DayStatus } from '../types.ts';
import { useCalendarTheme } from './useCalendarTheme.ts';

type DayButtonProps = {
  dayStatus: DayStatus;
  /** What a screen reader says. */
  label: string;
  onPress: () => void;
  children: number;
  renderMark?: (dayStatus: DayStatus) => ReactNode;
};

/** The number of a day, which looks chosen as soon as it is touched. */
export const DayButton = ({ dayStatus, label, onPress, children, renderMark }: DayButtonProps) => {
  const { content, appearance } = useCalendarTheme().day;
  const [isTouched, setTouched] = useState(false);
  // Once the finger lifts, the look follows `dayStatus` again, so it lasts only if the owner makes
  // the day selected. The mark gets this status too, so a touched default day draws both its
  // number and its mark as selected.
  const shownStatus = isTouched ? 'selected' : dayStatus;
  const { container, text } = appearance[shownStatus];
  return (
    <Box
      styles={{ ...content, ...container, position: 'relative' }}
      hitSlop={fingerSlop(n(content.height))}
      disabled={dayStatus === 'disabled'}
      onPress={onPress}
      onTouchStart={() => setTouched(true)}
      onTouchEnd={() => setTouched(false)}
      accessibility={{
        accessibilityRole: 'button',
        accessibilityLabel: label,
        accessibilityState: { selected: dayStatus === 'selected' },
      }}
    >
      <Typography {...text} selectable={false}>
        {children}
      </Typography>
      {renderMark?.(shownStatus)}
    </Box>
  );
};
