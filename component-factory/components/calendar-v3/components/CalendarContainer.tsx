import { Box, type StyleRecord } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useCalendarTheme } from './useCalendarTheme.ts';

export type CalendarContainerProps = { rows?: number; columns?: number; styles?: StyleRecord; children?: ReactNode };

/** Has room for so many rows and columns of days, in its parent's width. On a small phone the days move together. */
export const CalendarContainer = ({ rows, columns, styles, children }: CalendarContainerProps) => {
  const { x, y } = useCalendarTheme().getCalendarSizeFn({ rows, columns });
  return <Box styles={{ flexDirection: 'column', ...styles, width: x, minWidth: '100%', maxWidth: '100%', minHeight: y }}>{children}</Box>;
};
