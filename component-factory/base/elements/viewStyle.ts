import type { StyleProp } from 'react-native';
import { css, type NativeStyle, type StyleRecord, type Sx, useResponsiveSxStyles } from '#styles/index.ts';
import { putStyles } from '#styles/cssToNativeStyle.ts';
import { type NativeEntries, putEntries } from '#styles/NativeEntries.ts';

/** The ways to style an element, the later ones over the earlier. */
export type ElementStyles = {
  styles?: StyleRecord;
  sx?: Sx;
  inlineSx?: Sx;
  inlineStyles?: StyleRecord;
};
export type ViewStyles = ElementStyles & {
  native?: { styles?: StyleRecord };
  /** What is measured or moves. */
  style?: StyleProp<NativeStyle>;
};

export const baseLayoutStyle = { display: 'flex', flexDirection: 'row', boxSizing: 'border-box' } as const satisfies StyleRecord;
export const baseLayoutStyleInterpolation = css`
  display: flex;
  flex-direction: row;
  box-sizing: border-box;
`;

export const useViewStyle = ({ styles, sx, inlineSx, inlineStyles, native }: ViewStyles): NativeStyle => {
  const entries: NativeEntries = {};
  putStyles(entries, baseLayoutStyle);
  putStyles(entries, styles);
  putEntries(entries, { ...useResponsiveSxStyles(sx) });
  putEntries(entries, { ...useResponsiveSxStyles(inlineSx) });
  putStyles(entries, inlineStyles);
  putStyles(entries, native?.styles);
  return entries;
};
