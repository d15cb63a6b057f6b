/*
 * Fills a blank place with the box sizes of a day, so the other days keep their columns.
 */
import { Box } from '@component-factory/base';
import { useCalendarTheme } from './useCalendarTheme.ts';

/** As large as a day. */
export const EmptyDay = () => {
  const { container, content } = useCalendarTheme().day;
  return (
    <Box styles={{ ...container, flexShrink: 1 }}>
      <Box styles={content} />
    </Box>
  );
};
