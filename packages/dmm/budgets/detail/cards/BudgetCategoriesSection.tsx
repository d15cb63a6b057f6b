import { useSelector } from 'react-redux';
import { selectCategoriesBudgetsForSelectedCycleId, selectSortedCategoriesWithBudget } from '#state/budgets/selectors.ts';
import { getSpentAmount } from '#state/categories/getSpentAmount.ts';
import { selectCategoryNameByIds } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NONE } from '#state/none.ts';
import { selectBudgetAggregate } from '../../figures/selectors.ts';
import { BudgetCardList } from './BudgetOverviewCard.tsx';
import { OverviewCardCategory } from './OverviewCardCategory.tsx';

const selectBudgets = (state: DmmRootState) => {
  const categoriesBudgetsForCycleId = selectCategoriesBudgetsForSelectedCycleId(state) ?? NONE;
  const ids = categoriesBudgetsForCycleId.map(({ categoryId }) => categoryId);
  return selectSortedCategoriesWithBudget(state, { categoriesBudgetsForCycleId, categoryNames: selectCategoryNameByIds(state, ids) });
};

/** What is left of each category's budget, the largest budget first. */
export const BudgetCategoriesSection = () => {
  const budgets = useSelector(selectBudgets);
  const cycle = useSelector(selectBudgetAggregate);
  return (
    <BudgetCardList>
      {budgets.map(({ categoryId, amount = 0 }) => (
        <OverviewCardCategory
          key={categoryId}
          categoryId={categoryId}
          budget={amount}
          spent={getSpentAmount(cycle, categoryId)}
          categoryIds={[categoryId]}
        />
      ))}
    </BudgetCardList>
  );
};
