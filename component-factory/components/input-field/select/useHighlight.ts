import { useRef, useState } from 'react';
import type { SelectOption } from './types.ts';

/** The row that a key would choose. Keys move it round the list, from the chosen row on. */
export const useHighlight = (rows: readonly SelectOption[], isSelected: (row: SelectOption) => boolean) => {
  const [highlightedIndex, setHighlightedIndex] = useState<number>();
  const highlightOrigin = useRef<'keyboard' | 'mouse'>('keyboard');
  const move = (step: 1 | -1) => {
    highlightOrigin.current = 'keyboard';
    const start = Math.max(0, rows.findIndex(isSelected));
    setHighlightedIndex((index) => (index === undefined ? start : (index + step + rows.length) % rows.length));
  };
  return { highlight: { highlightedIndex, setHighlightedIndex, highlightOrigin }, move };
};
