import { Box } from '@component-factory/base';
import { Chip, SearchInput } from '@component-factory/components';
import { DMMActions } from '@vantor/dmm';
import { FooterButtons } from '@vantor/dmm/components';
import { DmmNavigationContext, inertNavigation } from '@vantor/dmm/navigation';
import {
  MonthSectionHeader,
  SelectChip,
  TransactionListContextProvider,
  TransactionsListSections,
  useCycleIds,
  useRemoteTransactions,
} from '@vantor/dmm/transactions';
import { useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { SelectionBarMode } from '../../../../packages/dmm/constants/SelectionBarMode.ts';
import { TransactionsSearchIds } from '../../../../packages/dmm/enums/TransactionsSearchIds.ts';
import { getSelectionMode } from '../../../../packages/dmm/state/transactions/selectors.ts';

const { selectPrimaryTransactions, updateSelectionMode, clearAllSelectedTransactions } = DMMActions.transactions;

const LAYOUTS = [{ name: 'Full' }, { name: 'Header above search', headerAboveSearch: true }, { name: 'Preview', preview: true }];

/** All transactions: search for some, select some, or open what can be done with one. */
export const Page = () => {
  const dispatch = useDispatch();
  const isSelecting = useSelector(getSelectionMode) !== SelectionBarMode.INACTIVE;
  const [searchText, search] = useState('');
  const [layout, setLayout] = useState(0);
  const filters = useMemo(() => ({ searchText }), [searchText]);
  const { transactionsSections, requestState } = useRemoteTransactions({
    searchId: TransactionsSearchIds.TransactionsListFull,
    cycleIds: useCycleIds('all'),
    filters,
  });
  const toggleSelection = () => {
    dispatch(clearAllSelectedTransactions());
    dispatch(updateSelectionMode(isSelecting ? SelectionBarMode.INACTIVE : SelectionBarMode.ACTIVE_CANCEL));
  };
  return (
    <DmmNavigationContext value={inertNavigation}>
      <Box styles={{ height: 800, margin: '-16px' }}>
        <TransactionListContextProvider
          data={transactionsSections}
          onSelectTransactions={(transactionIds, isSelected) => dispatch(selectPrimaryTransactions({ transactionIds, isSelected }))}
        >
          <TransactionsListSections
            key={layout}
            preview={LAYOUTS[layout]?.preview}
            headerAboveSearch={LAYOUTS[layout]?.headerAboveSearch}
            data={transactionsSections}
            searchText={searchText}
            showSearchHighlights
            isSearching={requestState === 'loading'}
            searchBackgroundColor="color_01.50"
            listHeaderComponent={
              <MonthSectionHeader cycleMonth={12} cycleStartDate="2026-12-05" cycleEndDate="2027-01-04" cycleTotal={1204.5} />
            }
            listEmptyComponent={<Chip label="Nothing found: search for all" onPress={() => search('')} />}
            searchComponent={
              <Box styles={{ flexDirection: 'column', gap: 12, paddingVertical: 16 }}>
                <Box sx={{ ph: 's6' }}>
                  <SearchInput placeholder="Search transactions" onChangeValue={search} />
                </Box>
                <Box styles={{ justifyContent: 'space-between' }} sx={{ pl: 's6' }}>
                  <Chip label={LAYOUTS[layout]?.name} onPress={() => setLayout((layout + 1) % LAYOUTS.length)} />
                  <SelectChip mode={isSelecting ? 'cancel' : 'select'} onPress={toggleSelection} />
                </Box>
              </Box>
            }
          />
        </TransactionListContextProvider>
        {isSelecting && (
          <FooterButtons
            primaryButton={{ label: 'Choose these', onPress: toggleSelection }}
            secondaryButton={{ label: 'Choose none', onPress: toggleSelection }}
          />
        )}
      </Box>
    </DmmNavigationContext>
  );
};
