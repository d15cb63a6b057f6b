/*
 * Configures the third calendar version from a day style and a set of chips. The day style is
 * built first, exported for use alone, and then passed into the full theme.
 */
import { Platform } from '@component-factory/base/platform';
import { calendarChip, calendarV3Day, calendarV3Theme } from '@component-factory/base/theme';
import { NavLeft, NavRight } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

/**
 * The touch selector is a computed key supplied by the platform module. Its background is marked
 * important so that it beats ordinary background rules on the same day.
 */
export const CalendarV3Day = calendarV3Day({
  ink: 'color_01.400',
  labelWeight: 'semiStrong',
  band: 'color_01.70',
  selected: { fill: 'color_01.400', ink: 'color_01.50' },
  today: { sx: { bg: 'color_01.80' } },
  previous: { sx: { borderColor: 'color_01.400' }, styles: { borderStyle: 'dashed', borderWidth: 1 } },
  touched: { [Platform.touchPseudoClass]: { backgroundColor: `${tokens.palette.color_01[80]} !important` } },
});

/**
 * Shared by three chips; the disabled one differs from the default just in its ink.
 */
const outlined = { bg: 'transparent', border: '1px solid #C3CAD4' } as const;

export const CalendarV3Theme = calendarV3Theme(tokens, {
  day: CalendarV3Day,
  gaps: { xCellGap: 8, yRowGap: 8 },
  ink: 'color_01.400',
  navigation: { fill: 'color_01.400', icons: { prev: NavLeft.Outline, next: NavRight.Outline }, size: 'small' },
  chip: {
    header: calendarChip(outlined, 'color_01.400'),
    default: calendarChip(outlined, 'color_01.400'),
    selected: calendarChip({ bg: 'color_01.400', border: 'none' }, 'color_01.50'),
    current: calendarChip({ bg: 'color_01.80', border: 'none' }, 'color_01.400'),
    disabled: calendarChip(outlined, 'color_01.90'),
  },
  // Returns the label unchanged, with no shortening or change of case.
  renderWeekDayLabel: (label) => label,
});
