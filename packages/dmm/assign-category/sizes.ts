import { CARD_SLIDER_ITEM_HEIGHT } from '#transaction-edit/cardSizes.ts';

// In points.
/** Of the title block, until it is measured. */
export const TITLE_INFO_HEIGHT = 88;
/** Of the band that the select-all button adds below the cards. */
export const SELECT_ALL_BUTTON_HEIGHT = 44;
/** The category's icon stands over the card's top edge. */
export const CARD_SLIDER_WITHOUT_BUTTON_HEIGHT = CARD_SLIDER_ITEM_HEIGHT + 64;
export const CARD_SLIDER_HEIGHT = CARD_SLIDER_WITHOUT_BUTTON_HEIGHT + SELECT_ALL_BUTTON_HEIGHT;
