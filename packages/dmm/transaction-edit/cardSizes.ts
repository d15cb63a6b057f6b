// The cards of the pages that edit transactions, in points.
export const CARD_SLIDER_ITEM_WIDTH = 312;
export const CARD_SLIDER_ITEM_HEIGHT = 140;
/** Of the second brand's card for several transactions, as is the next one. */
export const CARD_SLIDER_ITEM_WIDTH_QX = 312;
export const CARD_SLIDER_ITEM_HEIGHT_QX = 100;
/** Of the icon on the card for several transactions. */
export const CATEGORY_ICON_WIDTH = 48;
export const MARGIN_LEFT_CATEGORY_ICON = 16;
