import {
  type DesignSystemTheme,
  keepByValue,
  n,
  type NativeStyle,
  type StyledInputs,
  type StyleRecord,
  type SxRecord,
  sxStylesParser,
  toFace,
} from '@component-factory/base';
import { toAlignment } from './toAlignment.ts';
import type { TypographyStyleInputs } from './types.ts';

/** A part of a text's style; it may stand in a style template, too. */
type Fragment = (inputs: StyledInputs<TypographyStyleInputs>) => StyleRecord;

const NOTHING: StyleRecord = {};

const entryOf = ({ appearance, theme }: StyledInputs<TypographyStyleInputs>) => appearance && theme.typography.appearances[appearance];

export const FontFamilyNative: Fragment = (inputs) => {
  const { theme, fontWeight, fontStyle, alternativeStyleProperties } = inputs;
  const entry = entryOf(inputs);
  const family = entry && theme.typography.fontsFamily[entry.fontFamily as 'fontFamily01'];
  const weight = alternativeStyleProperties?.fontWeight ?? fontWeight ?? entry?.fontWeight;
  return family && weight ? (toFace(family, weight, fontStyle) as StyleRecord) : NOTHING;
};

export const Appearance: Fragment = (inputs) => {
  const { fontFamily: _family, fontWeight: _weight, lineHeight: _height, ...others } = entryOf(inputs) ?? {};
  return others;
};

export const LineHeight: Fragment = (inputs) => {
  const { theme, lineHeight, styles, alternativeStyleProperties: alternative } = inputs;
  const entry = entryOf(inputs);
  const factor = alternative?.lineHeight ?? (lineHeight && theme.typography.lineHeightNames[lineHeight]) ?? entry?.lineHeight;
  const fontSize = n(alternative?.fontSize ?? styles?.fontSize ?? entry?.fontSize);
  return typeof factor === 'number' && fontSize > 0 ? { lineHeight: fontSize * factor } : NOTHING;
};

export const TypographyColorStyle: Fragment = ({ theme: { typography, defaultProps }, variant, colorsLevel, colorToken }) => {
  const { colorVariant, colorToken: usual } = defaultProps.typography;
  if (!variant && colorsLevel) return { color: typography.colors[colorsLevel] };
  return { color: typography.colorTokens[variant ? colorVariant[variant].colorToken : (colorToken ?? usual)] };
};

export const TypographyTextCase: Fragment = ({ theme, textCase }) =>
  textCase ? { textTransform: theme.typography.textCase[textCase] } : NOTHING;

const aligned = ({ textAlign, ...styles }: StyleRecord): StyleRecord =>
  textAlign ? { ...styles, textAlign: toAlignment(textAlign) } : styles;

export const Styles: Fragment = ({ styles }) => (styles ? aligned(styles) : NOTHING);

export const AlternativeStyleProperties: Fragment = ({ alternativeStyleProperties }) => {
  if (!alternativeStyleProperties) return NOTHING;
  const { fontWeight: _weight, lineHeight: _height, ...others } = alternativeStyleProperties;
  return aligned(others);
};

const FROM_THEME = [FontFamilyNative, Appearance, LineHeight, TypographyColorStyle, TypographyTextCase];
const FROM_CALLER = [Styles, AlternativeStyleProperties];

const build = (theme: DesignSystemTheme, given: TypographyStyleInputs): NativeStyle => {
  const inputs = { ...given, theme };
  const layer = (fragments: readonly Fragment[], last?: StyleRecord) =>
    Object.assign({}, ...fragments.map((fragment) => fragment(inputs)), last) as SxRecord;
  return sxStylesParser(theme, {
    type: 'responsive',
    '@base': layer(FROM_THEME),
    '@mobile': layer(FROM_CALLER, given.textAlign && { textAlign: toAlignment(given.textAlign) }),
  });
};

/** The whole style. Equal inputs give the same object. */
export const typographyStyle = (theme: DesignSystemTheme, given: TypographyStyleInputs): NativeStyle => {
  const { styles, alternativeStyleProperties, ...others } = given;
  return keepByValue(theme, 'text', [others, styles, alternativeStyleProperties], () => build(theme, given));
};
