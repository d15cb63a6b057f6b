/*
 * Builds the look of a text block in a list from brand tokens and a Question glyph that the caller
 * supplies. Title and description share the same right margin, s3, so changing one alone breaks
 * their common edge. The icon takes shade 50 of color_01 on a container of shade 100.
 */
import type { BrandTokens, Glyphs } from '../builders.ts';
import type { PxText } from '../tokens.ts';
import type { ComposedElementLook, TextLook } from './looks.ts';

export type ListTextBlockElementRecord = {
  spacing: { title: { marginBottom: PxText } };
  title: TextLook;
  description: TextLook;
  icon: ComposedElementLook;
};

export const listTextBlockElementTheme = (
  { palette, spacing }: BrandTokens,
  { Question }: Glyphs<'Question'>,
): ListTextBlockElementRecord => ({
  spacing: { title: { marginBottom: spacing.s2 } },
  title: { appearance: 'microcopy-100-01', alternativeStyleProperties: { marginRight: spacing.s3 } },
  description: { appearance: 'body-100-04', alternativeStyleProperties: { marginRight: spacing.s3 } },
  icon: {
    size: 'xxxSmall',
    icon: { source: Question.Fill, svgProps: { fill: palette.color_01[50] } },
    container: { styles: { backgroundColor: palette.color_01[100] } },
  },
});
