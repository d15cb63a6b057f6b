/*
 * Shows the full transaction list under a chip that steps through the layouts. The chip changes an
 * index, and the chosen layout supplies both the chip's label and the extra list options. What the
 * list reports as selected is passed on to the store.
 */
import { Box } from '@component-factory/base';
import { Chip } from '@component-factory/components';
import { DMMActions } from '@vantor/dmm';
import { StandInNavigation } from '@vantor/core/navigation';
import { TransactionsListData } from '@vantor/dmm/transactions';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { TransactionsSearchIds } from '@vantor/dmm/enums/TransactionsSearchIds.ts';

const LAYOUTS = [{ name: 'Full' }, { name: 'Header above search', headerAboveSearch: true }];

/** All transactions: search for some, select some, or open what can be done with one. */
export const Page = () => {
  const dispatch = useDispatch();
  const [layout, setLayout] = useState(0);
  // The `!` holds because the index wraps: with two layouts it goes 0, 1, 0. Taking `name` out
  // leaves just the list options, none for "Full". The name is also the list's key, so names must
  // be unique, and a change of layout remounts the list and drops its local state.
  const { name, ...options } = LAYOUTS[layout]!;
  return (
    <StandInNavigation>
      <Box styles={{ flexDirection: 'column', height: 800, margin: '-16px' }}>
        <Chip label={name} onPress={() => setLayout((layout + 1) % LAYOUTS.length)} />
        <TransactionsListData
          key={name}
          dataProps={{
            searchId: TransactionsSearchIds.TransactionsListFull,
            cycleType: 'all',
            showMonthStatistics: true,
          }}
          listProps={{
            ...options,
            showSearchHighlights: true,
            searchBackgroundColor: 'color_01.50',
            // Passes the flag on unchanged, so this one handler serves both selecting and
            // deselecting.
            onSelectTransactions: (transactionIds, isSelected) =>
              dispatch(DMMActions.transactions.selectPrimaryTransactions({ transactionIds, isSelected })),
          }}
        />
      </Box>
    </StandInNavigation>
  );
};
