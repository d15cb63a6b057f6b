/*
 * Builds the calendar look by passing the tokens and one object of settings to calendarTheme.
 * Small helpers make the repeated pieces: one gives a day state its container and text, one draws
 * dashed borders, and a shared band colours the days of a range. It is all computed once, when the
 * module loads.
 */
import type { StyleRecord } from '@component-factory/base/styles';
import { type CalendarDayLook, calendarTheme, type PlainColor } from '@component-factory/base/theme';
import { ChevronDown, ChevronLeft, ChevronRight, ChevronUp } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { palette, spacing, space, borderRadius } = tokens;
const brand = palette.color_02;

/**
 * The spread comes after the default appearance, so a text with its own appearance would replace
 * microcopy-100-03; the calls below pass only a colour and keep it. A container that is passed in
 * replaces the default as a whole, with no merging, so current gets its border width and colour
 * but no backgroundColor.
 */
const day = (text: CalendarDayLook['text'], container: StyleRecord = { backgroundColor: 'transparent' }): CalendarDayLook => ({
  container,
  text: { appearance: 'microcopy-100-03', ...text },
});
/**
 * Sets the transparent background itself, because a container handed to day drops that helper's
 * default.
 */
const dashed = (color: PlainColor): StyleRecord => ({ backgroundColor: 'transparent', border: `1px dashed ${color}` });
/**
 * first and last spread this and round only their outer corners, left for first and right for
 * last, so the pieces of a range join into one strip.
 */
const band = { background: brand[50] };

/**
 * default and inRange give a day the same look, as do disabled and disabledInRange, so it is the
 * inRange band that sets a range apart.
 */
export const CalendarTheme = calendarTheme(tokens, {
  titleChip: { size: 'small', appearance: 'secondary' },
  fade: { angle: 0, height: 50 },
  notes: { default: 'color_01.500', disabled: 'color_01.100' },
  weekDays: { charLength: 1, day: { appearance: 'microcopy-100-03', colorToken: 'secondary-light', textCase: 'capitalize' } },
  header: { container: { margin: space('s4', 's0'), padding: space('s2', 's0') }, iconSize: 'xxSmall', iconFill: brand[100] },
  icons: { prev: ChevronLeft.Fill, next: ChevronRight.Fill, less: ChevronUp.Fill, more: ChevronDown.Fill },
  dayMargin: `${spacing.s1} 0px 0px`,
  days: {
    selected: day({ colorToken: 'primary-dark' }, { backgroundColor: brand[100] }),
    current: day({ colorsLevel: 'primary' }, { borderWidth: 1, borderColor: brand[100] }),
    default: day({ colorToken: 'primary-light' }),
    disabled: day({ colorsLevel: 'disabled' }),
    inRange: day({ colorToken: 'primary-light' }),
    disabledInRange: day({ colorsLevel: 'disabled' }),
    previous: day({ colorsLevel: 'primary' }, dashed(brand[100])),
    previousInCurrent: day({ colorsLevel: 'primary' }, { border: `1px solid ${brand[100]}` }),
    previousInRange: day({ colorsLevel: 'primary' }, dashed(brand[100])),
    previousDisabled: day({ colorsLevel: 'disabled' }, dashed(palette.color_01[90])),
  },
  inRange: {
    first: { ...band, borderTopLeftRadius: borderRadius.xSmall, borderBottomLeftRadius: borderRadius.xSmall },
    middle: band,
    last: { ...band, borderTopRightRadius: borderRadius.xSmall, borderBottomRightRadius: borderRadius.xSmall },
  },
  shortPeriod: { chips: 'medium' },
  yearMonthSelection: {
    container: { margin: space('s4', 's0') },
    chip: {
      size: 'small',
      selected: { appearance: 'secondary', selected: true },
      current: { appearance: 'primary', selected: true },
      default: { appearance: 'primary' },
    },
  },
});
