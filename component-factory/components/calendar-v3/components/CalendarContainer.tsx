import { Box, type StyleRecord } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useCalendarTheme } from './useCalendarTheme.ts';

export type CalendarContainerProps = { rows?: number; columns?: number; styles?: StyleRecord; children?: ReactNode };

/** As large as so many rows and columns of days, at least. */
export const CalendarContainer = ({ rows, columns, styles, children }: CalendarContainerProps) => {
  const { x, y } = useCalendarTheme().getCalendarSizeFn({ rows, columns });
  return <Box styles={{ flexDirection: 'column', ...styles, width: '100%', minWidth: x, minHeight: y }}>{children}</Box>;
};
