import { Box } from '@component-factory/base';
import { useDeferredValue, useState } from 'react';
import { useSelector } from 'react-redux';
import { TransactionsDashboard } from '#dashboard/transactions/TransactionsDashboard.tsx';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { getDetailsViewVisualizationMode } from '#state/base/selectors.ts';
import { DetailsViewUpcomingPayments } from '#upcoming-payments/details-view/DetailsViewUpcomingPayments.tsx';
import { CategoryVisualizationSection } from './categories/CategoryVisualizationSection.tsx';
import { selectAverageUnit } from './categories/selectAverageUnit.ts';
import { SelectorList, VisualizationListMode } from './SelectorList.tsx';
import { useFilteredCategories } from './useFilteredCategories.ts';
import { useUpcomingPaymentsByDay } from './useUpcomingPaymentsByDay.ts';

/** What is behind the chart. It may come a little later than the chart's answer to a press. */
export const DetailsList = ({ side }: { side: DetailsViewMode }) => {
  const mode = useSelector(getDetailsViewVisualizationMode);
  const [listMode, setListMode] = useState<VisualizationListMode>(VisualizationListMode.CATEGORIES);
  const categories = useDeferredValue(useFilteredCategories(side, mode).filteredCategories);
  const averageUnit = useDeferredValue(useSelector(selectAverageUnit));
  const payments = useDeferredValue(useUpcomingPaymentsByDay());
  const hasPayments = payments.length > 0;
  const hasList = categories.length > 0 || !hasPayments;
  return (
    <>
      {hasPayments && (
        <Box styles={{ flexDirection: 'column' }} sx={{ mb: hasList ? 's6' : 's7' }}>
          <DetailsViewUpcomingPayments upcomingPaymentsByDay={payments} />
        </Box>
      )}
      {hasList && <SelectorList mode={listMode} onPress={setListMode} />}
      {hasList && listMode === VisualizationListMode.CATEGORIES && (
        <CategoryVisualizationSection categories={categories} averageUnit={averageUnit} />
      )}
      {hasList && listMode === VisualizationListMode.TRANSACTIONS && (
        <TransactionsDashboard
          searchId={TransactionsSearchIds.DetailsViewTransactions}
          categoryGroup={side === DetailsViewMode.OUTCOME ? CategoryGroup.Expenses : CategoryGroup.Income}
        />
      )}
    </>
  );
};
