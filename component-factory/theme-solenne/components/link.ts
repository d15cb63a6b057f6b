import type { ColorFamily, ColorToken, ElementSizeKey, LinkRecord, LinkStates, TypographyAppearance } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const { spacing, borderRadius } = tokens;

type LinkColors = {
  default: ColorToken;
  hover: ColorToken;
  visited?: ColorToken;
  disabled?: ColorToken;
  focused?: ColorToken;
};
const variant = ({ hover, visited = hover, disabled = 'color_01.90', focused = hover, ...look }: LinkColors): { primary: LinkStates } => ({
  primary: {
    default: { color: look.default },
    hover: { color: hover },
    pressed: { color: look.default },
    visited: { color: visited },
    disabled: { color: disabled },
    focused: { color: focused, outlineStyle: 'solid', outlineColor: 'color_01.500', outlineWidth: 2, borderRadius: borderRadius.nano },
  },
});
const family = (name: ColorFamily) => variant({ default: `${name}.100`, hover: `${name}.200` });
const size = (icon: ElementSizeKey, appearance: TypographyAppearance) => ({
  spacing: spacing.s4,
  leftIconSize: icon,
  rightIconSize: icon,
  appearance,
});

export const LinkTheme: LinkRecord = {
  sizes: {
    small: size('xxSmall', 'microcopy-100-02'),
    medium: size('xxSmall', 'body-100-02'),
    large: size('xSmall', 'body-200-02'),
    xLarge: size('xSmall', 'subtitle-200-03'),
  },
  variants: {
    light: family('color_02'),
    dark: variant({ default: 'color_02.100', hover: 'color_01.50', focused: 'color_02.50' }),
    brand: variant({ default: 'color_01.500', hover: 'color_01.50', visited: 'color_01.200', disabled: 'color_01.100' }),
    info: family('color_02'),
    success: family('color_07'),
    warning: family('color_06'),
    error: family('color_04'),
    pending: family('color_08'),
    hint: family('color_09'),
  },
};
