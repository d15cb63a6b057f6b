/** Rows of a preview of transactions. */
export const PREVIEW_TRANSACTIONS_NUMBER = 5;
/** Transactions that a page of a search asks for, unless its filters set a limit. */
export const MIN_PAGE_SIZE_TRANSACTIONS = 20;
/** Categories that a pie shows one by one; the palettes hold as many colours, and one for the others. */
export const MAX_CIRCULAR_GRAPH_CATEGORIES = 5;
/** Budgets that the dashboard's card shows. */
export const BUDGETS_WIDGETS_MAX_ITEMS = 5;
/** In milliseconds. */
export const TOAST_DISMISS_TIMER = 3000;
/** Of the row at the top of the pages. */
export const MENU_HEIGHT = 56;
/** A screen of fewer points in width has less room for words. */
export const NARROW_SCREEN = 360;
/** In euros. */
export const BUDGETS_MAX_INPUT_VALUE = 9_999_999;
export const TAG_MAX_CHARACTERS = 30;
export const MAX_TAGS_PER_TRANSACTION = 10;
/** What may be typed of a tag's name, from the empty text on. */
export const REGEX_OF_VALID_TAG = /^[\p{L}\p{M}\p{N} _-]*$/u;
export const CUSTOM_CATEGORY_MAX_CHARACTERS = 20;
/** What may be typed of a category's name, from the empty text on. */
export const REGEX_OF_VALID_CUSTOM_CATEGORY_NAME = /^[\p{L}\p{M}\p{N} &.,'’-]*$/u;
