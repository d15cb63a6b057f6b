/*
 * Shows a short, unscrollable list of transactions that match what the page's chart has selected.
 * The hook turns the selection into filters and cycles, and the list component gets them together
 * with the search id. The refreshing flag from the store makes the list show its loading state
 * while the figures load anew.
 */
import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { PREVIEW_TRANSACTIONS_NUMBER } from '#constants/limits.ts';
import type { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { getRefreshingDMM } from '#state/base/selectors.ts';
import { TransactionsListData } from '#transactions/list/TransactionsListData.tsx';
import { type PreviewChoice, usePreviewSearch } from './usePreviewSearch.ts';

interface TransactionsDashboardProps extends Pick<PreviewChoice, 'categoryGroup' | 'categoryId'> {
  searchId: TransactionsSearchIds;
  /**
   * Left undefined, it lets the hook fall back to the single categoryId, if there is one.
   */
  categoriesIds?: string[];
  showTransactionsTitle?: boolean;
}

/** The latest transactions behind a page's figures. */
export const TransactionsDashboard = ({
  searchId,
  categoryGroup,
  categoryId,
  categoriesIds,
  showTransactionsTitle = false,
}: TransactionsDashboardProps) => {
  const { t } = useTranslation();
  const isRefreshing = useSelector(getRefreshingDMM);
  // The filters are kept apart from the cycles because they are used twice: with a limit for this
  // preview, and without it as the starting filters of the full page, which would otherwise
  // inherit the short limit.
  const { filters, ...cycles } = usePreviewSearch({ categoryGroup, categoryId, categoryIds: categoriesIds });
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ bg: 'color_01.50', pt: 's8' }}>
      {showTransactionsTitle && (
        <Typography accessibilityRole="header" appearance="body-200-03" sx={{ ml: 's7', mb: 's4' }}>
          {t('DMM.dashboard.transactions')}
        </Typography>
      )}
      <TransactionsListData
        dataProps={{ ...cycles, searchId, filters: { ...filters, limit: PREVIEW_TRANSACTIONS_NUMBER } }}
        listProps={{
          preview: true,
          disableScroll: true,
          showLoading: isRefreshing,
          initialFiltersForFullPage: filters,
          externalEmptyState: t('DMM.transactions.emptyState.noTransactions'),
        }}
      />
    </Box>
  );
};
