// The bounds of amounts, in euros.
export const MIN_INPUT_NUMBER = 0;
export const MAX_INPUT_NUMBER = 9_999_999;
/** Of the form that leaves the goal's details for later. */
export const MAX_LENGTH_DECIDE_LATER = 9999;
export const MAX_LENGTH_DECIMAL = 2;

// The lengths of texts.
export const MAX_LENGTH_INPUT_NUMBER = 7;
/** Of a goal's name. */
export const MAX_LENGTH_TEXT_INPUT = 24;

/** The months of expenses that an emergency fund can cover. */
export const EMERGENCY_FUND_MULTIPLIERS = [3, 6, 9, 12] as const;
