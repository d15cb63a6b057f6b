/*
 * Narrows rows by a fuzzy search and marks what matched in them; a search that finds nothing gives
 * a single row saying so, in English or Portuguese.
 */
import { useTheme } from '@component-factory/base';
import Fuse, { type FuseResult } from 'fuse.js';
import { useMemo } from 'react';
import { useKept } from '../state/useKept.ts';
import type { SelectOption } from './types.ts';

const NO_RESULTS = { pt: 'Sem resultados', en: 'No results found' };

const withMatches = ({ item, matches }: FuseResult<SelectOption>): SelectOption => ({ ...item, highlightIndices: matches?.[0]?.indices });

/** The rows that a search leaves, best first; all of them without one. */
export const useVisibleRows = (composed: readonly SelectOption[], query: string): readonly SelectOption[] => {
  const rows = useKept(composed);
  // A `searchValue` in one row moves the search to that key for the whole list.
  const key = rows.some(({ searchValue }) => searchValue !== undefined) ? 'searchValue' : 'value';
  // Building the index is costly for long lists, so it is kept until the rows or the key change,
  // not rebuilt for each query.
  const search = useMemo(() => new Fuse(rows, { keys: [key], threshold: 0.5, includeMatches: true, ignoreDiacritics: true }), [rows, key]);
  const noResults = NO_RESULTS[useTheme()?.locale.default.startsWith('en') ? 'en' : 'pt'];
  return useMemo(() => {
    if (query === '') return rows;
    const found = search.search(query).map(withMatches);
    return found.length > 0 ? found : [{ key: 'no-results-key', type: 'no-results', value: noResults }];
  }, [rows, search, query, noResults]);
};
