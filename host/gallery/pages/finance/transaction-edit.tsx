/*
 * Shows the edited transactions in their several forms: the whole operation with and without the
 * multicard, the multicard at different counts, and one card per transaction. The ids come from a
 * single query and feed both the operations and the cards.
 */
import { Box } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { StandInNavigation } from '@vantor/core/navigation';
import { CardItem, MulticardItem, TransactionOperationBase } from '@vantor/dmm/transaction-edit';
import { useCycleIds, useRemoteTransactions } from '@vantor/dmm/transactions';
import { useState } from 'react';
import { TransactionsSearchIds } from '@vantor/dmm/enums/TransactionsSearchIds.ts';

/**
 * Defined once, so the query gets the same filters object on each render.
 */
const FILTERS = { limit: 12 };
/**
 * Also used as keys, so the numbers must differ. They step from two digits to three and to four.
 */
const COUNTS = [1, 99, 100, 1000];
const HEADER = { title: 'Change cycle' };

/** What stands for the transactions that are being edited. */
export const Page = () => {
  // Reaches only the multicards, and all of them at once.
  const [isLoading, setLoading] = useState(false);
  const { transactionsSections: rows } = useRemoteTransactions({
    searchId: TransactionsSearchIds.TransactionsListFull,
    cycleIds: useCycleIds('all'),
    filters: FILTERS,
  });
  // Keeps only transaction rows. While there are none, the operations get an empty list and no
  // cards are drawn.
  const ids = rows.flatMap((row) => (row.type === 'TRANSACTION' ? row.data.id : []));
  return (
    <StandInNavigation>
      <Box styles={{ flexDirection: 'column', alignItems: 'center', gap: 48, margin: '0 -16px' }}>
        <TransactionOperationBase headerProps={HEADER} transactionIds={ids} showMulticard />
        <TransactionOperationBase headerProps={HEADER} transactionIds={ids} showMulticard={false} />
        {COUNTS.map((count) => (
          <MulticardItem key={count} nTransactionsSelected={count} defaultCategoryId="21" isLoading={isLoading} />
        ))}
        <Button size="small" onPress={() => setLoading(!isLoading)}>
          Loading
        </Button>
        {ids.map((id) => (
          <CardItem key={id} transactionId={id} />
        ))}
      </Box>
    </StandInNavigation>
  );
};
