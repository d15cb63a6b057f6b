const FINGER = 44;

/** How far beyond its edges a control of this length can be touched. */
export const fingerSlop = (length: number): number => Math.max(0, (FINGER - length) / 2);
