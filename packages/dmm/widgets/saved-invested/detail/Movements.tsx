import { Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useGetMappingTypography } from '#components/amounts/useGetMappingTypography.ts';
import { INVESTMENT_AND_SAVINGS_ID } from '#constants/categoryIds.ts';
import { PREVIEW_TRANSACTIONS_NUMBER } from '#constants/limits.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import { TransactionsEmptyStateText } from '#transactions/list/TransactionsEmptyStateText.tsx';
import { TransactionsListData } from '#transactions/list/TransactionsListData.tsx';
import { SAVED_INVESTED_DETAIL_TRANSLATION_KEY } from '../constants.ts';
import { useFilterCategoryIds } from '../useFilterCategoryIds.ts';

const SAVINGS = [INVESTMENT_AND_SAVINGS_ID];
const events = DmmFirebaseActionEventsCreators.widgetSavings;

const MovementsOfCycle = ({ cycleId, emptyText }: { cycleId: string; emptyText: string }) => {
  const accountIds = useSelector(getAccountsFilteredSelected);
  const { filterCategoryIds: categoryIds } = useFilterCategoryIds(SAVINGS, CategoryGroup.InvestmentsAndSavings);
  const filters = { categoryIds, accountIds: accountIds.length > 0 ? accountIds : undefined };
  return (
    <TransactionsListData
      dataProps={{
        searchId: TransactionsSearchIds.SavedInvestedDetail,
        cycleType: 'specific',
        cycleIds: [cycleId],
        filters: { ...filters, limit: PREVIEW_TRANSACTIONS_NUMBER },
      }}
      listProps={{
        preview: true,
        disableScroll: true,
        disableSearch: true,
        disableMultipleSelection: true,
        initialFiltersForFullPage: filters,
        externalEmptyState: emptyText,
        onPressItem: () => events.open(),
        onPressCallout: () => events.callout(),
      }}
    />
  );
};

/** What was put aside in a month; there is nothing to ask for of one before the customer's first cycle. */
export const Movements = ({ cycleId }: { cycleId: string }) => {
  const { t } = useTranslation();
  const typography = useGetMappingTypography();
  const isOfCustomer = cycleId in useSelector(getContextCycles).data;
  const emptyText = t('DMM.transactions.emptyState.noTransactions');
  return (
    <>
      <Typography appearance={typography['subtitle-100-04']} colorToken="primary-light" sx={{ ph: 's7', mb: 's6' }}>
        {t(`${SAVED_INVESTED_DETAIL_TRANSLATION_KEY}.movements`)}
      </Typography>
      {isOfCustomer ? (
        <MovementsOfCycle cycleId={cycleId} emptyText={emptyText} />
      ) : (
        <TransactionsEmptyStateText preview externalEmptyState={emptyText} />
      )}
    </>
  );
};
