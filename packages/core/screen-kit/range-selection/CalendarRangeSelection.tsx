import { Chip, Typography } from '@component-factory/components';
import { clamp } from 'es-toolkit';
import { withMultiApp } from '#screen-kit/brand/index.ts';
import { CalendarRangeSelectionCore, type CalendarRangeSelectionProps } from './CalendarRangeSelectionCore.tsx';

const USUAL_ROWS = 9;
const FEWEST_ROWS = 3;
/** Above the list. */
const WEEKDAYS_HEIGHT = 40;

/** As many weeks as the height holds, up to a number; the usual ones when it is unknown. */
const rowsWithin =
  (rowHeight: number, most: number) =>
  (availableHeight = 0): number =>
    availableHeight > 0 ? clamp(Math.floor((availableHeight - WEEKDAYS_HEIGHT) / rowHeight), FEWEST_ROWS, most) : USUAL_ROWS;
export const [rowsTvq, rowsQx] = [rowsWithin(48, 9), rowsWithin(40, 12)];

const drawTitle = (label: string) => <Typography appearance="body-100-04">{label}</Typography>;
const drawChip = (label: string) => <Chip size="small" appearance="secondary" label={label} />;

const CalendarRangeSelectionTvq = (props: CalendarRangeSelectionProps) => (
  <CalendarRangeSelectionCore {...props} getNumberOfRows={rowsTvq} getMonthHeader={drawTitle} />
);
const CalendarRangeSelectionQx = (props: CalendarRangeSelectionProps) => (
  <CalendarRangeSelectionCore {...props} getNumberOfRows={rowsQx} getMonthHeader={drawChip} />
);

/** A calendar for a period of days. */
export const CalendarRangeSelection = withMultiApp({ tvq: CalendarRangeSelectionTvq, qx: CalendarRangeSelectionQx });
