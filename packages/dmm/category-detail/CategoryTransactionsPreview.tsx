import { Box, useSafeAreaInsets } from '@component-factory/base';
import { TransactionsDashboard } from '#dashboard/transactions/TransactionsDashboard.tsx';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';

/** A category's latest transactions of what its chart shows. They fill the page down to its end. */
export const CategoryTransactionsPreview = ({ categoryId }: { categoryId: string }) => (
  <Box styles={{ flexDirection: 'column', flexGrow: 1, paddingBottom: useSafeAreaInsets().bottom }} sx={{ bg: 'color_01.50' }}>
    <TransactionsDashboard
      key={categoryId}
      searchId={TransactionsSearchIds.CategoryDetailItem}
      categoryId={categoryId}
      showTransactionsTitle
    />
  </Box>
);
