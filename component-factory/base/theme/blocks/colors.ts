import { type ColorScale, type ColorShade, type HexColor, ColorPaletteShadesArray } from '../tokens.ts';

type Rgba = { r: number; g: number; b: number; a: number };

const hex = (channel: number) => Math.round(channel).toString(16).padStart(2, '0').toUpperCase();

/** The channels of a hex, rgb or rgba text; nothing for any other text. */
export const parseColor = (color: string): Rgba | undefined => {
  const digits = /^#([\da-f]{3,8})$/i.exec(color)?.[1];
  if (digits !== undefined) {
    const long = digits.length <= 4 ? digits.replace(/./g, '$&$&') : digits;
    const at = (start: number) => Number.parseInt(long.slice(start, start + 2), 16);
    return long.length === 6 || long.length === 8 ? { r: at(0), g: at(2), b: at(4), a: long.length === 8 ? at(6) / 255 : 1 } : undefined;
  }
  const [r, g, b, a = 1] = (/^rgba?\(([^)]+)\)$/i.exec(color)?.[1] ?? '')
    .split(/[\s,/]+/)
    .map((part) => (part.endsWith('%') ? Number.parseFloat(part) / 100 : Number.parseFloat(part)));
  return r === undefined || g === undefined || b === undefined || [r, g, b, a].some(Number.isNaN) ? undefined : { r, g, b, a };
};

/** The colour with the given opacity, in place of its own; an unknown colour text comes back as it is. */
export const colorWithAlpha = <C extends string>(color: C, alpha: number): C | `rgba(${string})` => {
  const parsed = parseColor(color);
  return parsed ? `rgba(${parsed.r}, ${parsed.g}, ${parsed.b}, ${Math.min(1, Math.max(0, alpha))})` : color;
};

/** For each shade its level: 100 is the base colour, below it mixed with white, above it with black. */
export type LevelMap = Readonly<Record<ColorShade, string>>;

export const paletteGenerator =
  (levels: LevelMap) =>
  (base: string): ColorScale => {
    const { r, g, b } = parseColor(base) ?? { r: 0, g: 0, b: 0 };
    const shade = (level: number): HexColor => {
      const mix = (channel: number) =>
        level <= 100 ? (channel * level) / 100 + 255 * (1 - level / 100) : channel * (1 - (level - 100) / 1000);
      return `#${hex(mix(r))}${hex(mix(g))}${hex(mix(b))}`;
    };
    return Object.fromEntries(ColorPaletteShadesArray.map((key) => [key, shade(Number(levels[key]))])) as ColorScale;
  };
