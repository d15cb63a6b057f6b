/*
 * Builds the client card's layout, spacing and text looks from brand tokens. Spacings are resolved
 * here, and so is the tag colour, but the card's background stays a token path for its consumer to
 * resolve.
 */
import type { BrandTokens } from '../builders.ts';

export const clientCardTheme = ({ palette, spacing, space }: BrandTokens) => ({
  container: { backgroundColor: 'color_01.70', maxWidth: 506, minHeight: 100, radius: 'xSmall', colorTag: palette.color_02[100] },
  content: { flexDirection: 'column', padding: space('s8', 's9') },
  tagsContainer: {
    container: { marginBottom: spacing.s7, flexWrap: 'wrap' },
    tag: { marginRight: spacing.s6, marginBottom: spacing.s4 },
  },
  headerTitle: { text: { appearance: 'subtitle-200-02' }, container: { marginBottom: spacing.s8 } },
  details: {
    container: { flexDirection: 'column', marginBottom: spacing.s5 },
    detail: {
      container: { alignItems: 'center', marginBottom: 24 },
      key: { container: { minWidth: 120 }, text: { appearance: 'body-75-02' } },
      value: { appearance: 'body-100-04' },
    },
  },
  showMoreButton: {
    wrapper: { cursor: 'pointer', alignItems: 'center' },
    iconElement: { size: 'xSmall', mode: 'full' },
    text: { appearance: 'body-100-04', colorsLevel: 'secondary' },
  },
});

/**
 * Inferred without const assertions, so values such as 'column' or 'xSmall' widen to string and a
 * consumer that needs a narrower union has to narrow them itself.
 */
export type ClientCardRecord = ReturnType<typeof clientCardTheme>;
