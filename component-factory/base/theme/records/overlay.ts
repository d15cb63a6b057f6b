import type { ColorScale, ColorValue } from '../tokens.ts';

export type OverlayVariant = 'modal' | 'systemProcessing';
type Layer = {
  bg: ColorValue;
  zIndex: number;
  /** Above 0 the layer blurs what lies behind it. */
  blurAmount: number;
  blurViewType: 'light' | 'dark';
};
export type OverlayRecord = Record<OverlayVariant, Layer>;

/**
 * The suffix 99 is the alpha pair of an eight-digit hex colour, 153 of 255 or 60%, so the shades
 * must be six-digit hex strings. The modal layer ignores isDark; the other switches both its shade
 * and its blur type.
 */
export const overlayTheme = (neutral: ColorScale, isDark: boolean): OverlayRecord => ({
  modal: { bg: `${neutral[500]}99`, zIndex: 100, blurAmount: 0, blurViewType: 'dark' },
  systemProcessing: {
    bg: `${isDark ? neutral[500] : neutral[50]}99`,
    zIndex: 100,
    blurAmount: 4,
    blurViewType: isDark ? 'dark' : 'light',
  },
});
