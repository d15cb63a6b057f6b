/*
 * Builds the calendar's theme record by joining a brand's choices with fixed measures and the
 * shared `CALENDAR` constants. `calendarTheme` passes some parts of the look straight through and
 * expands others: one fade setting becomes two edge gradients, one icon size and fill serve both
 * header arrows, and two note colours are spread over the day statuses.
 */
import { CALENDAR } from '#dates/constants.ts';
import type { StyleRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { ColorToken, ElementSizeKey, LengthText, PlainColor, PxText } from '../tokens.ts';
import type { GradientStop } from '../types.ts';
import type { ComposedElementLook, TextLook } from './looks.ts';

/**
 * These are the keys of the day appearance table. That table is a full Record, so a status added
 * here must also get a look from each brand, while the note options may leave it out.
 */
export type CalendarDayStatus =
  | 'default'
  | 'current'
  | 'selected'
  | 'disabled'
  | 'inRange'
  | 'disabledInRange'
  | 'previous'
  | 'previousInCurrent'
  | 'previousInRange'
  | 'previousDisabled';

type ChipLook = { appearance: 'primary' | 'secondary'; selected?: boolean };
type EdgeFade = { angle: number; colors: readonly GradientStop[]; style: StyleRecord };
export type CalendarDayLook = { container: StyleRecord; text: TextLook };

export type CalendarRecord = {
  titleChip: { size: ElementSizeKey } & ChipLook;
  calendarBase: { width: number; height: number };
  web: { spaceBetweenCalendars: number };
  container: { padding: PxText };
  native: { maxCalendarHeight: number };
  direction: {
    base: StyleRecord;
    vertical: Record<'container' | 'content' | 'header', StyleRecord>;
    /**
     * Both edges use the same angle, so the direction of the fade lies in the order of the stops:
     * surface then clear at the top, clear then surface at the bottom.
     */
    verticalLinearGradient: Record<'top' | 'bottom', EdgeFade>;
  };
  /** The dot of a day with a note; a status without an option keeps the default colour. */
  noteIndicator: {
    defaults: { backgroundColor: ColorToken; bottom: number; size: number };
    options: Partial<Record<CalendarDayStatus, { backgroundColor: ColorToken }>>;
  };
  weekDays: { charLength: number; container: StyleRecord; day: TextLook };
  header: {
    container: StyleRecord;
    emptyBox: { size: ElementSizeKey };
    iconEnabled: StyleRecord;
    iconDisabled: StyleRecord;
    prevIcon: ComposedElementLook;
    nextIcon: ComposedElementLook;
    title: { text: TextLook };
    monthYear: { month: { marginRight: PxText } };
  };
  day: {
    container: StyleRecord;
    content: StyleRecord;
    interactions: { hover: { background: PlainColor } };
    appearance: Record<CalendarDayStatus, CalendarDayLook>;
  };
  /** The band behind the days of a range. */
  inRange: Record<'first' | 'middle' | 'last', StyleRecord>;
  shortPeriod: {
    mainContainer: StyleRecord;
    showLess: { endIcon: IconForm };
    showMore: { endIcon: IconForm };
    chipsList: { style: StyleRecord; size: ElementSizeKey };
  };
  yearMonthSelection: {
    container: StyleRecord;
    chip: { size: ElementSizeKey } & Record<'selected' | 'current' | 'default', ChipLook>;
  };
};

/** What each brand decides about the calendar. */
type CalendarLook = Pick<CalendarRecord, 'titleChip' | 'inRange' | 'yearMonthSelection'> & {
  /**
   * `angle` goes to both gradients, and `height` is the depth of each fade strip.
   */
  fade: { angle: number; height: number };
  notes: Record<'default' | 'disabled', ColorToken>;
  /**
   * The container is left out because `calendarTheme` builds it from the shared cell.
   */
  weekDays: Pick<CalendarRecord['weekDays'], 'charLength' | 'day'>;
  header: { container: StyleRecord; iconSize: ElementSizeKey; iconFill: PlainColor };
  icons: Record<'prev' | 'next' | 'less' | 'more', IconForm>;
  /**
   * Becomes the `margin` of the day's outer box; the padding of that box comes from the spacing
   * scale instead.
   */
  dayMargin: LengthText;
  days: CalendarRecord['day']['appearance'];
  /**
   * When `marginTop` is not given, the key is still written to the record with the value
   * undefined.
   */
  shortPeriod: { marginTop?: PxText; chips: ElementSizeKey };
};

/**
 * Parts such as `days`, `inRange` and `titleChip` are put into the record by reference, so
 * changing a look object afterwards changes the record too. A day is made of two nested boxes: the
 * outer one may grow up to 48, while the inner one stays 40 wide with a radius of 40, which rounds
 * it fully. The inner box's transparent border reserves one pixel on each side, so a status look
 * that merely colours the border leaves the inner space unchanged.
 */
export const calendarTheme = (
  { palette: { color_01: neutral }, spacing, spacingNumeric }: BrandTokens,
  { titleChip, inRange, yearMonthSelection, fade, notes, weekDays, header, icons, dayMargin, days, shortPeriod }: CalendarLook,
): CalendarRecord => {
  const surface = { value: neutral[50] };
  // Uses the same neutral as `surface`, so only the opacity varies along the fade and no other hue
  // can show up halfway.
  const clear = { value: neutral[50], opacity: 0 };
  // Absolute positioning lays the fades over the content instead of pushing it aside. Each strip
  // adds its own `top: 0` or `bottom: 0` to this shared base.
  const fadeStyle: StyleRecord = { width: '100%', height: fade.height, position: 'absolute', zIndex: 2 };
  // Makes both header arrows, which differ only in their glyph, so a change of size or fill
  // reaches the two together.
  const arrow = (source: IconForm): ComposedElementLook => ({
    size: header.iconSize,
    mode: 'full',
    icon: { source, svgProps: { fill: header.iconFill } },
  });
  // Shared by `disabled` and `disabledInRange`, so a disabled day's dot looks the same inside and
  // outside a range.
  const disabledNote = { backgroundColor: notes.disabled };
  // Base of the week day cells and of both day boxes, which gives them one height and centres
  // their content. It is spread first in each of them, so the keys that follow can override it.
  const cell: StyleRecord = { height: 40, alignItems: 'center', justifyContent: 'center' };
  return {
    titleChip,
    calendarBase: { width: CALENDAR.item.WIDTH, height: CALENDAR.item.HEIGHT },
    web: { spaceBetweenCalendars: CALENDAR.item.SPACE_BETWEEN_CALENDARS },
    container: { padding: spacing.s4 },
    native: { maxCalendarHeight: 280 },
    direction: {
      base: { flexDirection: 'column', flexGrow: 1, margin: 'auto', maxWidth: CALENDAR.item.WIDTH, boxSizing: 'border-box' },
      vertical: { container: { flexDirection: 'column' }, content: { margin: 'auto' }, header: { margin: spacing.s6 } },
      verticalLinearGradient: {
        top: { angle: fade.angle, colors: [surface, clear], style: { ...fadeStyle, top: 0 } },
        bottom: { angle: fade.angle, colors: [clear, surface], style: { ...fadeStyle, bottom: 0 } },
      },
    },
    noteIndicator: {
      defaults: { backgroundColor: notes.default, bottom: spacingNumeric.s2, size: 6 },
      options: { selected: { backgroundColor: 'color_01.50' }, disabled: disabledNote, disabledInRange: disabledNote },
    },
    weekDays: { ...weekDays, container: { ...cell, width: 40, maxWidth: 40, margin: `0 ${spacing.s1}`, flexGrow: 1 } },
    header: {
      container: header.container,
      emptyBox: { size: 'small' },
      iconEnabled: { opacity: 1 },
      iconDisabled: { opacity: 0.3 },
      prevIcon: arrow(icons.prev),
      nextIcon: arrow(icons.next),
      title: { text: { styles: { alignSelf: 'center' }, appearance: 'body-100-04', textCase: 'capitalize' } },
      monthYear: { month: { marginRight: spacing.s4 } },
    },
    day: {
      container: { ...cell, margin: dayMargin, padding: `0px ${spacing.s2}`, flexGrow: 1, maxWidth: 48, boxSizing: 'border-box' },
      content: { ...cell, minWidth: 40, maxWidth: 40, borderRadius: 40, border: '1px solid transparent', boxSizing: 'border-box' },
      interactions: { hover: { background: neutral[70] } },
      appearance: days,
    },
    inRange,
    shortPeriod: {
      mainContainer: {
        alignItems: 'center',
        justifyContent: 'space-around',
        width: '100%',
        paddingBottom: spacing.s6,
        marginTop: shortPeriod.marginTop,
      },
      showLess: { endIcon: icons.less },
      showMore: { endIcon: icons.more },
      chipsList: { style: { margin: spacing.s4 }, size: shortPeriod.chips },
    },
    yearMonthSelection,
  };
};
