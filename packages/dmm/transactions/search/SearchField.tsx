import type { InputFieldHandle } from '@component-factory/components';
import { useEffect, useRef } from 'react';
import { Box } from '@component-factory/base';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import type { TransactionsListProps } from '../list/TransactionsListProps.ts';
import { ActiveFilterChips } from './ActiveFilterChips.tsx';
import { SearchBar } from './SearchBar.tsx';
import { useActiveFilters } from './useActiveFilters.ts';

export interface SearchFieldProps extends Pick<
  TransactionsListProps,
  'filters' | 'cycleIds' | 'onSearchTextChanged' | 'onUpdateFilters' | 'onCleanFilters'
> {
  autoFocus?: boolean;
  onFocus?: () => void;
}

/** Milliseconds without a key until the text is searched for. */
const PAUSE = 500;

/** The field holds its own text while the customer writes. When the search gets another in another way, the field shows it. */
const useFieldText = (searchText: string, onSearchTextChanged?: (searchText: string) => void) => {
  const field = useRef<InputFieldHandle>(null);
  const known = useRef(searchText);
  useEffect(() => {
    if (searchText === known.current) return;
    known.current = searchText;
    field.current?.updateValue(searchText);
  }, [searchText]);
  const report = (text: string) => {
    if (text === known.current) return;
    known.current = text;
    onSearchTextChanged?.(text);
  };
  return { field, report };
};

/** What a list is searched for: a text and other filters. */
export const SearchField = ({ autoFocus, onFocus, ...props }: SearchFieldProps) => {
  const { filters = {}, cycleIds = [] } = props;
  const { navigate } = useDmmNavigation();
  const { field, report } = useFieldText(filters.searchText ?? '', props.onSearchTextChanged);
  const activeFilters = useActiveFilters(filters, cycleIds);
  const openFilters = () => {
    if (cycleIds[0]) navigate(DMMPaths.DMM_ADVANCED_FILTERS, { cycleIds, filters });
  };
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ pt: 's4', ph: 's6', pb: 's5', gap: 's4' }}>
      <SearchBar
        searchInputProps={{
          _api: field,
          defaultValue: filters.searchText,
          debounceTime: PAUSE,
          inputProps: { autoFocus },
          onFocus: () => {
            DmmFirebaseActionEventsCreators.movementsList.search();
            onFocus?.();
          },
          onChangeValue: report,
        }}
        filterNumber={activeFilters.length || undefined}
        onPressFilter={openFilters}
      />
      <ActiveFilterChips {...props} activeFilters={activeFilters} />
    </Box>
  );
};
