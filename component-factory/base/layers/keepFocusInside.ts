/** A phone's screen reader stays in a dialog by itself. */
export const keepFocusInside = (_view: unknown): (() => void) | undefined => undefined;
