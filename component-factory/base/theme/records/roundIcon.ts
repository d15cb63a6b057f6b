import { mapValues, once } from 'es-toolkit';
import type { IconForm } from '../../icon/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { CategoryLook } from '../types.ts';
import type { HexColor, PlainColor } from '../tokens.ts';

type RingColors = { circularProgressColor: PlainColor; circularProgressBackgroundColor: PlainColor };
export type RoundIconLook = { icon: IconForm; color: HexColor; iconColor: PlainColor; backgroundColor: PlainColor } & RingColors;
export type RoundIconCategory = CategoryLook & RingColors;

export type RoundIconRecord = {
  /** The look without a category; its background is that of the pulsing halo. */
  default: RoundIconLook;
  /** The steps of the pulse; their delays count from the start of a cycle. */
  animations: readonly { opacity: number; scale: number; duration: number; delay: number }[];
  categories: Readonly<Record<string, RoundIconCategory>>;
};

const ring = (color: HexColor): RingColors => ({ circularProgressColor: color, circularProgressBackgroundColor: `${color}26` });

export const roundIconTheme = (
  { categories }: BrandTokens,
  { icon, color, iconColor }: Pick<RoundIconLook, 'icon' | 'color' | 'iconColor'>,
): RoundIconRecord => {
  const withRings = once(() => mapValues(categories, (category) => ({ ...category, ...ring(category.color) })));
  return {
    default: { icon, color, iconColor, backgroundColor: color, ...ring(color) },
    animations: [
      { opacity: 1, scale: 1, duration: 500, delay: 500 },
      { opacity: 0, scale: 1.6, duration: 500, delay: 1000 },
      { opacity: 0, scale: 1, duration: 500, delay: 1500 },
    ],
    get categories() {
      return withRings();
    },
  };
};
