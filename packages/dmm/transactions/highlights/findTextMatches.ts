import { normalizeTextToSearch, removeDiacritics } from '@vantor/core/screen-kit/formatters';
import type { TextPart } from './TextPart.ts';

/** A text as it is compared, and for each of its characters the position that it had before. */
const toComparable = (text: string) => {
  let comparable = '';
  const positions: number[] = [];
  let position = 0;
  for (const character of text) {
    const plain = removeDiacritics(character).toLowerCase();
    comparable += plain;
    for (let index = 0; index < plain.length; index += 1) positions.push(position);
    position += character.length;
  }
  return { comparable, positions: [...positions, text.length] };
};

/** Splits a text where a search text stands in it, whatever its case and accents. */
export const findTextMatches = (text: string, searchText: string): TextPart[] => {
  const searched = normalizeTextToSearch(searchText);
  const { comparable, positions } = toComparable(text);
  const parts: TextPart[] = [];
  let read = 0;
  const add = (end: number | undefined, isMatch: boolean) => {
    const part = text.slice(read, end);
    read += part.length;
    if (part) parts.push({ text: part, isMatch });
  };
  for (let start = searched ? comparable.indexOf(searched) : -1; start >= 0;) {
    const end = start + searched.length;
    add(positions[start], false);
    add(positions[end], true);
    start = comparable.indexOf(searched, end);
  }
  add(undefined, false);
  return parts;
};
