import { getThemeColor } from '../access/getThemeColor.ts';
import { type ColorFamily, type ColorPalette, type ColorValue, ColorPaletteShadesArray, type InteractionStatus } from '../tokens.ts';
import type { InteractionResolver, Palette } from '../types.ts';

const REST = ColorPaletteShadesArray.indexOf(100);

const isFamily = (name: string | undefined, palette: ColorPalette): name is ColorFamily => name !== undefined && name in palette;

/**
 * The colour of an element in each of its states: its hue grows darker from hover to press to focus.
 * Positions are steps from shade 100; those below 0 are its tints.
 */
export const elementInteractionFactory =
  (palette: Palette, positions: Readonly<Record<InteractionStatus, number>>): InteractionResolver =>
  ({ baseColor, status = 'default', intensity, shift = 0, statusColorMap }) => {
    const own = statusColorMap?.[status];
    const token = (own ?? baseColor) as ColorValue;
    const [family, shade] = token.split('.');
    // A caller's own colour for a state is meant as it stands; a base colour only gives the hue.
    if (!isFamily(family, palette.global) || (own && shade)) return { color: getThemeColor(token, palette), token };
    const step = (intensity?.[status] ?? positions[status]) + shift;
    const chosen = ColorPaletteShadesArray[Math.max(0, REST + Math.round(step))] ?? 500;
    return { color: palette.global[family][chosen], token: `${family}.${chosen}` };
  };
