/*
 * Builds the avatar chip's theme from brand tokens and glyphs. Three local helpers produce the
 * repeated parts, sizes, colours and icons, and the returned object combines them by chip kind,
 * variant and icon name. The record type is inferred from the result, so editing the object
 * changes the type its users see.
 */
import type { IconForm } from '../../icon/types.ts';
import type { BrandTokens, Glyphs } from '../builders.ts';
import type { ElementSizeKey, PlainColor, TypographyAppearance } from '../tokens.ts';

type TextLooks = { title: TypographyAppearance; description?: TypographyAppearance };

export const chipAvatarTheme = (
  { palette: { color_01: neutral }, spacing: { s2, s5 }, typography }: BrandTokens,
  { Check, NavClose, NavDown, NavRight, NavUp }: Glyphs<'Check' | 'NavClose' | 'NavDown' | 'NavRight' | 'NavUp'>,
) => {
  // The texts are spread beside the avatar and container, so title and description are direct keys
  // of a size. Company chips pass no description and therefore lack that key.
  const size = (avatar: ElementSizeKey, content: { height: number; lineHeight?: number }, texts: TextLooks) => ({
    avatar: { margins: { marginLeft: s2, marginRight: s2 }, size: avatar },
    container: { borderRadius: 50, paddingTop: s2, paddingBottom: s2, paddingRight: s5 },
    content,
    ...texts,
  });
  // The first argument colours the avatar and the second the chip around it. The two variants swap
  // the same pair: grey puts shade 50 on 70, white puts 70 on 50, which keeps the avatar visible
  // against its chip.
  const colors = (avatar: PlainColor, container: PlainColor) => ({
    avatar: { backgroundColor: avatar, color: neutral[400] },
    container: { backgroundColor: container },
    icon: {},
    description: neutral[200],
    title: 'primary' as const,
  });
  // Only the glyph differs between the icons; size, mode and fill are shared.
  const icon = (source: IconForm) => ({
    size: 'xxxSmall' as const,
    mode: 'full' as const,
    icon: { source, svgProps: { fill: neutral[400] } },
  });

  return {
    sizes: {
      company: {
        large: size('small', { height: 16 }, { title: 'body-75-03' }),
        medium: size('xSmall', { height: 16 }, { title: 'microcopy-75-03' }),
      },
      group: {
        large: size('small', { height: 30 }, { title: 'microcopy-75-03', description: 'microcopy-75-03' }),
        medium: size(
          'xSmall',
          { height: 24, lineHeight: typography.lineHeightNames.tight },
          { title: 'microcopy-50-02', description: 'microcopy-50-02' },
        ),
      },
    },
    variants: { grey: colors(neutral[50], neutral[70]), white: colors(neutral[70], neutral[50]) },
    icons: {
      check: icon(Check.Outline),
      navClose: icon(NavClose.Outline),
      navDown: icon(NavDown.Outline),
      navRight: icon(NavRight.Outline),
      navUp: icon(NavUp.Outline),
    },
  };
};

export type ChipAvatarRecord = ReturnType<typeof chipAvatarTheme>;
