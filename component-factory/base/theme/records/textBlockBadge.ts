import type { StyleRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { ColorToken, ElementSizeKey, PlainColor } from '../tokens.ts';
import type { LinkAppearance, LinkSize, LinkVariant } from './link.ts';
import type { ComposedElementLook, TextLook } from './looks.ts';

type PartLook = { layout?: StyleRecord };
type TitleLook = TextLook & PartLook;
export type BadgePartLook = PartLook & {
  size?: ElementSizeKey;
  outline?: boolean;
  backgroundColor?: ColorToken;
  borderColor?: ColorToken;
  contentColor?: ColorToken;
  icon?: ComposedElementLook['icon'];
  label?: string;
};
export type ElementPartLook = ComposedElementLook & PartLook;
export type TextBlockBadgePart = { badge?: BadgePartLook; composedElement?: ElementPartLook };
type ByVariant = Record<'light' | 'dark', TextBlockBadgePart>;

/** Later layers win: base, sizes, variants, appearances. */
export type TextBlockBadgeRecord = {
  base: {
    title: TitleLook;
    description: TitleLook;
    link: { size: LinkSize; endContent?: IconForm };
    tooltip: Required<TextBlockBadgePart>;
  };
  sizes: { default: Required<TextBlockBadgePart>; large: { badge: BadgePartLook } };
  variants: Record<
    'light' | 'dark',
    Required<TextBlockBadgePart> & { title: TitleLook; description: TitleLook; link: { variant: LinkVariant; appearance: LinkAppearance } }
  >;
  appearances: Record<'check' | 'tooltip' | 'counter' | 'generic', ByVariant>;
};

type BadgeTexts = Pick<TextBlockBadgeRecord['base'], 'title' | 'description' | 'link'>;
type BadgeGlyphs = { question: IconForm; check: IconForm };

export const textBlockBadgeTheme = (
  { palette: { color_01: neutral }, spacing }: BrandTokens,
  { title, description, link }: BadgeTexts,
  { question, check }: BadgeGlyphs,
  appearances: Pick<TextBlockBadgeRecord['appearances'], 'tooltip' | 'counter'>,
): TextBlockBadgeRecord => {
  const below = { layout: { marginBottom: spacing.s4 } };
  const hint = { icon: { source: question, svgProps: { fill: neutral[50] } } };
  const usual: BadgePartLook & ElementPartLook = { size: 'xSmall', layout: { marginRight: spacing.s4 } };
  const icon = (fill: PlainColor): TextBlockBadgePart => ({ composedElement: { icon: { svgProps: { fill } } } });
  const variant = (key: 'light' | 'dark', line: ColorToken, fill: PlainColor): TextBlockBadgeRecord['variants']['light'] => ({
    badge: { outline: true, borderColor: line, contentColor: line },
    composedElement: { icon: { svgProps: { fill } } },
    title: { colorToken: `primary-${key}` },
    description: { colorToken: `primary-${key}` },
    link: { variant: key, appearance: 'primary' },
  });
  const checked = { composedElement: { icon: { source: check } } };
  return {
    base: {
      title: { ...title, ...below },
      description: { ...description, ...below },
      link,
      tooltip: { badge: hint, composedElement: hint },
    },
    sizes: { default: { badge: usual, composedElement: usual }, large: { badge: { size: 'small', layout: { marginRight: spacing.s6 } } } },
    variants: { light: variant('light', 'color_02.100', neutral[400]), dark: variant('dark', 'color_01.50', neutral[50]) },
    appearances: {
      ...appearances,
      check: { light: checked, dark: checked },
      generic: { light: icon(neutral[400]), dark: icon(neutral[50]) },
    },
  };
};
