/*
 * Builds the look of a round button that carries a title beside its icon or number. Small helpers
 * shape the pieces: one assembles a complete state, others wrap a text level, a text colour or a
 * background, and one derives the container from a height. The builder combines them into measures
 * by size and states by variant and appearance, reusing whole state objects where looks coincide.
 * The caller supplies the shadow, which is used by the light tertiary default alone.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { ElementSizeKey, PlainColor, ShadowToken, SpacingToken, TypographyColorLevel } from '../tokens.ts';
import type { TextLook } from './looks.ts';
import { overshoot } from './overshoot.ts';

export type RoundButtonExpandedSize = 'small' | 'medium' | 'large';
export type RoundButtonExpandedVariant = 'light' | 'dark';
export type RoundButtonExpandedAppearance = 'primary' | 'secondary' | 'tertiary';
export type RoundButtonExpandedStatus = 'default' | 'hit' | 'disabled';

export type RoundButtonExpandedMeasures = {
  margins: { titleHorizontalMargin: SpacingToken; iconHorizontalMargin: SpacingToken };
  /**
   * The text look is optional because the large size defines none, so a number shown there gets no
   * look from this record.
   */
  icon: { composedIcon: { size: ElementSizeKey; mode: 'inner' | 'full' }; text?: TextLook };
  title: TextLook;
  buttonContainer: StyleRecord;
};
export type RoundButtonExpandedState = {
  icon: { composedIcon: { fill: PlainColor }; text: { color: PlainColor } };
  title: TextLook;
  buttonContainer: StyleRecord;
};

export type RoundButtonExpandedRecord = {
  animation: { duration: number; easing: typeof overshoot };
  sizes: Record<RoundButtonExpandedSize, RoundButtonExpandedMeasures>;
  variants: Record<
    RoundButtonExpandedVariant,
    Record<RoundButtonExpandedAppearance, Record<RoundButtonExpandedStatus, RoundButtonExpandedState>>
  >;
  /** The circle of a number that stands out. */
  iconContrastVariant: Record<RoundButtonExpandedVariant, { color: PlainColor; backgroundColor: PlainColor }>;
};

/**
 * One ink colours both the icon and the number. The border colour is required even when nothing
 * should show; such states pass transparent, which keeps the 2 wide border in the layout. The
 * container is spread last, so a borderColor inside it would override the argument.
 */
const state = (ink: PlainColor, title: TextLook, borderColor: PlainColor, container?: StyleRecord): RoundButtonExpandedState => ({
  icon: { composedIcon: { fill: ink }, text: { color: ink } },
  title,
  buttonContainer: { borderColor, ...container },
});
/**
 * A title gets its colour in one of two ways: by a named level here, or by a raw colour through
 * the next helper, which suits shades such as a translucent white that are built on the spot.
 */
const level = (colorsLevel: TypographyColorLevel) => ({ colorsLevel });
const inColor = (color: PlainColor) => ({ alternativeStyleProperties: { color } });
const fill = (backgroundColor: PlainColor) => ({ backgroundColor });

export const roundButtonExpandedTheme = (
  { palette, spacing }: Pick<BrandTokens, 'palette' | 'spacing'>,
  shadow: ShadowToken,
): RoundButtonExpandedRecord => {
  const { color_01: neutral, color_02: brand, color_09: slate } = palette;
  // The const assertion keeps the template type of the padding, which would otherwise widen to
  // string.
  const narrow = { padding: `0 ${spacing.s2}` } as const;
  // Spread into each size, so all three refer to the same margins object. The values are spacing
  // token names, not resolved lengths like the padding above.
  const shared = { margins: { titleHorizontalMargin: 's6', iconHorizontalMargin: 's3' } } as const;
  // Half the height as radius makes the ends full semicircles: a height of 32 gives 16, and 56
  // gives 28. Deriving it keeps the shape right when a height changes.
  const pill = (height: number): StyleRecord => ({
    height,
    borderRadius: height / 2,
    borderWidth: 2,
    borderStyle: 'solid',
    alignItems: 'center',
    justifyContent: 'space-between',
  });

  // Serves as the disabled state of both light primary and light tertiary; an edit here reaches
  // both.
  const lightOff = state(neutral[90], level('neutralSecondary'), 'transparent', fill(neutral[80]));
  // Two hex digits appended to a six-digit shade set its alpha: 33 is 51 of 255, or 20%. Further
  // down, 1A gives about 10% and B3 about 70%. A shade in another notation would not yield a valid
  // colour.
  const faint = `${neutral[50]}33` as const;
  const fainter = `${neutral[90]}33` as const;
  // Dark primary and dark tertiary both point to this one object, so they look the same in each
  // status; to tell them apart, give one its own states instead of mutating this.
  const white = {
    default: state(brand[100], level('secondary'), 'transparent', fill(neutral[50])),
    hit: state(neutral[400], level('primary'), 'transparent', fill(`${neutral[50]}B3`)),
    disabled: state(faint, inColor(faint), 'transparent', fill(`${neutral[80]}33`)),
  };

  // The large container spreads the narrow padding over the pill, while the smaller sizes apply
  // that padding to the number's text. Secondary default states pass no container, so they set no
  // background and show as outlines.
  return {
    animation: { duration: 500, easing: overshoot },
    sizes: {
      small: {
        ...shared,
        icon: {
          composedIcon: { size: 'xxSmall', mode: 'full' },
          text: { appearance: 'microcopy-100-03', alternativeStyleProperties: narrow },
        },
        title: { appearance: 'microcopy-100-03' },
        buttonContainer: pill(32),
      },
      medium: {
        ...shared,
        icon: {
          composedIcon: { size: 'xSmall', mode: 'full' },
          text: { appearance: 'microcopy-100-04', alternativeStyleProperties: narrow },
        },
        title: { appearance: 'microcopy-100-04' },
        buttonContainer: pill(40),
      },
      large: {
        ...shared,
        icon: { composedIcon: { size: 'small', mode: 'full' } },
        title: { appearance: 'body-100-04', alternativeStyleProperties: { padding: spacing.s4 } },
        buttonContainer: { ...pill(56), ...narrow },
      },
    },
    variants: {
      light: {
        primary: {
          default: state(neutral[50], level('backDarkPrimary'), 'transparent', fill(brand[100])),
          hit: state(neutral[50], level('backDarkPrimary'), 'transparent', fill(brand[200])),
          disabled: lightOff,
        },
        secondary: {
          default: state(brand[100], level('secondary'), brand[100]),
          hit: state(brand[100], level('secondary'), brand[100], fill(`${brand[100]}1A`)),
          disabled: state(neutral[90], level('neutralSecondary'), neutral[90]),
        },
        tertiary: {
          default: state(slate[300], inColor(slate[300]), 'transparent', { ...fill(neutral[50]), ...shadow }),
          hit: state(slate[300], inColor(slate[300]), 'transparent', fill(neutral[70])),
          disabled: lightOff,
        },
      },
      dark: {
        primary: white,
        secondary: {
          default: state(neutral[50], level('backDarkPrimary'), neutral[50]),
          hit: state(neutral[50], level('backDarkPrimary'), neutral[50], fill(faint)),
          disabled: state(fainter, inColor(fainter), fainter, fill(neutral[400])),
        },
        tertiary: white,
      },
    },
    iconContrastVariant: {
      light: { color: neutral[50], backgroundColor: brand[100] },
      dark: { color: neutral[400], backgroundColor: neutral[50] },
    },
  };
};
