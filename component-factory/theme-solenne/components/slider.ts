import { type ColorToken, type PlainColor, type SliderShadeColors, sliderTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { palette, spacingNumeric } = tokens;
const neutral = palette.color_01;

const shade = (filled: ColorToken, resting: PlainColor, active: PlainColor): SliderShadeColors => {
  const handle = (internalBorderColor: PlainColor) => ({ externalBorderColor: neutral[400], internalBorderColor });
  return {
    bar: {
      enabled: { filledBackgroundColor: filled, unfilledBackgroundColor: 'color_01.70' },
      disabled: { filledBackgroundColor: 'color_01.90', unfilledBackgroundColor: 'color_01.90' },
    },
    handle: {
      enabled: { default: handle(resting), focus: handle(active), hover: handle(active) },
      disabled: { externalBorderColor: neutral[50], internalBorderColor: neutral[90] },
    },
    valueDescription: { enabled: { colorToken: 'secondary-light' }, disabled: { colorToken: 'feedback-disabled-light' } },
  };
};
const always = { bar: { height: 6 }, handle: { width: 32 } };

export const SliderTheme = sliderTheme(tokens, {
  handle: { padding: spacingNumeric.s1, ring: 8 },
  interactiveStates: { default: always, hover: always, focus: always },
  shades: {
    brand: shade('color_02.100', palette.color_02[100], palette.color_02[200]),
    neutral: shade('color_01.400', neutral[400], neutral[400]),
  },
  valueDescription: { container: { styles: { marginTop: spacingNumeric.s0 } }, typography: { appearance: 'microcopy-100-01' } },
});
