/*
 * Sets the calendar's look: day states, range bands, icons, header and the year and month chips. A
 * day helper produces the style of one state, and a separate band is laid out for the first,
 * middle and last parts of a range, so a day's own colour and its range background are controlled
 * independently.
 */
import { type CalendarDayLook, calendarTheme, type PlainColor, type TypographyColorToken } from '@component-factory/base/theme';
import { NavDown, NavLeft, NavRight, NavUp } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const { palette, spacing, space, borderRadius } = tokens;
const neutral = palette.color_01;

/**
 * Passing undefined for the background selects the transparent default, which lets a caller give a
 * ring alone: day('primary-light', undefined, neutral[400]) yields a transparent day with a dashed
 * neutral[400] border. Without a ring, no border key is added at all.
 */
const day = (colorToken: TypographyColorToken, backgroundColor: PlainColor = 'transparent', ring?: PlainColor): CalendarDayLook => ({
  container: { backgroundColor, ...(ring && { border: `1px dashed ${ring}` }) },
  text: { appearance: 'body-75-04', colorToken },
});
/**
 * The three range parts share this background, so the band keeps one colour from end to end.
 */
const band = { background: neutral[70] };

/**
 * Days have no horizontal margin, so neighbouring bands can meet; just the outer corners of the
 * first and last are rounded. In those two, the padding shorthand comes before the single side,
 * since in CSS a later shorthand would reset it. In-range days stay transparent, leaving the band
 * visible.
 */
export const CalendarTheme = calendarTheme(tokens, {
  titleChip: { size: 'medium', appearance: 'primary' },
  fade: { angle: 180, height: 16 },
  notes: { default: 'color_01.400', disabled: 'color_01.200' },
  weekDays: { charLength: 3, day: { appearance: 'body-75-03', colorsLevel: 'neutralPrimary', textCase: 'capitalize' } },
  header: { container: { margin: space('s4', 's0', 's7') }, iconSize: 'small', iconFill: neutral[400] },
  icons: { prev: NavLeft.Outline, next: NavRight.Outline, less: NavUp.Fill, more: NavDown.Fill },
  dayMargin: `${spacing.s2} 0px`,
  days: {
    current: day('primary-light', neutral[80]),
    selected: day('primary-dark', neutral[400]),
    default: day('primary-light'),
    disabled: day('interaction-02-100'),
    disabledInRange: day('interaction-02-100'),
    inRange: day('primary-light'),
    previous: day('primary-light', undefined, neutral[400]),
    previousInCurrent: day('primary-light', undefined, neutral[400]),
    previousInRange: day('primary-light', neutral[80], neutral[400]),
    previousDisabled: day('interaction-02-100', undefined, neutral[90]),
  },
  inRange: {
    first: {
      ...band,
      borderTopLeftRadius: borderRadius.xSmall,
      borderBottomLeftRadius: borderRadius.xSmall,
      padding: 0,
      paddingRight: spacing.s2,
      marginLeft: spacing.s2,
    },
    middle: band,
    last: {
      ...band,
      borderTopRightRadius: borderRadius.xSmall,
      borderBottomRightRadius: borderRadius.xSmall,
      padding: 0,
      paddingLeft: spacing.s2,
      marginRight: spacing.s2,
    },
  },
  shortPeriod: { marginTop: spacing.s3, chips: 'large' },
  yearMonthSelection: {
    container: { marginBottom: spacing.s6 },
    chip: {
      size: 'medium',
      current: { appearance: 'secondary' },
      default: { appearance: 'primary' },
      selected: { appearance: 'primary', selected: true },
    },
  },
});
