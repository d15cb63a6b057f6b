/*
 * Sets link spacing, icon sizes and typography per size, and text colours per variant and
 * interaction state. Colours are given as token names, while spacing is read from the tokens.
 */
import type { ColorToken, LinkRecord, LinkStates } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { s1, s2 } = tokens.spacing;
/**
 * Takes the colours in the order rest, hover, pressed, disabled. All are of one type, so a wrong
 * order compiles.
 */
const states = (rest: ColorToken, hover: ColorToken, pressed: ColorToken, disabled: ColorToken): LinkStates => ({
  default: { color: rest },
  hover: { color: hover },
  pressed: { color: pressed },
  disabled: { color: disabled },
});

/**
 * Only xxSmall uses the tighter s1. From medium up the left icon is larger than the right one. The
 * dark variant defines primary alone, whereas light has three appearances with the same disabled
 * colour.
 */
export const LinkTheme: LinkRecord = {
  sizes: {
    xxSmall: { spacing: s1, leftIconSize: 'xxxSmall', rightIconSize: 'xxxSmall', appearance: 'microcopy-25-02' },
    xSmall: { spacing: s2, leftIconSize: 'xxxSmall', rightIconSize: 'xxxSmall', appearance: 'microcopy-50-02' },
    small: { spacing: s2, leftIconSize: 'xxxSmall', rightIconSize: 'xxxSmall', appearance: 'microcopy-100-03' },
    medium: { spacing: s2, leftIconSize: 'xSmall', rightIconSize: 'xxxSmall', appearance: 'body-75-03' },
    large: { spacing: s2, leftIconSize: 'xSmall', rightIconSize: 'xxxSmall', appearance: 'body-100-03' },
    xLarge: { spacing: s2, leftIconSize: 'small', rightIconSize: 'xSmall', appearance: 'subtitle-100-03' },
  },
  variants: {
    light: {
      primary: states('color_02.100', 'color_02.200', 'color_02.300', 'color_01.80'),
      secondary: states('color_01.300', 'color_01.90', 'color_01.200', 'color_01.80'),
      tertiary: states('color_01.200', 'color_01.100', 'color_01.200', 'color_01.80'),
    },
    dark: { primary: states('color_01.50', 'color_01.70', 'color_01.90', 'color_01.100') },
  },
};
