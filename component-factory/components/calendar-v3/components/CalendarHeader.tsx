import { Box } from '@component-factory/base';
import { ComposableTypography, type ComposableTypographyProps } from '#composable-typography/index.ts';
import { CalendarChip, type CalendarChipProps } from './CalendarChip.tsx';
import { CalendarNavigation, type CalendarNavigationProps } from './CalendarNavigation.tsx';
import { useCalendarTheme } from './useCalendarTheme.ts';

export type CalendarHeaderProps = {
  prev?: CalendarNavigationProps;
  next?: CalendarNavigationProps;
  chip?: CalendarChipProps;
  composableTypography?: ComposableTypographyProps;
};

/** What a calendar shows, between the arrows. */
export const CalendarHeader = ({ prev, next, chip, composableTypography }: CalendarHeaderProps) => (
  <Box sx={{ ...useCalendarTheme().header.container, minWidth: '100%' }} styles={{ justifyContent: 'space-between', alignItems: 'center' }}>
    <CalendarNavigation type="prev" {...prev} />
    <Box styles={{ alignItems: 'center' }}>
      {chip && <CalendarChip isHeader {...chip} />}
      {composableTypography && <ComposableTypography {...composableTypography} />}
    </Box>
    <CalendarNavigation type="next" {...next} />
  </Box>
);
