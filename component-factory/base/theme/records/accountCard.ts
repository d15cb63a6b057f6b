/*
 * Builds the look of an account card from a brand's tokens, glyphs and shadows, once for the
 * default layout and once for big resolutions. Small inner helpers produce the parts that differ
 * only in a few measures, and what both layouts have in common is spread into each. The record's
 * type is inferred from the returned object, so a key added, moved or removed here changes the
 * type for its readers as well.
 */
import type { BrandTokens, Glyphs } from '../builders.ts';
import type { ElementSizeKey, PxText, ShadowToken } from '../tokens.ts';

type CardShadows = { defaultShadow: ShadowToken; hoverShadow: ShadowToken };

/**
 * Takes its input in two steps: tokens and glyphs first, then the shadows. The result of the first
 * call is a function, not yet a record.
 */
export const accountCardTheme =
  ({ palette, spacing, space, borderRadius }: BrandTokens, { NavMoreV, NavRight }: Glyphs<'NavMoreV' | 'NavRight'>) =>
  ({ defaultShadow, hoverShadow }: CardShadows) => {
    // Only the hover elevation varies: 2 in the default layout, 3 in the big one, both resting at
    // 1. The primary tag goes from shade 100 to 200 on hover, while the secondary keeps 400 in
    // both states.
    const paper = (hoverElevation: number) => ({
      backgroundColor: 'color_01.50',
      shadow: { default: 1, hover: hoverElevation },
      colorTag: {
        primary: { default: { backgroundColor: palette.color_02[100] }, hover: { backgroundColor: palette.color_02[200] } },
        secondary: { default: { backgroundColor: palette.color_01[400] }, hover: { backgroundColor: palette.color_01[400] } },
      },
    });
    // The first measure serves top and bottom, then come right and left.
    // `floatingContent(spacing.s4, spacing.s4, spacing.s6)` therefore pads s4 on three sides and
    // s6 on the left. The hover state holds nothing but its shadow; border, padding and colours
    // are stated under `default` alone.
    const floatingContent = (vertical: PxText, right: PxText, left: PxText) => ({
      container: {
        default: {
          styles: {
            border: `1px solid ${palette.color_01[80]}`,
            borderRadius: borderRadius.xSmall,
            backgroundColor: palette.color_01[50],
            paddingTop: vertical,
            paddingRight: right,
            paddingBottom: vertical,
            paddingLeft: left,
            transition: 'all 400ms',
          },
          shadow: defaultShadow,
        },
        hover: { shadow: hoverShadow },
      },
    });
    // Spread shallowly into both layouts, so within one record they hold the very same `menu`,
    // `link` and `sticker` objects; changing one in place would change the other layout too.
    const shared = {
      sticker: { position: 'bottom' },
      menu: {
        icon: { appearance: 'primary-400', iconSource: NavMoreV.Fill, mode: 'inner', size: 'small' },
        popupMenu: { placement: 'bottom-end' },
      },
      link: { source: NavRight.Fill, svgProps: { fill: palette.color_02[100] } },
    };
    // Used as it is for both balance titles; the accountant's title copies it and adds a margin of
    // its own, s1 where the enabled text has s4.
    const disabled = { colorToken: 'interaction-03-90' };
    // The small mobile entry repeats the path of the account name with a `maxWidth` of 150,
    // against 200 in the default layout. `expire` and the balance's `accountant` exist only under
    // `bigResolution`, so code that handles both layouts can't count on them. The casts on
    // `borderRadiusLevel` keep the key type, as a bare literal would widen to string here.
    return {
      root: { transition: 'all 400ms', width: '100%' },
      resolutions: { mobileSmall: { account: { name: { alternativeStyleProperties: { maxWidth: 150 } } } } },
      base: {
        default: {
          ...shared,
          wrapper: { borderRadiusLevel: 'micro' as ElementSizeKey },
          paper: { ...paper(2), content: { padding: spacing.s6, paddingRight: spacing.s4 } },
          account: {
            avatar: { container: { marginRight: spacing.s6 }, content: { size: 'small' } },
            name: { appearance: 'body-100-04', numberOfLines: 1, alternativeStyleProperties: { maxWidth: 200 } },
            number: { appearance: 'microcopy-75-02' },
          },
          balance: {
            container: {
              default: { justifyContent: 'space-between', paddingTop: spacing.s6 },
              withFloatingContent: { paddingBottom: spacing.s7 },
            },
            content: { title: { root: { appearance: 'microcopy-25-04' }, disabled }, value: { size: 'small' } },
          },
          floatingContent: floatingContent(spacing.s4, spacing.s4, spacing.s6),
        },
        bigResolution: {
          ...shared,
          wrapper: { borderRadiusLevel: 'xxxSmall' as ElementSizeKey },
          paper: { ...paper(3), content: { padding: space('s7', 's8') } },
          account: {
            avatar: { container: { marginRight: spacing.s6 }, content: { size: 'large' } },
            name: { appearance: 'subtitle-100-04', numberOfLines: 1 },
            number: { appearance: 'body-100-02' },
          },
          expire: {
            text: { root: { colorToken: 'interaction-03-100', appearance: 'microcopy-75-03' } },
            spacerTop: { default: 0, withMenu: spacing.s4 },
            divider: { size: '24px', margin: `0 ${spacing.s4} 0 ${spacing.s6}` },
          },
          balance: {
            container: {
              default: { justifyContent: 'space-between', paddingTop: 40 },
              withFloatingContent: { paddingBottom: spacing.s6 },
            },
            content: {
              title: { root: { appearance: 'microcopy-75-07' }, disabled },
              value: { size: 'large' },
              accountant: {
                spacerTop: 4,
                content: {
                  title: {
                    root: { appearance: 'body-75-01' },
                    default: { alternativeStyleProperties: { marginRight: spacing.s4 } },
                    disabled: { ...disabled, alternativeStyleProperties: { marginRight: spacing.s1 } },
                  },
                  value: { size: 'xxSmall' },
                },
              },
            },
          },
          floatingContent: floatingContent(spacing.s5, spacing.s6, spacing.s7),
        },
      },
    };
  };

/**
 * Unwrapped twice because the builder is curried; a single `ReturnType` would give the inner
 * function.
 */
export type AccountCardRecord = ReturnType<ReturnType<typeof accountCardTheme>>;
