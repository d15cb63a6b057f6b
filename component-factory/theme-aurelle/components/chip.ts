/*
 * Builds the chip look-up table: layout per size, and colours per light or dark variant,
 * appearance and interaction state. Sizes go through the base shape builders, fed with measures
 * from the tokens. Colours go through two local helpers, the narrower calling the wider, so every
 * state ends in one chipState call. The constants are evaluated top to bottom while the module
 * loads, so helpers and badge looks must stay above the states built from them. Some finished
 * states fill several slots and are then one shared object.
 */
import {
  type ChipRecord,
  chipState,
  type ColorToken,
  defaultChip,
  type PlainColor,
  roundedChip,
  squaredChip,
  type TypographyColorToken,
} from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { borderRadius, palette, space, spacing, spacingNumeric } = tokens;
/**
 * Chip colours index this palette directly, while badge colours name their shades by token string,
 * such as 'color_01.90'.
 */
const neutral = palette.color_01;
/**
 * The gaps between chip parts use these numeric steps; contentPadding of the squared chips reads
 * its steps from spacing instead.
 */
const { s2, s4 } = spacingNumeric;

/**
 * Divider of a squared chip. Only the width varies, shrinking with the chip: 2 at xLarge, 1.8 at
 * large, 1.6 at medium and 1.2 at small.
 */
const bar = (width: number) => ({ width, borderRadius: borderRadius.xSmall });

type BadgeLook = { backgroundColor: ColorToken; contentColor: ColorToken };
const greyBadge: BadgeLook = { backgroundColor: 'color_01.90', contentColor: 'color_01.400' };
/**
 * Differs from the grey badge in its background alone; the content stays on shade 400.
 */
const whiteBadge: BadgeLook = { backgroundColor: 'color_01.50', contentColor: 'color_01.400' };
/**
 * Keeps the grey badge's background but moves the content from shade 400 to 80, close to that
 * background, which mutes the badge in the light primary and secondary disabled states.
 */
const paleBadge: BadgeLook = { backgroundColor: 'color_01.90', contentColor: 'color_01.80' };

/**
 * Names the colours of one state by position. The ink colours both icon and divider, so the two
 * cannot differ. An omitted label reaches chipState as undefined, leaving the text colour to that
 * builder. Border, background and ink share a type, so swapping them still compiles.
 */
const state = (border: PlainColor, background: PlainColor | undefined, ink: PlainColor, badge: BadgeLook, label?: TypographyColorToken) =>
  chipState({ border, background, icon: ink, divider: ink, badge, label });
/**
 * Uses one colour for border and background, so the outline merges into the fill:
 * surface(neutral[80], greyBadge) gives border 80, background 80 and ink 400, with no label
 * colour.
 */
const surface = (color: PlainColor, badge: BadgeLook) => state(color, color, neutral[400], badge);

/**
 * No background is given, just a border. Light primary uses this same object for default and
 * focused, so a change here moves both.
 */
const outlined = state(neutral[90], undefined, neutral[400], greyBadge);
/**
 * Dark fill with shade 50 ink, shared by the selected state of all three light appearances; the
 * label colour is set explicitly to suit it.
 */
const inverse = state(neutral[400], neutral[400], neutral[50], whiteBadge, 'primary-dark');
/**
 * Disabled look shared by the dark secondary and tertiary chips. Its badge reverses the chip's
 * shades: the chip has ink 100 on 200, the badge content 200 on 100.
 */
const dimmed = state(
  neutral[200],
  neutral[200],
  neutral[100],
  { backgroundColor: 'color_01.100', contentColor: 'color_01.200' },
  'interaction-03-90',
);

/**
 * Within a size, the default and rounded chips keep the same height, so change both numbers
 * together. Squared chips exist from xLarge down to small; the two largest sizes define none.
 * Rounded corners step from small to xSmall below height 56, while default corners hold small down
 * to height 40 and then drop to xxxSmall. Labels may differ inside one size: at small, rounded
 * uses 'microcopy-25-03' and the other two 'microcopy-75-07'.
 */
export const ChipTheme: ChipRecord = {
  sizes: {
    xxxLarge: {
      default: defaultChip({
        height: 64,
        padding: space('s0', 's7'),
        borderRadius: borderRadius.small,
        icon: { size: 'small' },
        label: 'subtitle-100-03',
        badge: 'small',
        gap: s4,
      }),
      rounded: roundedChip(64, borderRadius.small, 'subtitle-100-03'),
    },
    xxLarge: {
      default: defaultChip({
        height: 56,
        padding: space('s0', 's7'),
        borderRadius: borderRadius.small,
        icon: { size: 'xSmall', mode: 'full' },
        label: 'subtitle-100-03',
        badge: 'xSmall',
        gap: s2,
      }),
      rounded: roundedChip(56, borderRadius.small, 'subtitle-100-03'),
    },
    xLarge: {
      default: defaultChip({
        height: 48,
        padding: space('s0', 's6'),
        borderRadius: borderRadius.small,
        icon: { size: 'xSmall' },
        label: 'subtitle-100-03',
        badge: 'xSmall',
        gap: s2,
      }),
      rounded: roundedChip(48, borderRadius.xSmall, 'subtitle-100-03'),
      squared: squaredChip({
        padding: space('s7', 's7', 's7', 's5'),
        borderRadius: borderRadius.xxxSmall,
        contentPadding: spacing.s5,
        contentHeight: 54,
        label: 'subtitle-100-03',
        divider: bar(2),
      }),
    },
    large: {
      default: defaultChip({
        height: 40,
        padding: space('s0', 's6'),
        borderRadius: borderRadius.small,
        icon: { size: 'xSmall' },
        label: 'body-100-03',
        badge: 'xSmall',
        gap: s2,
      }),
      rounded: roundedChip(40, borderRadius.xSmall, 'body-100-03'),
      squared: squaredChip({
        padding: space('s6', 's6', 's6', 's4'),
        borderRadius: borderRadius.micro,
        contentPadding: spacing.s4,
        contentHeight: 42,
        label: 'body-100-03',
        divider: bar(1.8),
      }),
    },
    medium: {
      default: defaultChip({
        height: 32,
        padding: space('s0', 's5'),
        borderRadius: borderRadius.xxxSmall,
        icon: { size: 'xxxSmall' },
        label: 'body-75-03',
        badge: 'xxSmall',
        gap: s2,
      }),
      rounded: roundedChip(32, borderRadius.xSmall, 'body-75-03'),
      squared: squaredChip({
        padding: space('s5', 's5', 's5', 's3'),
        borderRadius: borderRadius.micro,
        contentPadding: spacing.s3,
        contentHeight: 34,
        label: 'microcopy-100-03',
        divider: bar(1.6),
      }),
    },
    small: {
      default: defaultChip({
        height: 24,
        padding: space('s0', 's5'),
        borderRadius: borderRadius.xxxSmall,
        icon: { size: 'xxxSmall' },
        label: 'microcopy-75-07',
        badge: 'xxSmall',
        gap: s2,
      }),
      rounded: roundedChip(24, borderRadius.xSmall, 'microcopy-25-03'),
      squared: squaredChip({
        padding: space('s4', 's4', 's4', 's2'),
        borderRadius: borderRadius.micro,
        contentPadding: spacing.s2,
        contentHeight: 32,
        label: 'microcopy-75-07',
        divider: bar(1.2),
      }),
    },
  },
  variants: {
    light: {
      primary: {
        default: outlined,
        hover: surface(neutral[80], greyBadge),
        pressed: surface(neutral[90], whiteBadge),
        selected: inverse,
        disabled: state(neutral[90], undefined, neutral[90], paleBadge, 'interaction-02-100'),
        focused: outlined,
      },
      secondary: {
        default: surface(neutral[70], greyBadge),
        hover: surface(neutral[80], greyBadge),
        pressed: surface(neutral[90], whiteBadge),
        selected: inverse,
        disabled: state('transparent', neutral[70], neutral[90], paleBadge, 'interaction-02-100'),
        focused: surface(neutral[70], greyBadge),
      },
      tertiary: {
        default: surface(neutral[90], whiteBadge),
        hover: surface(neutral[70], whiteBadge),
        pressed: surface(neutral[90], whiteBadge),
        selected: inverse,
        disabled: state('transparent', neutral[70], neutral[50], whiteBadge, 'primary-dark'),
        focused: surface(neutral[90], whiteBadge),
      },
    },
    dark: {
      primary: {
        default: state(neutral[50], 'transparent', neutral[50], whiteBadge, 'primary-dark'),
        hover: surface(neutral[80], greyBadge),
        pressed: surface(neutral[90], whiteBadge),
        selected: surface(neutral[80], greyBadge),
        disabled: state(
          neutral[200],
          'transparent',
          neutral[200],
          { backgroundColor: 'color_01.200', contentColor: 'color_01.100' },
          'secondary-light',
        ),
        focused: state(neutral[50], neutral[400], neutral[50], whiteBadge, 'primary-dark'),
      },
      secondary: {
        default: surface(neutral[50], greyBadge),
        hover: surface(neutral[80], greyBadge),
        pressed: surface(neutral[90], greyBadge),
        selected: surface(neutral[80], greyBadge),
        disabled: dimmed,
        focused: surface(neutral[50], greyBadge),
      },
      tertiary: {
        default: surface(neutral[90], whiteBadge),
        hover: surface(neutral[70], whiteBadge),
        pressed: surface(neutral[90], whiteBadge),
        selected: surface(neutral[70], whiteBadge),
        disabled: dimmed,
        focused: surface(neutral[90], whiteBadge),
      },
    },
  },
  outline: { outlineOffset: 1, outlineStyle: 'solid', outlineWidth: 1 },
};
