/** The least that a history of savings shows. */
export const HISTORY_TOTAL_MONTHS = 12;
/** Of a history's lowest bar, in per cent of the chart's height. */
export const VERTICAL_BARS_MINIMUM_HEIGHT_PERCENTAGE = 15;

// Of the pages that tell more.
export const MARGIN_TOP = 60;
/** Scrolled so far, a page's large title is out of view. */
export const DETAIL_TITLE_HEIGHT = 20;
/** Scrolled so much further, the title in the header is fully seen. */
export const OPACITY_TRAVEL = 3;

export const SAVED_INVESTED_TRANSLATION_KEY = 'DMM.dashboard.generalView.activity.widgets.savedInvested';
export const SAVED_INVESTED_EMPTY_STATE_TRANSLATION_KEY = `${SAVED_INVESTED_TRANSLATION_KEY}.emptyState`;
export const SAVED_INVESTED_DETAIL_TRANSLATION_KEY = `${SAVED_INVESTED_TRANSLATION_KEY}.detail`;
