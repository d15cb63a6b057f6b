/** The same empty list each time, so that what reads it doesn't draw again. */
export const NONE: never[] = [];
