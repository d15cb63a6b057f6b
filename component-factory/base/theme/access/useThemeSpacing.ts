import { ElementSizeObject } from '../blocks/sizes.ts';
import { type ElementSizeKey, type PxText, type SpacingToken, ElementSizeKeys } from '../tokens.ts';
import type { DesignSystemTheme } from '../types.ts';
import { useTheme } from './useTheme.ts';

export type ThemeSpacing = Readonly<Record<SpacingToken | ElementSizeKey, PxText>>;

const byElementSize = Object.fromEntries(ElementSizeKeys.map((key) => [key, `${ElementSizeObject[key]}px`])) as Record<
  ElementSizeKey,
  PxText
>;
const tables = new WeakMap<DesignSystemTheme['spacing'], ThemeSpacing>();

const spacingOf = (spacing: DesignSystemTheme['spacing']): ThemeSpacing => {
  const known = tables.get(spacing);
  if (known) return known;
  const table = { ...byElementSize, ...spacing };
  tables.set(spacing, table);
  return table;
};

/** Lengths by spacing token and by element size. */
export const useThemeSpacing = (): Partial<ThemeSpacing> => {
  const theme = useTheme();
  return theme ? spacingOf(theme.spacing) : byElementSize;
};
