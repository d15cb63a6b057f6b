/*
 * Assembles the button record from sizes and from states per surface, light or dark, and per
 * appearance. Size constants are spread into the size helper, and small colour helpers feed
 * buttonState. States used more than once are built beforehand and shared by reference, with
 * withFocusOutline deriving the focused ones from them. On the light surface the accent deepens
 * from level 100 at rest to 200 on hover and 300 when pressed.
 */
import {
  type ButtonMeasures,
  type ButtonRecord,
  type ButtonState,
  buttonState,
  type PlainColor,
  type PxText,
  type TypographyAppearance,
} from '@component-factory/base/theme';
import type { StyleRecord } from '@component-factory/base/styles';
import { tokens } from '#tokens/index.ts';

const { borderRadius, palette, spacing } = tokens;
const { color_01: neutral, color_03: accent } = palette;

/**
 * A square animation taken out of the layout flow and pinned by its distance from the right edge,
 * so showing it does not move the label.
 */
const lottie = (side: PxText, right: PxText): ButtonMeasures['lottie'] => ({
  animation: { root: { styles: { height: side, width: side } } },
  containerProps: { position: 'absolute', right },
});
type Measures = Omit<ButtonMeasures, 'container' | 'text'> & { root: StyleRecord; native?: StyleRecord; appearance: TypographyAppearance };
/**
 * Takes root, native and appearance out and passes the other measures through unchanged. Without a
 * native style that key is left out altogether. The relative position on the web makes the button
 * the frame from which the absolutely placed animation measures its right distance.
 */
const size = ({ root, native, appearance, ...measures }: Measures): ButtonMeasures => ({
  ...measures,
  container: { root: { styles: root }, ...(native && { native: { styles: native } }), web: { styles: { position: 'relative' } } },
  text: { root: { props: { appearance } } },
});
const narrow = { maxWidth: '300px' } as const;
/**
 * The literal types kept by 'as const' let values such as 'xSmall' still fit ButtonMeasures after
 * a spread. The spread is shallow: medium gives its own content, so the web minimum of 180px
 * disappears and 72px on the root applies instead.
 */
const wide = {
  native: narrow,
  content: { web: { styles: { minWidth: '180px' } } },
  appearance: 'subtitle-100-02',
  icon: 'xSmall',
  iconMargins: spacing.s4,
  labelGap: spacing.s2,
  lottie: lottie('30px', spacing.s5),
} as const;
const slim = {
  content: { root: { styles: { minWidth: '36px' } } },
  iconMargins: spacing.s2,
  labelGap: '4px',
  lottie: lottie('10px', spacing.s1),
} as const;
/**
 * Here the maximum width of 300px is part of the root style, while the wide sizes set it for
 * native alone.
 */
const slimBox = { borderRadius: borderRadius.xxSmall, border: '1px solid transparent', padding: '0 12px', ...narrow } as const;

const plain = { backgroundColor: 'transparent' } as const;
const fill = (color: PlainColor) => ({ backgroundColor: color });
/**
 * Colours the border as well as the ground; fill leaves the border as the size set it,
 * transparent. That border takes up its width even when unseen, so outlined and filled buttons
 * keep the same box.
 */
const paint = (color: PlainColor) => ({ backgroundColor: color, borderColor: color });
const ring = (color: PlainColor) => ({ ...plain, borderColor: color });
const inColor = (color: PlainColor) => ({ alternativeStyleProperties: { color } });

/**
 * Returns a copy, because the state passed in also serves elsewhere: lightPrimary is default and
 * hover too. Existing styles are spread first, so the outline wins over one already there. The web
 * form is marked important to beat other outline rules, and the root form spells out the parts,
 * with a gap of 2px between button and ring.
 */
const withFocusOutline = (state: ButtonState, color: PlainColor): ButtonState => ({
  ...state,
  container: {
    ...state.container,
    web: { styles: { ...state.container.web?.styles, outline: `solid 2px ${color} !important` } },
    root: {
      styles: {
        ...state.container.root?.styles,
        outlineColor: color,
        outlineStyle: 'solid',
        outlineWidth: '2px',
        outlineOffset: '2px',
      },
    },
  },
});

/**
 * Carries its hover and active colours as web rules, which is why the same object can stand for
 * both the default and the hover state.
 */
const lightPrimary = buttonState(
  fill(accent[100]),
  neutral[50],
  { colorsLevel: 'backDarkPrimary' },
  { web: { '&:active': fill(accent[300]), '&:hover': fill(accent[200]) } },
);
/**
 * Shared by the default and hover states of the light outline button, so the pointer gives the
 * same colours in either.
 */
const lightOutlineOnPage = { '&:active': paint(accent[300]), '&:hover': paint(accent[200]) };
const lightOutlineHover = buttonState(paint(accent[200]), neutral[50], inColor(neutral[50]), { web: lightOutlineOnPage });
const tintedContent = { web: { styles: { color: accent[200] } } };
const lightGhostHover = buttonState(fill(accent[200]), neutral[50], { colorToken: 'primary-dark' }, { content: tintedContent });

/**
 * Uses paint where the light version uses fill, so the border changes along with the ground on
 * hover and press.
 */
const darkPrimary = buttonState(paint(accent[100]), neutral[50], inColor(neutral[50]), {
  web: { '&:hover': paint(accent[200]), '&:active': paint(accent[300]) },
});
/**
 * Outline and ghost buttons on dark turn into the same white button with accent text on hover;
 * whitePressed differs from it just in its greyer ground, neutral[70].
 */
const whiteHover = buttonState(paint(neutral[50]), accent[200], inColor(accent[200]));
const whitePressed = buttonState(paint(neutral[70]), accent[200], inColor(accent[200]));

/**
 * Focus rings contrast with the surface: neutral[500] on light, neutral[50] on dark. For outline
 * and ghost the focused state starts from the hover state and not from the default, so a focused
 * button is already filled. Padding narrows with the size, from 32px at xLarge through 24px and
 * 16px to 12px for the two smallest.
 */
export const ButtonTheme: ButtonRecord = {
  animations: { fade: { duration: 1000 } },
  size: {
    xLarge: size({
      ...wide,
      root: { height: '56px', borderRadius: borderRadius.small, border: '2px solid transparent', padding: '0 32px' },
    }),
    large: size({
      ...wide,
      root: { height: '48px', borderRadius: '28px', border: '2px solid transparent', padding: '0 24px' },
    }),
    medium: size({
      ...wide,
      root: { height: '40px', borderRadius: borderRadius.xSmall, border: '1px solid transparent', padding: '0 16px' },
      content: { root: { styles: { minWidth: '72px' } } },
      labelGap: '4px',
      lottie: lottie('15px', spacing.s2),
    }),
    small: size({ ...slim, root: { height: '32px', ...slimBox }, appearance: 'microcopy-100-02', icon: 'xSmall' }),
    xSmall: size({ ...slim, root: { height: '24px', ...slimBox }, appearance: 'microcopy-75-02', icon: 'xxSmall' }),
  },
  variants: {
    light: {
      primary: {
        default: lightPrimary,
        pressed: buttonState(
          fill(accent[300]),
          neutral[50],
          { colorsLevel: 'backDarkPrimary' },
          { content: { web: { styles: { color: neutral[50] } } } },
        ),
        disabled: buttonState(fill(neutral[60]), neutral[80], { colorsLevel: 'disabled' }),
        hover: lightPrimary,
        focused: withFocusOutline(lightPrimary, neutral[500]),
      },
      outline: {
        default: buttonState(ring(accent[100]), accent[100], inColor(accent[100]), { web: lightOutlineOnPage }),
        pressed: buttonState(paint(accent[300]), neutral[50], inColor(neutral[50])),
        disabled: buttonState(ring(neutral[80]), neutral[80], inColor(neutral[80])),
        hover: lightOutlineHover,
        focused: withFocusOutline(lightOutlineHover, neutral[500]),
      },
      ghost: {
        default: buttonState(
          plain,
          accent[100],
          { colorToken: 'interaction-01-100' },
          { web: { '&:active': fill(accent[300]), '&:hover': fill(accent[200]) } },
        ),
        pressed: buttonState(fill(accent[300]), neutral[50], { colorToken: 'primary-dark' }, { content: tintedContent }),
        disabled: buttonState(plain, neutral[80], { colorToken: 'link-disabled-light' }),
        hover: lightGhostHover,
        focused: withFocusOutline(lightGhostHover, neutral[500]),
      },
    },
    dark: {
      primary: {
        default: darkPrimary,
        pressed: buttonState(paint(accent[300]), neutral[50], inColor(neutral[50])),
        disabled: buttonState(paint(neutral[400]), neutral[100], inColor(neutral[100]), {
          content: { root: { styles: { opacity: 0.25 } } },
        }),
        hover: darkPrimary,
        focused: withFocusOutline(darkPrimary, neutral[50]),
      },
      outline: {
        default: buttonState(
          ring(neutral[50]),
          neutral[50],
          { colorsLevel: 'backDarkPrimary' },
          { web: { '&:hover': paint(neutral[50]), '&:active': paint(neutral[70]) } },
        ),
        pressed: whitePressed,
        disabled: buttonState(ring(neutral[200]), neutral[200], inColor(neutral[200])),
        hover: whiteHover,
        focused: withFocusOutline(whiteHover, neutral[50]),
      },
      ghost: {
        default: buttonState(
          plain,
          neutral[50],
          { colorsLevel: 'backDarkPrimary' },
          { web: { '&:hover': fill(neutral[50]), '&:active': fill(neutral[70]) } },
        ),
        pressed: whitePressed,
        disabled: buttonState(plain, neutral[200], inColor(neutral[200])),
        hover: whiteHover,
        focused: withFocusOutline(whiteHover, neutral[50]),
      },
    },
  },
};
