/*
 * Merges all ways of styling an element into one native style. Plain records and theme-dependent
 * `sx` parts are written into the same entries, from the weakest source to the strongest, and
 * `keepByValue` keeps the result under the theme and the records it was made from. The hook needs
 * a theme provider above it and throws without one.
 */
import { use } from 'react';
import type { StyleProp } from 'react-native';
import { css } from '#styles/css.ts';
import { putStyles } from '#styles/cssToNativeStyle.ts';
import { keepByValue } from '#styles/keepByValue.ts';
import type { NativeEntries } from '#styles/NativeEntries.ts';
import { partsOf } from '#styles/responsive.ts';
import { putSx } from '#styles/sxEntries.ts';
import type { NativeStyle, StyleRecord, Sx, SxRecord } from '#styles/types.ts';
import { ScreenClassContext, ThemeContext } from '#theme/access/contexts.ts';
import { missingProvider } from '#theme/access/missingProvider.ts';

/** The ways to style an element, the later ones over the earlier. */
export type ViewStyles = {
  styles?: StyleRecord;
  sx?: Sx;
  inlineSx?: Sx;
  inlineStyles?: StyleRecord;
  native?: { styles?: StyleRecord };
  /** What is measured or moves. */
  style?: StyleProp<NativeStyle>;
};

/**
 * React Native lays children out in a column by default; this makes a row the starting point.
 */
export const baseLayoutStyle = { display: 'flex', flexDirection: 'row', boxSizing: 'border-box' } as const satisfies StyleRecord;
export const baseLayoutStyleInterpolation = css`
  display: flex;
  flex-direction: row;
  box-sizing: border-box;
`;

/** The one native style of an element. Equal records give the same object. */
export const useViewStyle = ({ styles, sx = {}, inlineSx = {}, inlineStyles, native }: ViewStyles): NativeStyle => {
  const theme = use(ThemeContext);
  const screen = use(ScreenClassContext);
  if (!theme) throw missingProvider();
  // The parts are chosen for the current screen class before the lookup, so a change of screen
  // reaches the key through the parts themselves.
  const tokens = [...partsOf<SxRecord>(sx, screen), ...partsOf<SxRecord>(inlineSx, screen)];
  // Everything the callback reads, apart from the constant base layout, has to be in this key. A
  // source left out could change without the kept style changing.
  return keepByValue(theme, 'view', [styles, ...tokens, inlineStyles, native?.styles], () => {
    const entries: NativeEntries = {};
    putStyles(entries, baseLayoutStyle);
    putStyles(entries, styles);
    for (const part of tokens) putSx(entries, theme, part);
    putStyles(entries, inlineStyles);
    putStyles(entries, native?.styles);
    return entries;
  });
};
