/*
 * Renders a text with its matched ranges emphasised. `cutText` turns the ranges into consecutive
 * pieces that together give the whole text again, and the component wraps the matches among them.
 */
import type { FontWeightKey, StyleRecord } from '@component-factory/base';
import { sortBy } from 'es-toolkit';
import { Typography, TypographyHighlight } from '#typography/index.ts';
import type { HighlightRange } from './types.ts';

export type TextHighlightProps = {
  highlightIndices?: readonly HighlightRange[];
  fontWeight?: FontWeightKey;
  styles?: StyleRecord;
  children: string;
};

type Piece = { start: number; text: string; isMatch: boolean };

/** Cuts a text where its ranges, which may overlap, begin and end. */
export function cutText(text: string, ranges: readonly HighlightRange[] = []): Piece[] {
  const pieces: Piece[] = [];
  let at = 0;
  // Takes the text from `at` up to `end` as one piece. `at` never goes back, so what an earlier
  // range has covered isn't repeated and no piece is empty.
  const take = (end: number, isMatch: boolean) => {
    if (end > at) pieces.push({ start: at, text: text.slice(at, end), isMatch });
    at = Math.max(at, end);
  };
  for (const [start, end] of sortBy(ranges, [([first]) => first])) {
    take(start, false);
    // `end` is the last matched character, while `slice` stops before its end, hence the 1.
    take(Math.min(end + 1, text.length), true);
  }
  take(text.length, false);
  return pieces;
}

/** A text in which some characters stand out. */
export const TextHighlight = ({ highlightIndices, fontWeight, styles, children }: TextHighlightProps) => (
  <Typography fontWeight={fontWeight} styles={styles}>
    {cutText(children, highlightIndices).map(({ start, text, isMatch }) =>
      isMatch ? (
        <TypographyHighlight key={start} fontWeight={fontWeight}>
          {text}
        </TypographyHighlight>
      ) : (
        text
      ),
    )}
  </Typography>
);
