import { useSelector } from 'react-redux';
import { selectHasCategoriesBudgetsForSelectedCycleId, selectTotalAmountOfCategoriesBudgets } from '#state/budgets/selectors.ts';
import { selectDueAmount } from '../../figures/selectors.ts';
import { useTotalBudgetAmount } from '../../figures/useTotalBudgetAmount.ts';
import { BudgetCardList } from '../cards/BudgetOverviewCard.tsx';
import { CardDistributeBudgetByCategory } from '../cards/CardDistributeBudgetByCategory.tsx';
import { useSelectedCycle } from '../useSelectedCycle.ts';
import { AvailablePerDaySection } from './AvailablePerDaySection.tsx';
import { SpentSection } from './SpentSection.tsx';
import { UncategorizedCategoriesSection } from './UncategorizedCategoriesSection.tsx';
import { UpcomingPaymentsSection } from './UpcomingPaymentsSection.tsx';

/** The figures of an overall budget. Where categories have budgets of their own, these tell the most of it. */
export const GeneralBudgetDetail = () => {
  const { isCurrentCycle } = useSelectedCycle();
  const { totalBudgetAmount } = useTotalBudgetAmount();
  const ofCategories = useSelector(selectTotalAmountOfCategoriesBudgets);
  const hasCategoryBudgets = useSelector(selectHasCategoriesBudgetsForSelectedCycleId);
  const isSomethingOwed = useSelector(selectDueAmount) !== 0;
  return (
    <>
      {!hasCategoryBudgets && <AvailablePerDaySection />}
      <BudgetCardList>
        {hasCategoryBudgets && ofCategories < totalBudgetAmount && <UncategorizedCategoriesSection />}
        {isSomethingOwed && <UpcomingPaymentsSection />}
        {!hasCategoryBudgets && <SpentSection />}
      </BudgetCardList>
      {!hasCategoryBudgets && isCurrentCycle && <CardDistributeBudgetByCategory />}
    </>
  );
};
