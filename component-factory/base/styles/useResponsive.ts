/*
 * Reads the screen class from context and keeps what holds on it, so a component draws again when
 * the class changes. Both hooks cut a value into parts with partsOf and filter each part. The
 * first merges the parts into a plain object, the second has them parsed into native styles.
 */
import { useContext } from 'react';
import { ScreenClassContext } from '#theme/access/contexts.ts';
import { useTheme } from '#theme/access/useTheme.ts';
import { filterKeys, isResponsive, partsOf } from './responsive.ts';
import { parseSxParts } from './sxStylesParser.ts';
import type { KeyFilter, NativeStyle, ResponsiveValue, Sx } from './types.ts';

/**
 * One shared object, so that an empty result keeps its identity between renders.
 */
const NONE: NativeStyle = {};

/** The properties that hold on this screen. */
export function useResponsiveProp<T extends object>(value: T | ResponsiveValue<T>, filter?: KeyFilter): Partial<T>;
export function useResponsiveProp<T>(value: T, filter?: KeyFilter): T;
export function useResponsiveProp(value: unknown, filter?: KeyFilter): unknown {
  const screen = useContext(ScreenClassContext);
  if (!isResponsive(value)) return filterKeys(value, filter);
  // Later parts win. The merged object is new on each call.
  return Object.assign({}, ...partsOf(value, screen).map((part) => filterKeys(part, filter)));
}

/** The styles that hold on this screen; equal records give the same object. */
export const useResponsiveSxStyles = (sx?: Sx, filter?: KeyFilter): NativeStyle => {
  const theme = useTheme();
  const screen = useContext(ScreenClassContext);
  if (!theme || !sx) return NONE;
  const parts = partsOf(sx, screen);
  return parseSxParts(theme, filter ? parts.map((part) => filterKeys(part, filter)) : parts);
};
