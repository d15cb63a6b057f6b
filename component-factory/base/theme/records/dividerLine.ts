/*
 * Holds the divider's stroke width and its colour on each of three surfaces, as one constant that
 * needs no brand tokens.
 */
import type { AliasColorName, ColorToken } from '../tokens.ts';

export type DividerLineSurface = 'onDefault' | 'onInverse' | 'onBrand';
export type DividerLineRecord = { strokeWidth: number; surfaces: Record<DividerLineSurface, { bg: AliasColorName | ColorToken }> };

export const dividerLineTheme: DividerLineRecord = {
  strokeWidth: 1,
  surfaces: { onDefault: { bg: 'color-neutral-80' }, onInverse: { bg: 'color-neutral-200' }, onBrand: { bg: 'color-brand-200' } },
};
