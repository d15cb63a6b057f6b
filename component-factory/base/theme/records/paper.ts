/*
 * Builds border styles, corner radii and stripe widths for a paper surface. Radii and stripes both
 * derive from the brand's radius table, so changing a radius there also changes the stripe of that
 * size.
 */
import type { BrandTokens } from '../builders.ts';
import { type ElementSizeKey, ElementSizeKeys } from '../tokens.ts';

export type PaperBorder = 'none' | 'solid' | 'dashed' | 'dashed-slim';

export type PaperRecord = {
  base: { position: 'relative'; boxSizing: 'border-box' };
  borders: Record<PaperBorder, { border: string }>;
  edges: Record<ElementSizeKey, { borderRadius: number }>;
  /** The coloured stripe at the paper's start edge. */
  colorTag: Record<ElementSizeKey, { width: number }>;
};

export const paperTheme = ({ palette: { color_01: neutral }, borderRadius }: BrandTokens): PaperRecord => {
  // Calls make once for each size key and collects the results under the same keys.
  // Object.fromEntries loses the key names in its type, hence the cast. A radius of 8 would give
  // an edge of 8 and a stripe of 4.
  const byRadius = <T>(make: (radius: number) => T) =>
    Object.fromEntries(ElementSizeKeys.map((key) => [key, make(borderRadius[key])])) as Record<ElementSizeKey, T>;
  return {
    base: { position: 'relative', boxSizing: 'border-box' },
    borders: {
      none: { border: '0 solid transparent' },
      solid: { border: `2px solid ${neutral[80]}` },
      dashed: { border: `2px dashed ${neutral[90]}` },
      'dashed-slim': { border: `1px dashed ${neutral[100]}` },
    },
    edges: byRadius((radius) => ({ borderRadius: radius })),
    colorTag: byRadius((radius) => ({ width: radius / 2 })),
  };
};
