import type { InputFieldHandle } from '@component-factory/components';
import { useEffect, useRef } from 'react';
import { Box, useHandler } from '@component-factory/base';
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

/**
 * The field holds its own text while the customer writes, and tells it after a pause, or as soon as they leave it.
 * When the search gets another in another way, the field shows it.
 */
const useFieldText = (searchText: string, onSearchTextChanged?: (searchText: string) => void) => {
  const field = useRef<InputFieldHandle>(null);
  const known = useRef(searchText);
  const written = useRef(searchText);
  useEffect(() => {
    if (searchText === known.current) return;
    known.current = searchText;
    written.current = searchText;
    field.current?.updateValue(searchText);
  }, [searchText]);
  const write = (text: string) => {
    written.current = text;
  };
  const report = useHandler(() => {
    if (written.current === known.current) return;
    known.current = written.current;
    onSearchTextChanged?.(written.current);
  });
  useEffect(() => report, [report]); // a selection takes the field's place
  return { field, write, report };
};

/** What a list is searched for: a text and other filters. */
export const SearchField = ({ autoFocus, onFocus, ...props }: SearchFieldProps) => {
  const { filters = {}, cycleIds = [] } = props;
  const { navigate } = useDmmNavigation();
  const { field, write, report } = useFieldText(filters.searchText ?? '', props.onSearchTextChanged);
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
          onChange: write,
          onChangeValue: report,
          onBlur: report,
        }}
        filterNumber={activeFilters.length || undefined}
        onPressFilter={openFilters}
      />
      <ActiveFilterChips {...props} activeFilters={activeFilters} />
    </Box>
  );
};
