/*
 * Builds button sizes and colour variants. Sizes pass through one helper that sorts flat measures
 * into the nested shape the theme needs. Colours start as sets of inks, one per state, and a look
 * (filled, outlined or bare) turns each ink into a button state. The light primary is written out
 * by hand because its background changes between states while its ink stays.
 */
import {
  type ButtonMeasures,
  type ButtonRecord,
  type ButtonState,
  buttonState,
  type ElementSizeKey,
  type LengthText,
  type PlainColor,
  type PxText,
  type TypographyAppearance,
  type TypographyColorToken,
} from '@component-factory/base/theme';
import { omit } from 'es-toolkit';
import { tokens } from '#tokens/index.ts';

const { palette, space, spacing } = tokens;
const { color_01: neutral, color_02: brand } = palette;

/**
 * Height, padding and borderWidth are not named in the helper below; they reach the container
 * styles through its rest parameter. A new field would land there too unless the helper takes it
 * out by name.
 */
type Measures = {
  height: number;
  padding: LengthText;
  borderWidth: number;
  contentHeight: number;
  icon: ElementSizeKey;
  animation: PxText;
  /**
   * The medium and small sizes leave this out and get the s4 spacing; the larger ones pass s5.
   */
  animationMargin?: PxText;
  text: TypographyAppearance;
  uppercase: TypographyAppearance;
};
/**
 * The 100px radius exceeds half of even the tallest button (64 / 2 = 32), so the ends are fully
 * round at each size.
 */
const size = ({
  contentHeight,
  icon,
  animation,
  animationMargin = spacing.s4,
  text,
  uppercase,
  ...container
}: Measures): ButtonMeasures => ({
  container: {
    root: { styles: { ...container, borderRadius: '100px', borderStyle: 'solid' } },
    web: { styles: { position: 'relative' } },
    native: { styles: { maxWidth: '300px' } },
  },
  content: { root: { styles: { height: contentHeight } } },
  text: { root: { props: { appearance: text } } },
  textAppearanceUppercase: uppercase,
  icon,
  iconMode: 'full',
  iconMargins: spacing.s2,
  labelGap: spacing.s2,
  lottie: {
    animation: { root: { styles: { height: animation, width: animation } } },
    containerProps: { marginLeft: animationMargin },
  },
});

/**
 * One ink in two forms: a palette value for icon and border, and a token name for the text. The
 * type does not tie them together, so a change to one usually needs a matching change to the
 * other.
 */
type Ink = readonly [color: PlainColor, colorToken: TypographyColorToken];
/**
 * Focused is absent because it is derived from hover.
 */
type Inks = Record<'default' | 'hover' | 'pressed' | 'disabled', Ink>;

/**
 * The border repeats the background instead of being dropped, so a filled button keeps the same
 * box as an outlined one.
 */
const filled = (background: PlainColor, icon: PlainColor, colorToken: TypographyColorToken) =>
  buttonState({ backgroundColor: background, borderColor: background }, icon, { colorToken });
const outlined = (...[color, colorToken]: Ink) =>
  buttonState({ backgroundColor: 'transparent', borderColor: color }, color, { colorToken });
/**
 * A transparent border still takes up its width, so ghost labels line up with those of outlined
 * buttons of the same size.
 */
const bare = (...[color, colorToken]: Ink) =>
  buttonState({ backgroundColor: 'transparent', borderColor: 'transparent' }, color, { colorToken });

/**
 * The rest object holds just the default ink: "default" is a reserved word and cannot be a
 * variable name, so it is read as a property. Focused reuses the hover ink, which means a hover
 * change alters both.
 */
const states = (look: (...ink: Ink) => ButtonState, { hover, pressed, disabled, ...inks }: Inks) => ({
  default: look(...inks.default),
  hover: look(...hover),
  pressed: look(...pressed),
  focused: look(...hover),
  disabled: look(...disabled),
});

const onLight: Inks = {
  default: [brand[100], 'interaction-01-100'],
  hover: [brand[300], 'interaction-01-300'],
  pressed: [brand[200], 'interaction-01-200'],
  disabled: [neutral[90], 'interaction-02-100'],
};
const onDark: Inks = {
  default: [neutral[50], 'primary-dark'],
  hover: [neutral[100], 'interaction-03-90'],
  pressed: [neutral[80], 'interaction-03-60'],
  disabled: [neutral[300], 'interaction-02-300'],
};
/**
 * Starts in white like the dark set, but hover and pressed keep the brand shades of the light set.
 * Disabled takes the pressed ink, brand[200], instead of a grey.
 */
const onBrand: Inks = { ...onLight, default: onDark.default, disabled: onLight.pressed };

/**
 * The ink pair spreads into the last two parameters, giving a neutral[70] background with a
 * neutral[90] icon. Light primary and the white button share this one state.
 */
const disabled = filled(neutral[70], ...onLight.disabled);
/**
 * The background stays neutral[50] while the brand ink changes by state. Disabled has to follow
 * the spread, or the white disabled state from the helper would remain.
 */
const whiteButton = { ...states((...ink) => filled(neutral[50], ...ink), onLight), disabled };

/**
 * Light outline leaves out focused on purpose of its type's optional state, while the ghost keeps
 * it. Dark ghost changes just the text token of its default ink; the icon stays neutral[50]. The
 * dark and brand variants refer to the same primary object.
 */
export const ButtonTheme: ButtonRecord = {
  fixedButtonWidth: 300,
  animations: { fade: { duration: 300 } },
  size: {
    xxLarge: size({
      height: 64,
      padding: space('s5', 's8'),
      borderWidth: 2,
      contentHeight: 32,
      icon: 'small',
      animation: '32px',
      animationMargin: spacing.s5,
      text: 'subtitle-100-04',
      uppercase: 'body-100-08',
    }),
    xLarge: size({
      height: 56,
      padding: space('s5', 's8'),
      borderWidth: 2,
      contentHeight: 32,
      icon: 'small',
      animation: '32px',
      animationMargin: spacing.s5,
      text: 'body-200-04',
      uppercase: 'body-200-08',
    }),
    large: size({
      height: 48,
      padding: space('s4', 's7'),
      borderWidth: 1.8,
      contentHeight: 32,
      icon: 'small',
      animation: '24px',
      animationMargin: spacing.s5,
      text: 'body-100-04',
      uppercase: 'body-100-08',
    }),
    medium: size({
      height: 40,
      padding: space('s4', 's7'),
      borderWidth: 1.4,
      contentHeight: 24,
      icon: 'xSmall',
      animation: '16px',
      text: 'body-100-03',
      uppercase: 'body-100-06',
    }),
    small: size({
      height: 32,
      padding: space('s2', 's6'),
      borderWidth: 1.2,
      contentHeight: 24,
      icon: 'xSmall',
      animation: '12px',
      text: 'microcopy-100-03',
      uppercase: 'microcopy-100-07',
    }),
  },
  variants: {
    light: {
      primary: {
        default: filled(brand[100], neutral[50], 'primary-dark'),
        hover: filled(brand[300], neutral[50], 'primary-dark'),
        pressed: filled(brand[200], neutral[50], 'primary-dark'),
        focused: filled(brand[300], neutral[50], 'primary-dark'),
        disabled,
      },
      outline: omit(states(outlined, onLight), ['focused']),
      ghost: states(bare, onLight),
    },
    dark: {
      primary: whiteButton,
      outline: states(outlined, onDark),
      ghost: states(bare, { ...onDark, default: [neutral[50], 'interaction-02-50'] }),
    },
    brand: { primary: whiteButton, outline: states(outlined, onBrand), ghost: states(bare, onBrand) },
  },
};
