import { Box } from '@component-factory/base';
import { Search, type SearchProps } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { useFilterEvent } from './useFilterEvent.ts';

interface SearchBarProps extends Pick<SearchProps, 'searchInputProps' | 'InputWrapper'> {
  /** Absent without filters. */
  filterNumber?: number;
  onPressFilter: () => void;
}

/** The field for a text and the button for all other filters. */
export const SearchBar = ({ searchInputProps, filterNumber, onPressFilter, ...props }: SearchBarProps) => {
  const { t } = useTranslation();
  const sendFilterEvent = useFilterEvent();
  const openFilters = () => {
    sendFilterEvent();
    onPressFilter();
  };
  return (
    <Box styles={{ minHeight: 56, alignItems: 'center' }}>
      <Search
        {...props}
        searchInputProps={{ label: t('DMM.transactions.searchBar'), ...searchInputProps }}
        buttonProps={{ label: t('DMM.transactions.filterButton'), filterNumber, onPress: openFilters }}
      />
    </Box>
  );
};
