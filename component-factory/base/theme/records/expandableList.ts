/*
 * Builds the theme of an expandable list: arrows for the open and closed state, measures for
 * header and body, and the light colours. Values are grouped by platform, with root for what is
 * not tied to one, and web and native for what differs. Text appearance sits under size and colour
 * level under light, so a text's full look needs both branches.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import type { BrandTokens, Glyphs } from '../builders.ts';
import type { PlainColor } from '../tokens.ts';
import type { ComposedElementLook, TextLook } from './looks.ts';

type Props<T> = { props: T };
/**
 * All three keys are optional, so a reader has to allow for a missing one: header padding is given
 * only under root, body padding only under web and native.
 */
type ByPlatform<T> = { root?: T; web?: T; native?: T };
type Section = { text: ByPlatform<Props<TextLook>>; containerProps: ByPlatform<{ styles: StyleRecord }> };

export type ExpandableListRecord = {
  expanded: { arrow: ComposedElementLook };
  collapsed: { arrow: ComposedElementLook };
  size: { default: { header: Section; body: Section } };
  light: {
    arrow: ByPlatform<Props<{ svgProps: { fill: PlainColor } }>>;
    header: { text: ByPlatform<Props<TextLook>> };
    body: { text: ByPlatform<Props<TextLook>> };
  };
};

export const expandableListTheme = (
  { palette, spacing }: BrandTokens,
  { NavUp, NavDown }: Glyphs<'NavUp' | 'NavDown'>,
): ExpandableListRecord => {
  // Used both inside the arrows and in the light branch, which keeps the two fills equal.
  const fill = palette.color_02[100];
  // Only the glyph changes between expanded and collapsed, so the arrow keeps its size and margin
  // when the list toggles.
  const arrow = (source: IconForm): ComposedElementLook => ({
    icon: { source, svgProps: { fill } },
    mode: 'inner',
    size: 'small',
    container: { styles: { marginLeft: spacing.s6 } },
  });
  // The side paddings both platforms share; the bottom is added to each below, s7 on native and
  // 40px on web.
  const body = { paddingLeft: spacing.s7, paddingRight: spacing.s7 };
  // Header and body point to this one object. The const assertion keeps 'primary' from widening to
  // string, which the colour level's type would reject.
  const primary = { text: { root: { props: { colorsLevel: 'primary' as const } } } };
  return {
    expanded: { arrow: arrow(NavUp.Outline) },
    collapsed: { arrow: arrow(NavDown.Outline) },
    size: {
      default: {
        header: {
          text: { native: { props: { appearance: 'body-100-04' } }, web: { props: { appearance: 'subtitle-100-04' } } },
          containerProps: {
            root: {
              styles: {
                paddingTop: spacing.s8,
                paddingRight: spacing.s7,
                paddingBottom: spacing.s8,
                paddingLeft: spacing.s7,
                flexGrow: 1,
                flexShrink: 1,
                justifyContent: 'space-between',
                alignItems: 'center',
                flexDirection: 'row',
              },
            },
          },
        },
        body: {
          text: { native: { props: { appearance: 'microcopy-100-01' } }, web: { props: { appearance: 'body-100-02' } } },
          containerProps: {
            native: { styles: { ...body, paddingBottom: spacing.s7 } },
            web: { styles: { ...body, paddingBottom: '40px' } },
          },
        },
      },
    },
    light: { arrow: { root: { props: { svgProps: { fill } } } }, header: primary, body: primary },
  };
};
