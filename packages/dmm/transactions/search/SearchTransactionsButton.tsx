import { Box } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ButtonOver } from '#components/button-over/ButtonOver.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useTransactionListContext } from '../context/TransactionListContext.ts';
import { SearchBar } from './SearchBar.tsx';

const SearchButton = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation();
  const open = useTransactionListContext((list) => list.handleSearchOnPreview);
  return (
    <ButtonOver label={t('DMM.transactions.searchBar')} onPress={open} style={styles.field}>
      {children}
    </ButtonOver>
  );
};

/** Looks like the search of a full list, and leads there. */
export const SearchTransactionsButton = () => {
  const { canOpen } = useDmmNavigation();
  const openFilters = useTransactionListContext((list) => list.handleNavigateToAdvancedFilters);
  if (!canOpen(DMMPaths.DMM_TRANSACTIONS_LIST)) return null;
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's6', pv: 's4' }}>
      <SearchBar
        InputWrapper={SearchButton}
        searchInputProps={{ native: { focusable: false, tabIndex: -1 } }}
        onPressFilter={openFilters}
      />
    </Box>
  );
};

const styles = StyleSheet.create({ field: { flex: 1 } });
