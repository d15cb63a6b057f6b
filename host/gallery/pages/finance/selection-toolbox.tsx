/*
 * Loads transactions of all cycles, reduces them to their ids and offers buttons that select the
 * first 1, 3 or 20. The selection travels through the store: the buttons dispatch it, and the
 * toolbox gets no props.
 */
import { Box } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { StandInNavigation } from '@vantor/core/navigation';
import { MultipleSelectionToolbox, useCycleIds, useRemoteTransactions } from '@vantor/dmm/transactions';
import { useDispatch } from 'react-redux';
import { TransactionsSearchIds } from '@vantor/dmm/enums/TransactionsSearchIds.ts';
import { DMMActions } from '@vantor/dmm/state/actions.ts';

/**
 * Kept outside the component, so the hook gets the same object on every render.
 */
const FILTERS = {};
const { clearAllSelectedTransactions, selectPrimaryTransactions } = DMMActions.transactions;

/** What can be done with several transactions; some of them have tags. */
export const Page = () => {
  const dispatch = useDispatch();
  const { transactionsSections: rows } = useRemoteTransactions({
    searchId: TransactionsSearchIds.TransactionsListFull,
    cycleIds: useCycleIds('all'),
    filters: FILTERS,
  });
  // The sections mix several row types; returning an empty array drops every row that isn't a
  // transaction.
  const ids = rows.flatMap((row) => (row.type === 'TRANSACTION' ? row.data.id : []));
  // Clears first, so that going from 20 to 3 starts from an empty selection. If fewer than `count`
  // ids are loaded, `slice` simply takes them all.
  const select = (count: number) => {
    dispatch(clearAllSelectedTransactions());
    dispatch(selectPrimaryTransactions({ transactionIds: ids.slice(0, count), isSelected: true }));
  };
  return (
    <StandInNavigation>
      <Box styles={{ gap: 16, height: 400, margin: '0 -16px' }}>
        {[1, 3, 20].map((count) => (
          <Button key={count} size="small" onPress={() => select(count)}>
            {String(count)}
          </Button>
        ))}
        <MultipleSelectionToolbox />
      </Box>
    </StandInNavigation>
  );
};
