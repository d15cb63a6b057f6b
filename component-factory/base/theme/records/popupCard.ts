/*
 * Builds the look of a popup card and the list items in it. Spacing and card look come from the
 * caller, while item measures, colours and states are set here from the palette, a Check glyph and
 * style tokens. A small helper turns an appearance and an optional container into the look of one
 * item state.
 */
import type { SxRecord } from '#styles/types.ts';
import type { BrandTokens, Glyphs } from '../builders.ts';
import type { ColorToken, ElementSizeKey, TypographyAppearance } from '../tokens.ts';
import type { ComposedElementLook, TextLook } from './looks.ts';

export type PopupCardSpacing = 'small' | 'medium' | 'large';
/**
 * Hovering a selected item is a state of its own, because each state is a complete look and
 * nothing is merged between them.
 */
export type PopupCardStatus = 'default' | 'disabled' | 'hover' | 'selected' | 'selectedHover';
type ItemLook = { container?: SxRecord; title: TextLook; description: TextLook };
type CardLook = { elevation: number; borderColor?: ColorToken; borderWidth?: number; borderStyle?: 'solid'; minWidth?: number };
type SpacingLook = Record<PopupCardSpacing, Pick<SxRecord, 'ph' | 'pv'>>;

export type PopupCardRecord = {
  size: {
    container: { spacing: SpacingLook };
    card: CardLook;
    popper: { gap: ElementSizeKey };
    listItem: {
      container: SxRecord;
      icon: { container: SxRecord; size: ElementSizeKey };
      selectedIcon: { container: SxRecord; icon: ComposedElementLook };
    };
  };
  variants: { listItem: Record<PopupCardStatus, ItemLook> };
};

/**
 * Title and description receive the very same text object, so mutating one would change the other.
 */
const item = (appearance: TypographyAppearance, container?: SxRecord): ItemLook => {
  const text: TextLook = { colorToken: 'primary-light', appearance };
  // Without a container the spread of undefined adds nothing, so the key is absent rather than set
  // to undefined.
  return { title: text, description: text, ...(container && { container }) };
};

/**
 * In the item states, the appearance marks selection and the background marks hover: selectedHover
 * joins body-100-04 from selected with color_01.80 from hover. Change either in both places to
 * keep them consistent.
 */
export const popupCardTheme = (
  { palette }: BrandTokens,
  { Check }: Glyphs<'Check'>,
  { spacing, card }: { spacing: SpacingLook; card: CardLook },
): PopupCardRecord => ({
  size: {
    container: { spacing },
    card,
    popper: { gap: 'micro' },
    listItem: {
      container: { h: 'large', br: 'micro', pv: 'mini', ph: 'micro', mb: 'micro' },
      icon: { container: { mr: 'micro' }, size: 'xSmall' },
      selectedIcon: {
        container: { mr: 'micro' },
        icon: { size: 'xSmall', icon: { source: Check.Outline }, fill: palette.color_01[400] },
      },
    },
  },
  variants: {
    listItem: {
      default: item('body-100-02'),
      disabled: item('body-100-02', { opacity: '020' }),
      hover: item('body-100-02', { bg: 'color_01.80' }),
      selected: item('body-100-04'),
      selectedHover: item('body-100-04', { bg: 'color_01.80' }),
    },
  },
});
