/*
 * Assembles the slider theme from two shades, brand and neutral, and the measures of its
 * interactive states. A helper expands a fill and a ring colour into the colours of bar, handle
 * and value description.
 */
import { type ColorToken, type PlainColor, type SliderShadeColors, sliderTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { palette, spacingNumeric } = tokens;

/**
 * The fill is a token name and the ring a resolved palette colour, so callers pass the same shade
 * in both forms, such as color_02.100 and palette.color_02[100].
 */
const shade = (filled: ColorToken, ring: PlainColor): SliderShadeColors => {
  const handle = { externalBorderColor: ring, internalBorderColor: ring };
  const disabled = palette.color_01[80];
  return {
    bar: {
      enabled: { filledBackgroundColor: filled, unfilledBackgroundColor: 'color_01.90' },
      disabled: { filledBackgroundColor: 'color_01.80', unfilledBackgroundColor: 'color_01.80' },
    },
    handle: {
      enabled: { default: handle, focus: handle, hover: handle },
      disabled: { externalBorderColor: disabled, internalBorderColor: disabled },
    },
    valueDescription: { enabled: { colorToken: 'secondary-light' }, disabled: { colorToken: 'secondary-dark' } },
  };
};
/**
 * Shared by hover and focus: the bar goes from 4 to 8 and the handle from 28 to 32.
 */
const grown = { bar: { height: 8 }, handle: { width: 32 } };

export const SliderTheme = sliderTheme(tokens, {
  handle: { padding: spacingNumeric.s2, ring: 2 },
  interactiveStates: { default: { bar: { height: 4 }, handle: { width: 28 } }, hover: grown, focus: grown },
  shades: { brand: shade('color_02.100', palette.color_02[100]), neutral: shade('color_01.400', palette.color_01[400]) },
  valueDescription: { container: { styles: { marginTop: spacingNumeric.s4 } }, typography: { appearance: 'microcopy-100-02' } },
});
