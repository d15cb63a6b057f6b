/*
 * Builds the breadcrumb's record from brand tokens and a glyph, then from a note colour. Only the
 * default status uses that colour; the other two choose theirs through `colorsLevel`, and the
 * separator is filled from the `color_01` palette.
 */
import type { BrandTokens, Glyphs } from '../builders.ts';
import type { TypographyColorToken } from '../tokens.ts';
import type { ComposedElementLook, TextLook } from './looks.ts';

export type BreadcrumbRecord = {
  defaults: { separator: ComposedElementLook };
  status: Record<'default' | 'hit' | 'current', { text: TextLook }>;
};

export const breadcrumbTheme =
  ({ palette }: BrandTokens, { NavRight }: Glyphs<'NavRight'>) =>
  ({ note }: { note: TypographyColorToken }): BreadcrumbRecord => ({
    defaults: { separator: { size: 'xxxSmall', icon: { source: NavRight.Fill, svgProps: { fill: palette.color_01[400] } } } },
    status: {
      default: { text: { appearance: 'microcopy-100-03', colorToken: note } },
      hit: { text: { appearance: 'microcopy-100-03', colorsLevel: 'secondary' } },
      current: { text: { appearance: 'microcopy-100-03', colorsLevel: 'primary' } },
    },
  });
