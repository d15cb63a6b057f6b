import { Box } from '@component-factory/base';
import { TransactionListSkeleton } from '@vantor/core/widgets';
import { useDateSeparator } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { EmptyStateBase } from '#components/empty-state/EmptyStateBase.tsx';
import { PREVIEW_TRANSACTIONS_NUMBER } from '#constants/limits.ts';
import { RequestState } from '#constants/RequestState.ts';
import { type FlashTransactionItem, FlashTransactionItemType } from '#state/transactions/FlashTransactionItem.ts';
import { TransactionRowWithCallout } from '../callout/TransactionRowWithCallout.tsx';
import { useTransactionListContext } from '../context/TransactionListContext.ts';
import { HeaderSection } from '../headers/HeaderSection.tsx';
import { ItemSeparatorComponent } from '../headers/ItemSeparatorComponent.tsx';
import { FailedExclusions } from '../sections/FailedExclusions.tsx';
import { ShowMoreTransactionsButton } from './ShowMoreTransactionsButton.tsx';
import { TransactionsError } from './TransactionsError.tsx';

interface TransactionsPreviewProps {
  data: readonly FlashTransactionItem[];
  /** Of the search; absent before it has begun. */
  requestState?: RequestState;
  onRetry: () => void;
  emptyState: string;
  /** There is a page of all transactions. */
  hasFullPage: boolean;
}

const FADED = 0.5;

/** A day's name, or one of its transactions with the line that parts it from the next. */
const Row = ({ row, next }: { row: FlashTransactionItem; next?: FlashTransactionItem }) => {
  const { dateSeparator } = useDateSeparator();
  if (row.type === FlashTransactionItemType.DATE) return <HeaderSection separator={dateSeparator(row.data)} />;
  if (row.type !== FlashTransactionItemType.TRANSACTION) return null;
  return (
    <>
      <TransactionRowWithCallout isDashboard transactionId={row.data.id} isFirst={row.isFirst} isLast={row.isLast} />
      <ItemSeparatorComponent leadingItem={row} trailingItem={next} />
    </>
  );
};

const keyOf = (row: FlashTransactionItem) => {
  if (row.type === FlashTransactionItemType.TRANSACTION) return row.data.accountId + row.data.id;
  return row.type === FlashTransactionItemType.DATE ? row.data : row.data.cycleId;
};

/** A few transactions within a larger page. Those of the search before stay, faded, until the new ones are there. */
export const TransactionsPreview = ({ data, requestState, onRetry, emptyState, hasFullPage }: TransactionsPreviewProps) => {
  const { t } = useTranslation();
  const seeMore = useTransactionListContext((list) => list.handleSeeMoreTransactions);
  if (requestState === RequestState.ERROR) {
    return <TransactionsError text={t('DMM.dashboard.detailsView.error.transactions')} onPress={onRetry} />;
  }
  const isLoading = requestState !== RequestState.SUCCESS;
  const isEmpty = data.length === 0;
  if (isLoading && isEmpty) return <TransactionListSkeleton rows={PREVIEW_TRANSACTIONS_NUMBER} />;
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }} style={{ opacity: isLoading ? FADED : 1 }}>
      <FailedExclusions />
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
      {hasFullPage && <ShowMoreTransactionsButton onPress={seeMore} />}
    </Box>
  );
};
