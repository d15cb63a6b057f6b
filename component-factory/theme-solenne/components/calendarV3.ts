/*
 * Defines the look of a single day cell and then the calendar around it, which takes that cell
 * look as its day. Colours come in two forms: token paths such as 'color_02.100' in the builders'
 * own fields, and values read from the palette inside raw styles.
 */
import { Platform } from '@component-factory/base/platform';
import { calendarChip, calendarV3Day, calendarV3Theme } from '@component-factory/base/theme';
import { ChevronLeft, ChevronRight } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const brand = tokens.palette.color_02;

/**
 * Today and previous days differ only in border style, solid against dashed. The touched
 * background is marked !important so that it wins over ordinary background declarations on the
 * same cell.
 */
export const CalendarV3Day = calendarV3Day({
  ink: 'color_01.500',
  labelWeight: 'strong',
  band: 'color_02.50',
  selected: { fill: 'color_02.100', ink: 'color_01.50' },
  today: { styles: { borderStyle: 'solid', borderWidth: 1, borderColor: brand[100] } },
  previous: { styles: { borderStyle: 'dashed', borderWidth: 1, borderColor: brand[100] } },
  touched: { [Platform.touchPseudoClass]: { backgroundColor: `${brand[50]} !important` } },
});

/**
 * Shared by the selected and default chips, which add only a border colour.
 */
const ringed = { bg: 'color_01.50', border: '1px solid' } as const;

export const CalendarV3Theme = calendarV3Theme(tokens, {
  day: CalendarV3Day,
  gaps: { xCellGap: 8, yRowGap: 0 },
  ink: 'color_01.500',
  navigation: { fill: 'color_02.100', icons: { prev: ChevronLeft.Outline, next: ChevronRight.Outline }, size: 'xxSmall' },
  chip: {
    header: calendarChip({ bg: 'color_02.50' }, 'color_01.500', 'base'),
    selected: calendarChip({ ...ringed, borderColor: 'color_02.100' }, 'color_02.100', 'base'),
    current: calendarChip({ bg: 'color_01.80', border: 'none' }, 'color_01.500'),
    disabled: calendarChip({ bg: 'transparent', border: '1px solid #C3CAD4' }, 'color_01.90'),
    default: calendarChip({ ...ringed, borderColor: 'color_01.90' }, 'color_01.500', 'base'),
  },
  // Keeps only the first character, so 'monday' becomes 'M'; an empty label gives an empty string.
  renderWeekDayLabel: (label) => label.charAt(0).toUpperCase(),
});
