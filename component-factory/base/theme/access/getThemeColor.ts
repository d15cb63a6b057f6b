import { colorWithAlpha } from '../blocks/colors.ts';
import type { ColorFamily, ColorValue, PlainColor } from '../tokens.ts';
import type { Palette } from '../types.ts';

type Shades = Readonly<Record<string, PlainColor | undefined>>;

/** The colour that a token or an alias names; any other text is a colour already and comes back as it is. */
export const getThemeColor = (color: ColorValue, palette: Palette): PlainColor => {
  const dot = color.indexOf('.');
  const shades: Shades | undefined = dot < 0 ? undefined : (palette.global as Readonly<Record<string, Shades>>)[color.slice(0, dot)];
  return shades?.[color.slice(dot + 1)] ?? (palette.alias as Shades)[color] ?? (color as PlainColor);
};

export const getThemeColorWithAlpha = (color: ColorValue, palette: Palette, alpha: number): PlainColor =>
  colorWithAlpha(getThemeColor(color, palette), alpha);

/** The family of a token: "color_01" of "color_01.400"; another text is its own family. */
export const getThemeColorToken = (color: ColorValue): { color: ColorFamily | ColorValue } => ({
  color: (/^(color_\d+)\./.exec(color)?.[1] as ColorFamily | undefined) ?? color,
});
