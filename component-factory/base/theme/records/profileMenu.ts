/*
 * Builds the look of a profile menu bar in a white and a grey version, with a user name, a
 * description, an avatar and a menu indicator at its end. Measures and shades come from brand
 * tokens mixed with fixed numbers, and the two glyphs from the caller.
 */
import type { BrandTokens, Glyphs } from '../builders.ts';

/**
 * The start container takes the opposite shade to the bar: shade 70 on the white bar of shade 50,
 * and shade 50 on the grey bar of shade 70. Change both pairs together or the contrast is lost.
 */
export const profileMenuTheme = (
  { palette: { color_01: neutral }, spacing: { s6, s7, s9 } }: BrandTokens,
  { Time, NavDown }: Glyphs<'Time' | 'NavDown'>,
) => ({
  container: {
    styles: { alignItems: 'center', paddingRight: 40, paddingLeft: s7, height: 80 },
    bgColors: { white: neutral[50], grey: neutral[70] },
    borderRadius: { borderBottomLeftRadius: s7, borderBottomRightRadius: s6 },
  },
  dividerLine: { backgroundColor: neutral[80], size: s9, margin: `0 ${s7}` },
  startContainer: {
    white: { backgroundColor: neutral[70], color: neutral[400] },
    grey: { backgroundColor: neutral[50], color: neutral[400] },
  },
  endContent: {
    userName: { appearance: 'body-75-03', numberOfLines: 1, alternativeStyleProperties: { textAlign: 'end' } },
    description: {
      container: { default: { alignItems: 'center' }, timer: { width: 48 }, text: { minWidth: 70 } },
      element: { size: 'xxxSmall', icon: { source: Time.Fill, svgProps: { fill: neutral[100] } } },
      text: {
        appearance: 'microcopy-75-03',
        alternativeStyleProperties: { flexGrow: 1, textAlign: 'end', color: neutral[100] },
        numberOfLines: 1,
      },
    },
    accountAvatar: { container: { margin: `0 ${s6}` } },
    menuIndicator: {
      container: { animation: 200 },
      element: { size: 'xxxSmall', icon: { source: NavDown.Fill, svgProps: { fill: neutral[200] } } },
    },
  },
});

/**
 * Follows the builder's inferred result, so literals such as body-75-03 widen to string in this
 * type.
 */
export type ProfileMenuRecord = ReturnType<typeof profileMenuTheme>;
