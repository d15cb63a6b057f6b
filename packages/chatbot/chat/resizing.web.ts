/** A browser scales what changes its size, and the list would measure its rows so. */
export const RESIZING = undefined;
