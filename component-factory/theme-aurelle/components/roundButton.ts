/*
 * Turns two tables of colours, one for light and one for dark surfaces, into the full set of round
 * button states. The generator maps each table twice, without a shadow for flat buttons and with
 * the caller's shadow for raised ones. The state builder is curried: it first takes the surface
 * colour and optional shadow, then receives one look at a time from mapValues.
 */
import { mapValues } from 'es-toolkit';
import {
  type PlainColor,
  type RoundButtonRecord,
  roundButtonSizes,
  type RoundButtonStates,
  type ShadowToken,
} from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { color_01: neutral, color_02: brand } = tokens.palette;

/**
 * Background and border may be left out: a missing background is filled in from the surface or
 * made transparent, and a missing border usually becomes zero width.
 */
type Colors = { background?: PlainColor; border?: PlainColor; glyph: PlainColor };
type Look = Record<'default' | 'pressed' | 'disabled', Colors>;
type Looks = Record<'primary-100' | 'secondary-100' | 'tertiary-100' | 'tertiary-200', Look>;

const lightLooks: Looks = {
  'primary-100': {
    default: { background: brand[100], glyph: neutral[50] },
    pressed: { background: brand[300], glyph: neutral[50] },
    disabled: { background: neutral[80], glyph: neutral[90] },
  },
  'secondary-100': {
    default: { border: brand[100], glyph: brand[100] },
    pressed: { border: brand[300], glyph: brand[300] },
    disabled: { border: neutral[90], glyph: neutral[90] },
  },
  'tertiary-100': {
    default: { background: neutral[50], glyph: brand[100] },
    pressed: { background: neutral[70], glyph: brand[300] },
    disabled: { background: neutral[80], glyph: neutral[90] },
  },
  'tertiary-200': {
    default: { background: neutral[50], glyph: neutral[400] },
    pressed: { background: neutral[70], glyph: neutral[400] },
    disabled: { background: neutral[80], glyph: neutral[90] },
  },
};
/**
 * On dark surfaces a pressed primary button keeps its neutral[50] fill and changes the glyph from
 * brand[100] to brand[300]; on light ones the fill changes instead.
 */
const darkLooks: Looks = {
  'primary-100': {
    default: { background: neutral[50], glyph: brand[100] },
    pressed: { background: neutral[50], glyph: brand[300] },
    disabled: { background: neutral[80], glyph: neutral[90] },
  },
  'secondary-100': {
    default: { border: neutral[50], glyph: neutral[50] },
    pressed: { border: neutral[100], glyph: neutral[100] },
    disabled: { border: neutral[90], glyph: neutral[90] },
  },
  'tertiary-100': {
    default: { background: neutral[50], glyph: brand[100] },
    pressed: { background: neutral[100], glyph: brand[300] },
    disabled: { background: neutral[200], glyph: neutral[90] },
  },
  'tertiary-200': {
    default: { background: neutral[50], glyph: neutral[400] },
    pressed: { background: neutral[100], glyph: neutral[400] },
    disabled: { background: neutral[200], glyph: neutral[90] },
  },
};

/** A see-through disc would show its own shadow: above the page it takes the colour of the surface. */
const states =
  (surface: PlainColor, shadow?: ShadowToken) =>
  (look: Look): RoundButtonStates => {
    // The fallback applies when a look has no background. Light secondary-100 at rest becomes
    // neutral[60] when raised and transparent when flat, with a 2px brand[100] border in both
    // cases.
    const disc = ({ background = shadow ? surface : 'transparent', border }: Colors) => ({
      backgroundColor: background,
      ...(border ? { border: `2px solid ${border}` } : { borderWidth: 0 }),
    });
    const icon = ({ glyph }: Colors) => ({ svgProps: { fill: glyph } });
    // Spreading an undefined shadow adds nothing, so flat buttons get an empty style object here.
    const raised = { container: { styles: { ...shadow } } };
    const idle = { container: { styles: { ...disc(look.default), ...shadow } }, native: raised, icon: icon(look.default) };
    // A disabled look without its own border borrows its background colour: light primary-100 gets
    // a 2px neutral[80] line around a neutral[80] fill. Secondary looks keep their declared
    // border.
    const { background, border = background } = look.disabled;
    // Default, hover and selected share one object, so mutating one would alter the others.
    // Pressed overrides the shadow with none and elevation 0, and carries no native shadow.
    return {
      default: idle,
      hover: idle,
      selected: idle,
      pressed: { container: { styles: { ...disc(look.pressed), boxShadow: 'none', elevation: 0 } }, icon: icon(look.pressed) },
      disabled: {
        container: { styles: { ...disc({ ...look.disabled, border }), ...shadow } },
        native: raised,
        icon: icon(look.disabled),
      },
    };
  };

export const generateRoundButtonTheme = ({ shadow }: { shadow: ShadowToken }): RoundButtonRecord => ({
  size: roundButtonSizes,
  light: { flat: mapValues(lightLooks, states(neutral[60])), shadow: mapValues(lightLooks, states(neutral[60], shadow)) },
  dark: { flat: mapValues(darkLooks, states(neutral[400])), shadow: mapValues(darkLooks, states(neutral[400], shadow)) },
});
