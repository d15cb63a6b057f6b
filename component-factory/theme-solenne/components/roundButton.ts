import { mapValues } from 'es-toolkit';
import {
  type PlainColor,
  type RoundButtonRecord,
  roundButtonSizes,
  type RoundButtonState,
  type RoundButtonStates,
  type ShadowToken,
} from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { color_01: neutral, color_02: brand, color_03: accent, color_10: mist } = tokens.palette;

type Colors = [disc: PlainColor, glyph: PlainColor];
type Look = [idle: Colors, pressed: Colors, disabled: Colors];
type Looks = Record<`${'primary' | 'secondary'}-${50 | 100 | 200}`, Look>;

const off: Colors = [neutral[90], neutral[50]];
const paleOff: Colors = [mist[50], neutral[90]];
const lightLooks: Looks = {
  'primary-200': [[neutral[500], neutral[50]], [brand[100], neutral[50]], off],
  'primary-100': [[brand[100], neutral[50]], [brand[200], neutral[50]], off],
  'primary-50': [[accent[100], neutral[50]], [accent[200], neutral[50]], off],
  'secondary-200': [[brand[50], brand[100]], [brand[50], brand[200]], paleOff],
  'secondary-100': [[mist[50], neutral[500]], [neutral[70], brand[100]], paleOff],
  'secondary-50': [[accent[50], accent[100]], [accent[50], accent[200]], paleOff],
};

const glass = `${neutral[50]}33` as const;
const glassOff: Colors = [glass, neutral[90]];
const darkLooks: Looks = {
  'primary-200': [[neutral[50], neutral[500]], [neutral[50], brand[200]], off],
  'primary-100': [[neutral[50], brand[100]], [neutral[50], brand[200]], off],
  'primary-50': [[neutral[50], accent[100]], [neutral[50], accent[200]], off],
  'secondary-200': [[glass, brand[100]], [glass, brand[200]], glassOff],
  'secondary-100': [[glass, neutral[50]], [glass, brand[100]], glassOff],
  'secondary-50': [[glass, accent[100]], [glass, accent[200]], glassOff],
};

const state = ([disc, glyph]: Colors, shadow?: ShadowToken): RoundButtonState => ({
  container: { styles: { backgroundColor: disc, ...shadow } },
  icon: { svgProps: { fill: glyph } },
});
const states =
  (shadow?: ShadowToken) =>
  ([idle, pressed, disabled]: Look): RoundButtonStates => ({
    default: {
      ...state(idle, shadow),
      web: {
        container: { styles: { '&:active': { backgroundColor: pressed[0] }, '&:active .cf-round-button-icon *': { fill: pressed[1] } } },
      },
    },
    hover: state(idle),
    pressed: state(pressed),
    disabled: state(disabled),
  });

export const generateRoundButtonTheme = ({ shadow }: { shadow: ShadowToken }): RoundButtonRecord => {
  const dark = mapValues(darkLooks, states());
  return {
    size: roundButtonSizes,
    light: { flat: mapValues(lightLooks, states()), shadow: mapValues(lightLooks, states(shadow)) },
    // A shadow doesn't show on a dark surface.
    dark: { flat: dark, shadow: dark },
  };
};
