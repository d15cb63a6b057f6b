/*
 * Builds the look of a page switcher from brand tokens, with the control icons and the text
 * appearance chosen by the caller. One local helper makes the item look for each state, so the
 * states differ in icon fill and, for the active one, in an added container.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { PlainColor, PxText, TypographyAppearance } from '../tokens.ts';
import type { ComposedElementLook, TextLook } from './looks.ts';

type PageControl = 'firstPage' | 'prevPage' | 'nextPage' | 'lastPage';
type ItemLook = { container?: StyleRecord; iconElement: ComposedElementLook; textElement: TextLook };

export type PaginationRecord = {
  morePagesIndicator: string;
  maxPagesToShow: number;
  /**
   * The intersection makes marginRight mandatory and a pixel text, whatever StyleRecord allows for
   * it.
   */
  defaults: { container: StyleRecord & { marginRight: PxText } };
  icons: Record<PageControl, IconForm>;
  item: Record<'default' | 'active' | 'disabled', ItemLook>;
};

export const paginationTheme = (
  { palette, spacing }: BrandTokens,
  icons: PaginationRecord['icons'],
  appearance: TypographyAppearance,
): PaginationRecord => {
  // The icon look carries a fill but no source; the glyphs travel separately under icons, and the
  // two have to be combined by the consumer.
  const item = (fill: PlainColor): ItemLook => ({
    iconElement: { mode: 'inner', size: 'small', icon: { svgProps: { fill } } },
    textElement: { colorsLevel: 'primary', appearance },
  });
  // Equal width and height of 30px with a 50% radius make each item a circle. The active item
  // spreads the helper's result first and then adds its border, so its text and icon settings stay
  // in step with the others.
  return {
    morePagesIndicator: '...',
    maxPagesToShow: 3,
    defaults: {
      container: {
        borderRadius: '50%',
        width: '30px',
        height: '30px',
        alignItems: 'center',
        justifyContent: 'center',
        marginRight: spacing.s6,
      },
    },
    icons,
    item: {
      default: item(palette.color_01[400]),
      active: {
        ...item(palette.color_02[100]),
        container: { border: `1px solid ${palette.color_01[400]}`, backgroundColor: 'transparent' },
      },
      disabled: item(palette.color_01[90]),
    },
  };
};
