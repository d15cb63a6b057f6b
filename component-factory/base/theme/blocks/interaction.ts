import { type InteractionStatus, type ColorFamily, type ColorPalette } from '../tokens.ts';
import type { InteractionResolver, Palette } from '../types.ts';

const SHADES = [100, 200, 300, 400] as const;
const TOKEN = /^(color_\d\d)(?:\.(\d+))?$/;

const isFamily = (palette: ColorPalette, name: string | undefined): name is ColorFamily => name !== undefined && name in palette;

/** The colour of an element in each of its states: its hue grows darker from hover to press to focus. */
export const elementInteractionFactory =
  (
    palette: Palette,
    shadeByStatus: Readonly<Record<InteractionStatus, (typeof SHADES)[number]>>,
    indexByStatus: Readonly<Record<InteractionStatus, number>>,
  ): InteractionResolver =>
  ({ baseColor, status = 'default', intensity, shift = 0, statusColorMap }) => {
    const named = statusColorMap?.[status] ?? baseColor;
    const [, family, shade] = TOKEN.exec(named) ?? [];
    if (!isFamily(palette.global, family)) {
      const alias = (palette.alias as Readonly<Record<string, string>>)[named];
      return { color: alias ?? named, token: named };
    }
    // A caller's own colour for a state is meant as it stands; a base colour only gives the hue.
    if (statusColorMap?.[status] !== undefined && shade !== undefined)
      return { color: palette.global[family][Number(shade) as (typeof SHADES)[number]], token: named };
    const position = (intensity?.[status] ?? indexByStatus[status]) + shift;
    const chosen =
      intensity?.[status] === undefined && shift === 0
        ? shadeByStatus[status]
        : (SHADES[Math.min(SHADES.length - 1, Math.max(0, Math.round(position)))] ?? 100);
    return { color: palette.global[family][chosen], token: `${family}.${chosen}` };
  };
