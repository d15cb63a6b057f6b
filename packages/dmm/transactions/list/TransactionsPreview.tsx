import { Box } from '@component-factory/base';
import { TransactionListSkeleton } from '@vantor/core/widgets';
import { useDateSeparator } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { EmptyStateBase } from '#components/empty-state/EmptyStateBase.tsx';
import { PREVIEW_TRANSACTIONS_NUMBER } from '#constants/limits.ts';
import { RequestState } from '#constants/RequestState.ts';
import { type FlashTransactionItem, FlashTransactionItemType } from '#state/transactions/FlashTransactionItem.ts';
import { HeaderSection } from '../rows/HeaderSection.tsx';
import { ItemSeparatorComponent } from '../rows/ItemSeparatorComponent.tsx';
import { Transaction } from '../rows/Transaction.tsx';
import { ShowMoreTransactionsButton } from './ShowMoreTransactionsButton.tsx';
import { TransactionsError } from './TransactionsError.tsx';

interface TransactionsPreviewProps {
  data: readonly FlashTransactionItem[];
  /** Of the search; absent before it has begun. */
  requestState?: RequestState;
  onRetry: () => void;
  emptyState: string;
  /** Opens the page of all transactions. */
  onSeeMore?: () => void;
}

const FADED = 0.5;

/** A day's name, or one of its transactions with the line that parts it from the next. */
const Row = ({ row, next }: { row: FlashTransactionItem; next?: FlashTransactionItem }) => {
  const { dateSeparator } = useDateSeparator();
  if (row.type === FlashTransactionItemType.DATE) return <HeaderSection separator={dateSeparator(row.data)} />;
  if (row.type !== FlashTransactionItemType.TRANSACTION) return null;
  return (
    <>
      <Transaction item={row} />
      <ItemSeparatorComponent leadingItem={row} trailingItem={next} />
    </>
  );
};

const keyOf = (row: FlashTransactionItem) => {
  if (row.type === FlashTransactionItemType.TRANSACTION) return row.data.accountId + row.data.id;
  return row.type === FlashTransactionItemType.DATE ? row.data : row.data.cycleId;
};

/** A few transactions within a larger page. Those of the search before stay, faded, until the new ones are there. */
export const TransactionsPreview = ({ data, requestState, onRetry, emptyState, onSeeMore }: TransactionsPreviewProps) => {
  const { t } = useTranslation();
  if (requestState === RequestState.ERROR) {
    return <TransactionsError text={t('DMM.dashboard.detailsView.error.transactions')} onPress={onRetry} />;
  }
  const isLoading = requestState !== RequestState.SUCCESS;
  const isEmpty = data.length === 0;
  if (isLoading && isEmpty) return <TransactionListSkeleton rows={PREVIEW_TRANSACTIONS_NUMBER} />;
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }} style={{ opacity: isLoading ? FADED : 1 }}>
      {isEmpty ? (
        <EmptyStateBase
          sx={{ pt: 's8', ph: 's8' }}
          textBlock={{
            text: emptyState,
            baseProps: { appearance: 'body-75-02', colorsLevel: 'neutralPrimary' },
            boldProps: { appearance: 'microcopy-100-04' },
          }}
        />
      ) : (
        data.map((row, index) => <Row key={keyOf(row)} row={row} next={data[index + 1]} />)
      )}
      {onSeeMore && <ShowMoreTransactionsButton onPress={onSeeMore} />}
    </Box>
  );
};
