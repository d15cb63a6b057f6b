/*
 * Builds the progress ring's theme from a thickness and its light and dark colours, while size,
 * line cap and the 500 duration are the same for every caller.
 */
import type { PlainColor } from '../tokens.ts';

type RingColors = { color: PlainColor; backgroundColor: PlainColor };

export type CircularProgressBarRecord = {
  default: { animation: { duration: number }; lineCap: 'round' | 'butt' | 'square'; size: number; thickness: number };
  variants: Record<'light' | 'dark', RingColors>;
};

export const circularProgressBarTheme = (
  thickness: number,
  variants: CircularProgressBarRecord['variants'],
): CircularProgressBarRecord => ({
  default: { animation: { duration: 500 }, lineCap: 'round', size: 50, thickness },
  variants,
});
