import { Box } from '@component-factory/base';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DashboardEmptyState } from '#components/empty-state/DashboardEmptyState.tsx';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import { getCurrentCycleId, selectSelectedCycleId } from '#state/base/selectors.ts';
import { useCategoriesWithExpenses } from '../useCategoriesWithExpenses.ts';
import { CategoryItem } from './CategoryItem.tsx';
import { Disclaimer } from './Disclaimer.tsx';
import { useOpenSpending } from './useOpenSpending.ts';

/** The categories that the selected cycle spent something on; an ended cycle isn't compared with the average. */
export const CycleCategories = () => {
  const { t } = useTranslation();
  const cycleId = useSelector(selectSelectedCycleId);
  const showAverage = useSelector(getCurrentCycleId) === cycleId;
  const { categoriesWithExpenses: categories } = useCategoriesWithExpenses();
  const { getOpener, categorizeNow } = useOpenSpending(cycleId);
  const uncategorized = categories.find(({ id }) => id === UN_CATEGORIZED_ID);
  return (
    <Box sx={{ mt: 's8' }} styles={{ flexDirection: 'column' }}>
      {categories.length === 0 && <DashboardEmptyState text={t('DMM.dashboard.detailsView.emptyState.categories.default')} />}
      {categories.map((category) => (
        <CategoryItem key={category.id} category={category} showAverage={showAverage} onPress={getOpener(category.id)} />
      ))}
      {uncategorized && (
        <Box sx={{ ph: 's7', mt: 's7' }} styles={{ flexDirection: 'column' }}>
          <Disclaimer uncategorizedCategory={uncategorized} onPress={categorizeNow} />
        </Box>
      )}
    </Box>
  );
};
