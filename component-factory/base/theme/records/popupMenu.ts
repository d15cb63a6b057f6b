/*
 * Builds the look of a popup menu: the container, the defaults that items share, and a full look
 * for each item status. The caller supplies the shadow and the texts for the defaults and for an
 * item at rest; the texts of the other statuses are fixed here. A local helper assembles each
 * status from a background, an icon fill and a pair of texts.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { ElementSizeKey, PlainColor, ShadowToken } from '../tokens.ts';
import type { TextLook } from './looks.ts';

export type PopupMenuStatus = 'default' | 'selected' | 'hover' | 'pressed';
type IconLook = { size: ElementSizeKey; container: { styles: StyleRecord }; mode: 'inner' | 'full' };
type ItemTexts = { text: TextLook; description: TextLook };
/**
 * Each status carries its own background, texts and icon fill, but no padding or icon size; those
 * sit in the item defaults.
 */
export type PopupMenuItemState = ItemTexts & { container: StyleRecord; icon: { svgProps: { fill: PlainColor } } };

export type PopupMenuRecord = {
  animationDuration: number;
  spaceFromAnchor: number;
  container: StyleRecord;
  item: {
    defaults: ItemTexts & { container: StyleRecord; leftIcon: IconLook; rightIcon: IconLook };
    status: Record<PopupMenuStatus, PopupMenuItemState>;
  };
};

/** `texts` are those of an item at rest. */
export const popupMenuTheme = (
  { palette, spacing, space, borderRadius }: BrandTokens,
  shadow: ShadowToken,
  texts: { defaults: ItemTexts; idle: ItemTexts },
): PopupMenuRecord => {
  const { color_01: neutral, color_07: blue } = palette;
  // The order of the two colours matters, as both have the same type and a swap would compile.
  // Default passes neutral 50 then 400, and selected passes them reversed, which inverts the item.
  const state = (background: PlainColor, icon: PlainColor, { text, description }: ItemTexts): PopupMenuItemState => ({
    container: { backgroundColor: background },
    text,
    description,
    icon: { svgProps: { fill: icon } },
  });
  // Hover and pressed share these texts and differ in background alone, blue 60 against blue 80.
  const touched: ItemTexts = { text: { colorsLevel: 'primary' }, description: { colorsLevel: 'neutralPrimary' } };
  // Light-on-dark text levels, to go with the dark end of the neutral scale used as the selected
  // background.
  const selected: ItemTexts = { text: { colorsLevel: 'backDarkLinkDefault' }, description: { colorsLevel: 'backDarkLinkDefault' } };

  // The shadow is spread last into the container, so any key it shares with the styles above it
  // wins.
  return {
    animationDuration: 150,
    spaceFromAnchor: 18,
    container: {
      flexDirection: 'column',
      backgroundColor: neutral[50],
      borderRadius: borderRadius.micro,
      padding: space('s4', 's0'),
      ...shadow,
    },
    item: {
      defaults: {
        container: { padding: space('s5', 's6') },
        ...texts.defaults,
        leftIcon: { size: 'small', container: { styles: { marginRight: spacing.s4 } }, mode: 'full' },
        rightIcon: { size: 'xxSmall', container: { styles: { marginLeft: spacing.s4 } }, mode: 'full' },
      },
      status: {
        default: state(neutral[50], neutral[400], texts.idle),
        selected: state(neutral[400], neutral[50], selected),
        hover: state(blue[60], neutral[400], touched),
        pressed: state(blue[80], neutral[400], touched),
      },
    },
  };
};
