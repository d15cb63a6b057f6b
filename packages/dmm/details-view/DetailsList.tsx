/*
 * Lists what makes up the chart's figures: upcoming payments first, then a switch with either the
 * categories or the transactions below it. The figures for the payments and categories come from
 * one hook, which may hand out slightly older ones while React prepares the new, so that a press
 * on the chart isn't held up by long lists. The choice between categories and transactions is
 * local state and outlasts a change of side for as long as this component stays mounted.
 */
import { Box } from '@component-factory/base';
import { useDeferredValue, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { selectHasBars } from '#charts/loading/periodState.ts';
import { TransactionsDashboard } from '#dashboard/transactions/TransactionsDashboard.tsx';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { getDetailsViewVisualizationMode } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { DetailsViewUpcomingPayments } from '#upcoming-payments/details-view/DetailsViewUpcomingPayments.tsx';
import { CategoryVisualizationSection } from './categories/CategoryVisualizationSection.tsx';
import { selectAverageUnit } from './categories/selectAverageUnit.ts';
import { SelectorList, VisualizationListMode } from './SelectorList.tsx';
import { useFilteredCategories } from './useFilteredCategories.ts';
import { useUpcomingPaymentsByDay } from './useUpcomingPaymentsByDay.ts';

/** A press on the chart is answered there first; the lists follow. Whatever else changes, changes all at once. */
const useShownFigures = (side: DetailsViewMode) => {
  const mode = useSelector(getDetailsViewVisualizationMode);
  const isLoaded = useSelector((state: DmmRootState) => selectHasBars(state));
  const { filteredCategories: categories } = useFilteredCategories(side, mode);
  const averageUnit = useSelector(selectAverageUnit);
  const payments = useUpcomingPaymentsByDay();
  // The object must keep its identity while nothing in it changes. A fresh one on each render
  // would count as a new value below and cause another deferred render every time.
  const current = useMemo(
    () => ({ period: `${side} ${mode} ${isLoaded}`, categories, averageUnit, payments }),
    [side, mode, isLoaded, categories, averageUnit, payments],
  );
  // Right after a change this is still the former object; React then renders again in the
  // background with the new one.
  const earlier = useDeferredValue(current);
  // Old figures are kept only within the same side, mode and loading state. After a switch from
  // income to outcome the periods differ, so the current figures show at once and never stand
  // under the wrong side.
  return earlier.period === current.period ? earlier : current;
};

/** What is behind the figures of the chart. */
export const DetailsList = ({ side }: { side: DetailsViewMode }) => {
  const { categories, averageUnit, payments } = useShownFigures(side);
  const [listMode, setListMode] = useState<VisualizationListMode>(VisualizationListMode.CATEGORIES);
  const hasPayments = payments.length > 0;
  // Without categories the list gives way to payments, if there are some. With neither, it stays,
  // so the page isn't left blank.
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
