/** Rows that a search is about to replace. */
export const DIMMED = { opacity: 0.5 };
