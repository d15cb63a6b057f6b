/*
 * Turns colour values into plain colours through the active theme's palette.
 */
import { useCallback } from 'react';
import type { ColorValue, PlainColor } from '../tokens.ts';
import { getThemeColor } from './getThemeColor.ts';
import { useTheme } from './useTheme.ts';

type ResolveColor = {
  (color: ColorValue): PlainColor;
  (color?: ColorValue): PlainColor | undefined;
};

/** Resolves colour names over the active theme. */
export const useColorToken = (): ResolveColor => {
  const palette = useTheme()?.palette;
  // Outside a provider, or without a colour, the input comes back as it is; the callback changes
  // only with the palette.
  return useCallback((color?: ColorValue) => (color && palette ? getThemeColor(color, palette) : color), [palette]) as ResolveColor;
};
