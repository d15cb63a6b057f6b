/*
 * Resolves style records and lists of colours against the theme from context. Without a theme,
 * styles come out empty and colours come back unchanged.
 */
import { useMemo } from 'react';
import { useTheme } from '#theme/access/useTheme.ts';
import { resolveColor } from './sxEntries.ts';
import { parseSxParts } from './sxStylesParser.ts';
import type { NativeStyle, SxColor, SxRecord } from './types.ts';

const NONE: NativeStyle = {};

export const useSxStyles = (sx?: SxRecord): NativeStyle => {
  const theme = useTheme();
  // The memo holds only while sx is the same object; a record written inline is parsed again on
  // each render.
  return useMemo(() => (theme && sx ? parseSxParts(theme, [sx]) : NONE), [theme, sx]);
};

const isColor = (value: unknown): value is SxColor => typeof value === 'string' || typeof value === 'function';

/** Resolves a list of colours; what can't be one comes back as it is. */
export const useSxColors = <T>(colors: readonly T[]): (string | Exclude<T, SxColor>)[] => {
  const theme = useTheme();
  return colors.map((color) => (theme && isColor(color) ? resolveColor(theme, color) : (color as Exclude<T, SxColor>)));
};
