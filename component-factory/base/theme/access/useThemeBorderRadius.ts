/*
 * Gives the active theme's radii, or one shared empty record outside a provider.
 */
import type { ElementSizeKey } from '../tokens.ts';
import { useTheme } from './useTheme.ts';

const NONE: Partial<Record<ElementSizeKey, number>> = {};

export const useThemeBorderRadius = (): Partial<Record<ElementSizeKey, number>> => useTheme()?.borderRadius ?? NONE;
