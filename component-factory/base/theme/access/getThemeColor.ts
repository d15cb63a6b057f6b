import { colorWithAlpha } from '../blocks/colors.ts';
import type { ColorValue } from '../tokens.ts';
import type { Palette } from '../types.ts';

type Shades = Readonly<Record<string, string | undefined>>;

/** The colour that a token or an alias names; any other text is a colour already and comes back as it is. */
export const getThemeColor = (color: ColorValue, palette: Palette): string => {
  const dot = color.indexOf('.');
  const shades: Shades | undefined = dot < 0 ? undefined : (palette.global as Readonly<Record<string, Shades>>)[color.slice(0, dot)];
  return shades?.[color.slice(dot + 1)] ?? (palette.alias as Shades)[color] ?? color;
};

export const getThemeColorWithAlpha = (color: ColorValue, palette: Palette, alpha: number): string =>
  colorWithAlpha(getThemeColor(color, palette), alpha);

/** The family of a token: "color_01" of "color_01.400"; another text is its own family. */
export const getThemeColorToken = (color: ColorValue): { color: string } => ({ color: color.split('.')[0] ?? color });
