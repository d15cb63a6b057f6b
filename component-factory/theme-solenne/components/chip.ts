/*
 * Assembles the chip theme from four sizes and from light and dark variants, each with a primary
 * and a secondary appearance in six states. States that several appearances share are built once
 * at the top and referenced; the others are written in place. A focused state is the matching
 * hover state plus an outline colour, while the outline's width, style and offset are set once for
 * the whole theme.
 */
import { type ChipRecord, chipState, defaultChip, ElementSizeObject, roundedChip, squaredChip } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { borderRadius, palette, space, spacing, spacingNumeric } = tokens;
const { color_01: neutral, color_02: brand } = palette;

/**
 * Common base of the squared chips, which add their own padding and label. Small and xSmall also
 * pass a contentHeight, 52 and 40; medium passes none.
 */
const tile = { borderRadius: borderRadius.micro, contentPadding: spacing.s4, divider: { width: 2, borderRadius: borderRadius.xSmall } };

/**
 * Used by the secondary appearance in both variants, for hover and as the base of focused. The
 * badge content has the same color_02 shade, 200, as the chip's background, so it looks cut out of
 * the badge.
 */
const hover = chipState({
  border: 'transparent',
  background: brand[200],
  icon: neutral[50],
  label: 'primary-dark',
  badge: { backgroundColor: 'color_01.50', contentColor: 'color_02.200' },
  divider: neutral[50],
});
/** On the brand's colour only white can be read. */
const onBrand = {
  background: brand[100],
  icon: neutral[50],
  label: 'primary-dark',
  badge: { backgroundColor: 'color_01.50', contentColor: 'color_02.100' },
} as const;
/**
 * onBrand has no border or divider, so each state built from it has to give both. This one serves
 * the secondary appearance in light and dark; the primary selected states pass brand[100] as
 * divider, and the dark one also a neutral[500] border.
 */
const selected = chipState({ ...onBrand, border: 'transparent', divider: neutral[50] });
/**
 * All four disabled states point to this object, so a disabled chip looks the same in either
 * variant and appearance, and an edit here reaches all of them.
 */
const disabled = chipState({
  border: 'transparent',
  background: neutral[90],
  icon: neutral[50],
  label: 'primary-dark',
  badge: { backgroundColor: 'color_01.50', contentColor: 'color_01.90' },
  divider: neutral[50],
});
/**
 * Serves only the light primary appearance, for hover and, with an outline added, for focused. No
 * contentColor is given for the badge, so that choice is left to chipState.
 */
const lightHover = chipState({
  border: brand[200],
  background: 'transparent',
  icon: brand[200],
  label: 'feedback-info-200',
  badge: { backgroundColor: 'color_02.200' },
  divider: brand[200],
});
/**
 * Dark counterpart of lightHover: border, background and badge background stay the same, while the
 * icon, label and divider change and the badge content gets an explicit colour.
 */
const darkHover = chipState({
  border: brand[200],
  background: 'transparent',
  icon: neutral[50],
  label: 'primary-dark',
  badge: { backgroundColor: 'color_02.200', contentColor: 'color_01.50' },
  divider: brand[100],
});
/**
 * Holds only the colour; width, style and offset come from the outline entry at the end of
 * ChipTheme. It is spread over a finished state, so it adds the outline key and leaves the state's
 * other colours alone. The dark variant uses neutral[50] instead, to stand out from a dark
 * surface.
 */
const onLight = { outline: { outlineColor: neutral[500] } };
const onDark = { outline: { outlineColor: neutral[50] } };

/**
 * In each size the first argument of roundedChip repeats the default chip's height, 48, 40, 32 or
 * 24, so the two have to be changed together to stay equal. Large has no squared chip. Its padding
 * is put together by hand from ElementSizeObject, so the px unit has to be appended there, while
 * the other sizes get theirs from space. Default states that leave out icon, label or badge, as
 * light primary does, rely on what chipState does without them.
 */
export const ChipTheme: ChipRecord = {
  sizes: {
    large: {
      default: defaultChip({
        height: 48,
        padding: `0 ${ElementSizeObject.xxSmall}px`,
        borderRadius: borderRadius.xSmall,
        icon: { size: 'xSmall' },
        label: 'body-200-01',
        badge: 'xSmall',
        gap: spacingNumeric.s4,
        endGap: spacingNumeric.s6,
      }),
      rounded: roundedChip(48, borderRadius.xSmall, 'body-100-06'),
    },
    medium: {
      default: defaultChip({
        height: 40,
        padding: space('s0', 's6'),
        borderRadius: borderRadius.xSmall,
        icon: { size: 'xxSmall' },
        label: 'body-100-01',
        badge: 'xxSmall',
        gap: spacingNumeric.s4,
        endGap: spacingNumeric.s5,
      }),
      rounded: roundedChip(40, borderRadius.xSmall, 'microcopy-100-06'),
      squared: squaredChip({ ...tile, padding: space('s4', 's5', 's4', 's5'), label: 'subtitle-200-05' }),
    },
    small: {
      default: defaultChip({
        height: 32,
        padding: space('s0', 's5'),
        borderRadius: borderRadius.xSmall,
        icon: { size: 'xxxSmall' },
        label: 'microcopy-100-01',
        badge: 'xxxSmall',
        gap: spacingNumeric.s2,
        endGap: spacingNumeric.s4,
      }),
      rounded: roundedChip(32, borderRadius.xSmall, 'microcopy-75-06'),
      squared: squaredChip({ ...tile, padding: space('s4', 's5', 's4', 's5'), contentHeight: 52, label: 'body-100-01' }),
    },
    xSmall: {
      default: defaultChip({
        height: 24,
        padding: space('s0', 's4'),
        borderRadius: borderRadius.xSmall,
        icon: { size: 'mini' },
        label: 'microcopy-75-01',
        badge: 'mini',
        gap: spacingNumeric.s2,
        endGap: spacingNumeric.s4,
      }),
      rounded: roundedChip(24, borderRadius.xSmall, 'microcopy-25-05'),
      squared: squaredChip({ ...tile, padding: space('s4', 's4', 's4', 's5'), contentHeight: 40, label: 'microcopy-75-01' }),
    },
  },
  variants: {
    light: {
      primary: {
        default: chipState({ border: neutral[90], background: 'transparent', divider: brand[100] }),
        hover: lightHover,
        pressed: chipState({
          border: neutral[500],
          background: 'transparent',
          icon: neutral[500],
          badge: { backgroundColor: 'color_01.500' },
          divider: neutral[500],
        }),
        selected: chipState({ ...onBrand, border: 'transparent', divider: brand[100] }),
        focused: { ...lightHover, ...onLight },
        disabled,
      },
      secondary: {
        default: chipState({
          border: 'transparent',
          background: brand[50],
          icon: neutral[200],
          label: 'secondary-200-light',
          badge: { backgroundColor: 'color_02.100' },
          divider: brand[100],
        }),
        hover,
        pressed: chipState({
          border: 'transparent',
          background: neutral[500],
          icon: neutral[50],
          label: 'primary-dark',
          badge: { backgroundColor: 'color_01.50', contentColor: 'color_01.500' },
          divider: neutral[50],
        }),
        selected,
        focused: { ...hover, ...onLight },
        disabled,
      },
    },
    dark: {
      primary: {
        default: chipState({
          border: neutral[50],
          background: 'transparent',
          icon: neutral[50],
          label: 'primary-dark',
          badge: { backgroundColor: 'color_02.100', contentColor: 'color_01.50' },
          divider: brand[100],
        }),
        hover: darkHover,
        pressed: chipState({
          border: brand[100],
          background: 'transparent',
          icon: brand[100],
          label: 'link-default-light',
          badge: { backgroundColor: 'color_02.100', contentColor: 'color_01.50' },
          divider: brand[100],
        }),
        selected: chipState({ ...onBrand, border: neutral[500], divider: brand[100] }),
        focused: { ...darkHover, ...onDark },
        disabled,
      },
      secondary: {
        default: chipState({
          border: 'transparent',
          background: neutral[50],
          icon: neutral[500],
          label: 'primary-light',
          badge: { backgroundColor: 'color_02.100', contentColor: 'color_01.50' },
          divider: brand[100],
        }),
        hover,
        pressed: chipState({
          border: 'transparent',
          background: neutral[50],
          icon: brand[100],
          label: 'link-default-light',
          badge: { backgroundColor: 'color_02.100', contentColor: 'color_01.50' },
          divider: brand[100],
        }),
        selected,
        focused: { ...hover, ...onDark },
        disabled,
      },
    },
  },
  outline: { outlineOffset: 1, outlineStyle: 'solid', outlineWidth: 1 },
};
