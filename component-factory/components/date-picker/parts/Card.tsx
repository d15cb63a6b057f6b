/*
 * Draws the frame around a picker from the theme's look, adjusted to the calendar type and then to
 * the caller's wishes.
 */
import { assertDefined, Box, type StyleRecord, type SxRecord, useThemeComponents } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useDatePickerContext } from '../DatePickerContext.ts';

export type CardProps = { sx?: SxRecord; styles?: StyleRecord; children?: ReactNode };

/** The frame of a picker. */
export const Card = ({ sx, styles, children }: CardProps) => {
  const { datePicker } = useThemeComponents();
  assertDefined(datePicker, 'The datePicker theme');
  const { calendarType } = useDatePickerContext();
  const look = datePicker.components.card.sx;
  // Later entries win: a range drops the theme's bottom padding, and the caller's sx can still put
  // one back.
  return (
    <Box
      sx={{ ...look, ...(calendarType === 'range' && { paddingBottom: 's0' }), ...sx }}
      styles={{ flexDirection: 'column', position: 'relative', overflow: 'hidden', ...styles }}
    >
      {children}
    </Box>
  );
};
Card.displayName = 'DatePicker.Card';
