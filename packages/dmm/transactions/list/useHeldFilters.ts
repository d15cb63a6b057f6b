import { useNavigation } from '@react-navigation/native';
import { isEqual } from 'es-toolkit';
import { useState } from 'react';
import type { TransactionFilters } from '#state/searches/types.ts';

const NO_FILTERS: TransactionFilters = {};

/** A list's filters: those of its screen, until the customer changes them in the list. A text that was searched for outlasts the screen's changes. */
export const useHeldFilters = (given = NO_FILTERS, onCleanFilters?: () => void) => {
  const navigation = useNavigation();
  const [filters, setFilters] = useState(given);
  const [seen, setSeen] = useState(given);
  if (!isEqual(seen, given)) {
    setSeen(given);
    setFilters({ searchText: filters.searchText, ...given });
  }
  const change = (changes: TransactionFilters) => setFilters((current) => ({ ...current, ...changes }));
  return {
    filters,
    onSearchTextChanged: (searchText: string) => change({ searchText }),
    onUpdateFilters: (changes: TransactionFilters) => {
      change(changes);
      // The page is opened with its filters: whoever comes back to it finds the latest.
      navigation.setParams({ filters: { ...given, ...changes } });
    },
    onCleanFilters: () => {
      setFilters(NO_FILTERS);
      onCleanFilters?.();
    },
  };
};
