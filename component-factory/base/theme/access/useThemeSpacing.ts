/*
 * Joins the theme's spacing tokens and the element sizes in one table of pixel texts, worked out
 * once for each theme object; outside a provider the table holds just the element sizes.
 */
import { ElementSizeObject } from '../blocks/sizes.ts';
import { type ElementSizeKey, type PxText, type SpacingToken, ElementSizeKeys } from '../tokens.ts';
import type { DesignSystemTheme } from '../types.ts';
import { oncePerTheme } from './oncePerTheme.ts';
import { useTheme } from './useTheme.ts';

export type ThemeSpacing = Readonly<Record<SpacingToken | ElementSizeKey, PxText>>;

const byElementSize = Object.fromEntries(ElementSizeKeys.map((key) => [key, `${ElementSizeObject[key]}px`])) as Record<
  ElementSizeKey,
  PxText
>;
/**
 * The theme's entries are spread last, so they win over an element size of the same key.
 */
const spacingOf = oncePerTheme((theme: DesignSystemTheme): ThemeSpacing => ({ ...byElementSize, ...theme.spacing }));

/** Lengths by spacing token and by element size. */
export const useThemeSpacing = (): Partial<ThemeSpacing> => {
  const theme = useTheme();
  return theme ? spacingOf(theme) : byElementSize;
};
