/*
 * Builds the footer's theme in two steps, brand tokens and glyph first, then the shadow. The
 * shadow is spread last and wins over equal keys. The container's relative position anchors the
 * absolutely placed close element.
 */
import type { BrandTokens, Glyphs } from '../builders.ts';
import type { ShadowToken } from '../tokens.ts';

export const footerContainerTheme =
  ({ palette, space }: BrandTokens, { NavClose }: Glyphs<'NavClose'>) =>
  ({ shadow }: { shadow: ShadowToken }) => ({
    container: {
      flex: 1,
      padding: space('s7', 's10'),
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
      position: 'relative',
      ...shadow,
    },
    closeElement: {
      container: { position: 'absolute', right: 56, top: 24, zIndex: 2 },
      element: { icon: { source: NavClose.Fill, svgProps: { fill: palette.color_01[100] } }, size: 'small', mode: 'full' },
    },
  });

/**
 * Unwraps both calls to reach the finished theme.
 */
export type FooterContainerRecord = ReturnType<ReturnType<typeof footerContainerTheme>>;
