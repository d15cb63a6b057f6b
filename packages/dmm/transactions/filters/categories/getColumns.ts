import { clamp } from 'es-toolkit';

/** Points that a letter takes, about. */
const LETTER = 6.5;
const PADDING = 4;
const LONGEST_WORD = 16;

/** How many names fit side by side, so that they break at blanks alone. */
export const getColumns = (names: readonly string[], width: number): number => {
  const longest = Math.max(0, ...names.flatMap((name) => name.split(' ').map((word) => word.length)));
  return clamp(Math.floor(width / (Math.min(longest, LONGEST_WORD) * LETTER + PADDING)), 2, 4);
};
