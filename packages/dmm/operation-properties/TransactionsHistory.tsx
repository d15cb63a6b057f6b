import { Box, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook, useDateSeparator } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { selectCategoryName } from '#state/categories/selectors.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { convertTransactionsToFlashListTransactions } from '#state/transactions/convertTransactionsToFlashListTransactions.ts';
import { FlashTransactionItemType } from '#state/transactions/FlashTransactionItem.ts';
import { getTransactionCategoryId } from '#state/transactions/getTransactionCategoryId.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { HeaderSection } from '#transactions/headers/HeaderSection.tsx';
import { TransactionElementLight } from '#transactions/rows/TransactionElementLight.tsx';
import type { TransactionItem } from '#transactions/rows/TransactionItem.ts';

const useTitleAppearance = createLook<TypographyAppearance>({ tvq: 'headline-75-02', qx: 'body-400-01' });

const Row = ({ item }: { item: TransactionItem }) => {
  const { description, amount } = item.data;
  const category = useSelector((state: DmmRootState) => selectCategoryName(state, getTransactionCategoryId(item.data)));
  return (
    <TransactionElementLight item={item} middleContent={{ title: description, description: category }} endContent={{ title: amount }} />
  );
};

/** Transactions that belong together, the newest first. They can't be changed here, and so show no tags. */
export const TransactionsHistory = ({ transactions }: { transactions: readonly DmmTransaction[] }) => {
  const { t } = useTranslation();
  const { dateSeparator } = useDateSeparator();
  const appearance = useTitleAppearance();
  const contextCycleInfo = useSelector(getContextCycles).data;
  const { transactionsSections } = convertTransactionsToFlashListTransactions({
    transactions: transactions.map((transaction) => ({ ...transaction, tagIds: [] })),
    contextCycleInfo,
  });
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }} sx={{ pt: 's7' }}>
      <Typography appearance={appearance} sx={{ ph: 's7' }}>
        {t('DMM.dashboard.transactions')}
      </Typography>
      {transactionsSections.map((item) => {
        if (item.type === FlashTransactionItemType.DATE) return <HeaderSection key={item.data} separator={dateSeparator(item.data)} />;
        return item.type === FlashTransactionItemType.TRANSACTION && <Row key={item.data.id} item={item} />;
      })}
    </Box>
  );
};
