/*
 * Describes a modal's look and supplies two brand-independent or brand-derived pieces of it: a
 * constant set of alignments and a gradient for a pane. Most layout entries are split by platform,
 * with styles under root or native.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { PlainColor } from '../tokens.ts';
import type { ComposedElementLook, TextLook } from './looks.ts';

/**
 * Both sides are optional, so an empty object is valid and a reader must check for each before
 * using its styles.
 */
type ByPlatform = { root?: { styles: StyleRecord }; native?: { styles: StyleRecord } };
type Glyph = { source: IconForm; svgProps: { fill: PlainColor } & Partial<Record<'width' | 'height', string>> };
type Pane = 'doubleContent' | 'leftContent' | 'rightContent';

export type ModalRecord = {
  closeIcon: Glyph;
  containerCloseIcon: StyleRecord;
  icon: Glyph;
  typography: Record<'title' | 'subtitle', { native: { props: TextLook } }>;
  /**
   * The three shared areas are required, while the entries for the panes may be left out.
   */
  size: Record<'container' | 'content' | 'middleContent', ByPlatform> &
    Partial<Record<Pane, ByPlatform>> & {
      footer: ByPlatform;
      composedIcon: ComposedElementLook & { styles: StyleRecord };
      composedCloseIcon: ComposedElementLook;
    };
  colors: Record<'content' | 'doubleContent' | 'leftContent', ByPlatform> & { composedIcon: StyleRecord };
  alignment: Record<'footerButtonArea' | 'middleContent' | 'rightContent', ByPlatform>;
};

/**
 * Needs no tokens, so it is a plain constant; the same object is handed to each importer and must
 * not be mutated.
 */
export const modalAlignment: ModalRecord['alignment'] = {
  footerButtonArea: { native: { styles: { flexDirection: 'column' } } },
  middleContent: { native: { styles: { alignItems: 'center' } } },
  rightContent: { root: { styles: { flexDirection: 'column' } } },
};

/** The left pane of the two-pane layout. */
export const modalPaneGradient = ({ palette: { color_02: brand } }: BrandTokens): ByPlatform => ({
  root: { styles: { background: `linear-gradient(180deg, ${brand[100]}, ${brand[200]})` } },
});
