/*
 * Builds the text style of an appearance: the settings win over the appearance's own values, and
 * names are looked up in the theme's typography. toTextStyle picks the entry and the family, works
 * out the size, then the line height from it, and leaves weight and slant to toFace. Without a
 * theme the hook gives an empty style.
 */
import type { TextStyle } from 'react-native';
import { Platform } from '#platform/Platform.ts';
import { getThemeColor } from '#theme/access/getThemeColor.ts';
import { useTheme } from '#theme/access/useTheme.ts';
import type { ColorValue, FontWeightKey, LineHeightName, TypographyAppearance, TypographySizeKey } from '#theme/tokens.ts';
import type { DesignSystemTheme, FontFamily } from '#theme/types.ts';
import { n } from './lengths.ts';

export type TypographySettings = {
  appearance?: TypographyAppearance;
  color?: ColorValue;
  fontWeight?: FontWeightKey | number;
  fontSize?: TypographySizeKey | number | `${number}px`;
  fontStyle?: 'normal' | 'italic';
  /** A name or a number is a factor of the font size. */
  lineHeight?: LineHeightName | number | `${number}px`;
};

/**
 * A number is searched for among the family's own weights; one that the family lacks becomes
 * "base".
 */
const toWeightKey = (weight: FontWeightKey | number, { fontWeightMap }: FontFamily): FontWeightKey =>
  typeof weight === 'string'
    ? weight
    : ((Object.keys(fontWeightMap) as FontWeightKey[]).find((key) => fontWeightMap[key] === weight) ?? 'base');

/** The face carries weight and slant: Android needs neither once more, while an iPhone takes the upright face unless told otherwise. */
export const toFace = (family: FontFamily, weight: FontWeightKey, fontStyle: 'normal' | 'italic' = 'normal'): TextStyle => ({
  fontFamily: family.native.fontWeightDictionary[fontStyle][weight],
  fontWeight: Platform.is('android') ? 'normal' : (String(family.fontWeightMap[weight]) as TextStyle['fontWeight']),
  ...(fontStyle === 'italic' && Platform.is('ios') && { fontStyle }),
});

const toTextStyle = ({ typography, palette, defaultProps }: DesignSystemTheme, settings: TypographySettings): TextStyle => {
  const { appearance = defaultProps.typography.appearance, color, fontStyle, lineHeight } = settings;
  // An appearance that the theme doesn't know falls back to the default one.
  const entry = typography.appearances[appearance] ?? typography.appearances[defaultProps.typography.appearance];
  const { fontFamily, fontWeight: ownWeight, fontSize: ownSize, lineHeight: ownHeight, ...others } = entry;
  const family = typography.fontsFamily[fontFamily as 'fontFamily01'] ?? typography.fontsFamily.fontFamily01;
  const size = settings.fontSize ?? ownSize;
  // The size must be a number before the line height is worked out, as a factor multiplies it.
  const fontSize = n(typography.sizes[size as TypographySizeKey] ?? size);
  // A name is looked up first, then a written value counts, then the appearance's own. With a font
  // size of 16, a factor of 1.5 gives 24, while "20px" is taken as a length and not multiplied.
  const factor = typography.lineHeightNames[lineHeight as LineHeightName] ?? lineHeight ?? ownHeight;
  return {
    ...others,
    ...toFace(family, toWeightKey(settings.fontWeight ?? ownWeight, family), fontStyle),
    fontSize,
    lineHeight: typeof factor === 'number' ? fontSize * factor : n(factor),
    ...(color && { color: getThemeColor(color, palette) }),
  };
};

/** The text styles of an appearance, with the settings laid over it. */
export const useTypography = (settings: TypographySettings): TextStyle => {
  const theme = useTheme();
  return theme ? toTextStyle(theme, settings) : {};
};
