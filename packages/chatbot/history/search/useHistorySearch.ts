import { normalizeTextToSearch } from '@vantor/core/screen-kit/formatters';
import { groupBy } from 'es-toolkit';
import { useMemo, useState } from 'react';
import type { HistoryListEntry } from '../entries.ts';
import { getMatches, type HistoryMatch } from './getMatches.ts';

const SHORTEST = 2;
const NONE: HistoryMatch[] = [];

/** Finds what the customer looks for, and steps through it from the newest to the oldest. */
export const useHistorySearch = (entries: readonly HistoryListEntry[]) => {
  const [searchText, setSearchText] = useState('');
  const isSearching = searchText.length >= SHORTEST;
  const matchedList = useMemo(() => (isSearching ? getMatches(entries, searchText) : NONE), [entries, searchText, isSearching]);
  const matchesById = useMemo(() => groupBy(matchedList, ({ messageId }) => messageId), [matchedList]);

  const [step, setStep] = useState({ matchedList, index: 0 });
  const currentIndex = step.matchedList === matchedList ? step.index : 0;

  return {
    isSearching,
    search: (text: string) => setSearchText(normalizeTextToSearch(text)),
    matchedList,
    matchesById,
    currentIndex,
    currentMatch: matchedList[currentIndex],
    goTo: (index: number) => setStep({ matchedList, index }),
  };
};
