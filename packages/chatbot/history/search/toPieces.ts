import type { TextRecord } from '#messages/index.ts';
import type { HistoryMatch } from './getMatches.ts';
import { readRuns, sliceRuns, writeRuns } from './textRuns.ts';

/** A part of a message's text, with its tags. */
export interface MatchPiece {
  /** Where it begins in what is seen of the text. */
  start: number;
  html: string;
  /** Set where it was found. */
  match?: HistoryMatch;
}

/** Divides a text at its matches, which come in their order. */
export const toPieces = (record: TextRecord, matches: readonly HistoryMatch[]): MatchPiece[] => {
  const runs = readRuns(record);
  const cut = (start: number, end: number) => ({ start, html: writeRuns(sliceRuns(runs, start, end)) });
  let read = 0;
  const pieces = matches.flatMap((match): MatchPiece[] => {
    const start = match.firstLetterOfWordIndex;
    const before = cut(read, start);
    read = start + match.wordLength;
    return [before, { ...cut(start, read), match }];
  });
  return [...pieces, cut(read, Infinity)].filter(({ html }) => html);
};
