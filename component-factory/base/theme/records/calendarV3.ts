/*
 * Builds the theme record of a calendar whose day styles are computed from flags rather than
 * listed by status. The results of `calendarV3Day` and `calendarChip` are handed to
 * `calendarV3Theme`, which adds the header, the week day labels and the matrix sizes. One module
 * constant for the cell side feeds the day styles, the labels and the size function, so these stay
 * in step.
 */
import { WEEK_LENGTH } from '#dates/constants.ts';
import type { StyleRecord, SxRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { ColorToken, ElementSizeKey, FontWeightKey, TypographySizeKey } from '../tokens.ts';
import type { GradientStop } from '../types.ts';

type CalendarMatrixSizes = Record<'dayCell' | 'xCellGap' | 'yRowGap', number>;
/**
 * Side of the square day cell. It also serves as the corner radius, which is more than half the
 * side and so gives a full circle.
 */
const dayCell = 40;

export type CalendarTextLook = { color: ColorToken; fontSize: TypographySizeKey; fontWeight: FontWeightKey };

export type CalendarDayFlags = Partial<
  Record<
    | 'isSelected'
    | 'isStart'
    | 'isEnd'
    | 'isBetween'
    | 'isRangeStart'
    | 'isRangeTarget'
    | 'isPrevious'
    | 'isDisabled'
    | 'isToday'
    | 'isNote',
    boolean
  >
>;

type Layer = { sx: SxRecord; styles: StyleRecord; webStyles?: StyleRecord };
export type CalendarV3DayStyles = {
  wrapper: {
    styles: StyleRecord;
    children: {
      /** The band behind the day, which joins the days of a range. */
      rangeLayer: Layer;
      container: Layer & { children: { note: Layer; label: Layer & CalendarTextLook } };
    };
  };
};

/** What each brand decides about a day. */
type DayLook = {
  ink: ColorToken;
  labelWeight: FontWeightKey;
  band: ColorToken;
  selected: { fill: ColorToken; ink: ColorToken };
  /**
   * Spread after `previous`, so today's value wins where both set the same key.
   */
  today: Partial<Layer>;
  previous: Partial<Layer>;
  /**
   * Used as the web styles of a day that is neither filled nor disabled; other days get no
   * `webStyles` key on their container.
   */
  touched: StyleRecord;
};

/**
 * Takes the brand's choices once and returns a resolver from flags to styles. The resolver keeps
 * no state between calls, and a flag that is left out counts as false.
 */
export const calendarV3Day = ({ ink, labelWeight, band, selected, today, previous, touched }: DayLook) => ({
  stateFlagsStyles: (flags: CalendarDayFlags): CalendarV3DayStyles => {
    const { isStart, isEnd, isBetween, isRangeStart, isRangeTarget, isDisabled } = flags;
    // The ends of a range are filled even when `isSelected` is not set.
    const isFilled = flags.isSelected || isStart || isEnd;
    // A day that is both start and end has no neighbour to join, so it gets no band.
    // `isRangeStart` and `isRangeTarget` cannot show a band by themselves; they only shape one
    // that another flag has turned on.
    const isInBand = (isStart || isEnd || isBetween) && !(isStart && isEnd);
    // A beginning day has its band pinned to the right half of the cell and an ending day to the
    // left half, so the colour runs towards the rest of the range. A day in between takes the full
    // width without offsets.
    const beginsBand = isStart || isRangeStart;
    const endsBand = isEnd || isRangeTarget;
    // Only the right corners are ever rounded, and the target wins if both flags are set. On the
    // web the target's band also grows by half a cell, 40 / 2 = 20px past the middle, which brings
    // it to the right edge of the centred circle.
    const rightCorners = isRangeTarget ? dayCell : isRangeStart ? 'xxxSmall' : 0;
    const earlier = flags.isPrevious ? previous : undefined;
    // On a filled day the mark of today would hide the number.
    const current = flags.isToday && !isFilled ? today : undefined;
    // Spread order settles conflicts: the base comes first, then `previous`, then today, so a `bg`
    // in the look for previous days would replace the selected fill. For the label, disabled is
    // tested before filled: a chosen but disabled day keeps its fill and gets the ink
    // `color_01.90`. The container's z-index keeps the number above the band.
    return {
      wrapper: {
        styles: { position: 'relative', justifyContent: 'center', alignItems: 'center' },
        children: {
          rangeLayer: {
            sx: {
              position: 'absolute',
              height: dayCell,
              btlr: 0,
              bblr: 0,
              btrr: rightCorners,
              bbrr: rightCorners,
              bg: band,
              ...(beginsBand && { right: 0 }),
              ...(endsBand && { left: 0 }),
            },
            styles: { display: isInBand ? 'flex' : 'none', width: beginsBand || endsBand ? '50%' : '100%' },
            webStyles: isRangeTarget ? { width: `calc(50% + ${dayCell / 2}px)` } : {},
          },
          container: {
            sx: {
              size: dayCell,
              br: dayCell,
              justifyContent: 'center',
              alignItems: 'center',
              ...(isFilled && { bg: selected.fill }),
              ...earlier?.sx,
              ...current?.sx,
            },
            styles: {
              zIndex: 1,
              cursor: isDisabled ? 'not-allowed' : 'pointer',
              ...earlier?.styles,
              ...current?.styles,
            },
            ...(!isFilled && !isDisabled && { webStyles: touched }),
            children: {
              note: {
                sx: { position: 'absolute', bottom: 4, size: 6, bg: isFilled ? 'color_01.50' : ink, radius: 'full' },
                styles: { zIndex: 1, display: flags.isNote ? 'flex' : 'none' },
              },
              label: {
                sx: {},
                styles: { textAlign: 'center' },
                color: isDisabled ? 'color_01.90' : isFilled ? selected.ink : ink,
                fontSize: 'size80',
                fontWeight: labelWeight,
              },
            },
          },
        },
      },
    };
  },
});

type Fade = { colors: readonly GradientStop[]; style: StyleRecord };
export type CalendarChipState = 'header' | 'default' | 'selected' | 'current' | 'disabled';
export type CalendarChipLook = { container: SxRecord; text: CalendarTextLook };

export type CalendarV3Record = {
  day: ReturnType<typeof calendarV3Day>;
  calendarMatrixSizes: CalendarMatrixSizes;
  /** The width and height of so many rows and columns of days. */
  getCalendarSizeFn: (matrix?: { rows?: number; columns?: number }) => { x: number; y: number };
  header: {
    container: SxRecord;
    navigation: { fill: Record<'default' | 'disabled', ColorToken>; icons: Record<'prev' | 'next', IconForm>; size: ElementSizeKey };
    selectionLabel: CalendarTextLook;
  };
  weekDaysLabels: {
    container: SxRecord;
    text: CalendarTextLook;
    gradient: { angle: number; defaultStyles: StyleRecord; top: Fade; bottom: Fade };
  };
  chip: Record<CalendarChipState, CalendarChipLook>;
  renderWeekDayLabel: (label: string) => string;
};

/**
 * There is one gap fewer than there are cells: three columns with a gap of 4 take 40 * 3 + 4 * 2 =
 * 128. Rows and columns should be at least 1, since 0 would give a negative length of one gap.
 */
const sizeFn =
  ({ xCellGap, yRowGap }: CalendarMatrixSizes): CalendarV3Record['getCalendarSizeFn'] =>
  ({ rows = 5, columns = WEEK_LENGTH } = {}) => ({
    x: dayCell * columns + xCellGap * (columns - 1),
    y: dayCell * rows + yRowGap * (rows - 1),
  });

/**
 * The caller's `container` is spread last, so it can replace any of the base values; the font size
 * is the same for every chip.
 */
export const calendarChip = (container: SxRecord, color: ColorToken, fontWeight: FontWeightKey = 'semiStrong'): CalendarChipLook => ({
  container: { h: 'small', px: 'mini', justifyContent: 'center', alignItems: 'center', br: 'full', minWidth: 'xxLarge', ...container },
  text: { fontWeight, fontSize: 'size80', color },
});

type CalendarV3Look = Pick<CalendarV3Record, 'day' | 'chip' | 'renderWeekDayLabel'> & {
  navigation: { fill: ColorToken; icons: Record<'prev' | 'next', IconForm>; size: ElementSizeKey };
  ink: ColorToken;
  /**
   * `dayCell` is not a brand's choice, because the day styles use the module constant directly and
   * the grid would no longer match them.
   */
  gaps: Omit<CalendarMatrixSizes, 'dayCell'>;
};

export const calendarV3Theme = (
  { palette: { color_01: neutral } }: BrandTokens,
  { day, chip, renderWeekDayLabel, navigation, ink, gaps }: CalendarV3Look,
): CalendarV3Record => {
  const calendarMatrixSizes = { dayCell, ...gaps };
  // Made from the same sizes that the record exposes, so the header's minimum width equals that of
  // a default row of days, gaps included.
  const getCalendarSizeFn = sizeFn(calendarMatrixSizes);
  const surface = { value: neutral[50] };
  // Same neutral as `surface`, so the fade changes in opacity alone.
  const clear = { value: neutral[50], opacity: 0 };
  return {
    day,
    calendarMatrixSizes,
    getCalendarSizeFn,
    header: {
      container: { h: 'xLarge', minWidth: getCalendarSizeFn().x },
      navigation: { ...navigation, fill: { default: navigation.fill, disabled: 'color_01.90' } },
      selectionLabel: { color: ink, fontSize: 'size100', fontWeight: 'strong' },
    },
    weekDaysLabels: {
      container: { height: dayCell, minWidth: dayCell, radius: dayCell, justifyContent: 'center', alignItems: 'center' },
      text: { color: 'color_01.200', fontWeight: 'semiStrong', fontSize: 'size80' },
      gradient: {
        angle: 180,
        defaultStyles: { width: '100%', height: dayCell, position: 'absolute', zIndex: 2, left: 0 },
        top: { colors: [surface, clear], style: { top: -4 } },
        bottom: { colors: [clear, surface], style: { bottom: -4 } },
      },
    },
    chip,
    renderWeekDayLabel,
  };
};
