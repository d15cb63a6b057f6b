import { escapeRegExp } from 'es-toolkit';
import type { HistoryListEntry } from '../entries.ts';
import { textOf } from '../messages/textOf.ts';
import { readRuns } from './textRuns.ts';

/** A place where the query was found, in the text that the message shows. */
export interface HistoryMatch {
  messageId: string;
  firstLetterOfWordIndex: number;
  wordLength: number;
  /** How far down its message it stands, from 0 to 1. */
  depth: number;
}

const ACCENTS = String.raw`[\u0300-\u036F]*`;
const WORD = String.raw`[a-z\d\u0300-\u036F]*`;

/** The query with or without accents, and the words that it is a part of. */
const createPattern = (query: string): RegExp => {
  const letters = Array.from(query, (letter) => (letter.trim() ? escapeRegExp(letter) + ACCENTS : String.raw`\s`));
  return new RegExp(WORD + letters.join('') + WORD, 'gi');
};

/** All places with the query, which is in small letters without accents: the newest message first, and each from its start. */
export const getMatches = (entries: readonly HistoryListEntry[], query: string): HistoryMatch[] => {
  const pattern = createPattern(query);
  return entries.toReversed().flatMap((entry) => {
    const record = entry.isSection ? undefined : textOf(entry.component);
    if (!record) return [];
    const text = readRuns(record)
      .map((run) => run.text)
      .join('');
    return Array.from(text.matchAll(pattern), ({ 0: words, index }) => ({
      messageId: entry.messageId,
      firstLetterOfWordIndex: index,
      wordLength: words.length,
      depth: index / text.length,
    }));
  });
};
