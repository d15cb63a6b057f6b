import { sumBy } from 'es-toolkit';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { INCOME_ID, INVESTMENT_AND_SAVINGS_ID } from '#constants/categoryIds.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { selectSelectedCycleId } from '#state/base/selectors.ts';
import { getCustomCategories } from '#state/categories/selectors.ts';
import { getCyclesAggregate } from '#state/cycles/selectors.ts';
import type { CategoryAggregate } from '#state/cycles/types.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getMonths12Categories, getMonths6Categories } from '#state/graphs/selectors.ts';
import { NONE } from '#state/none.ts';

type CategoryWithExpenses = CategoryAggregate & { spentAmount: number };

const hasExpenses = (category: CategoryAggregate): category is CategoryWithExpenses => !((category.spentAmount ?? 0) <= 0);

export const selectCategories = (state: DmmRootState, mode?: VisualizationMode): CategoryAggregate[] => {
  const cycle = getCyclesAggregate(state).data[selectSelectedCycleId(state)];
  if (!cycle) return NONE;
  if (mode === VisualizationMode.MONTHS6) return getMonths6Categories(state);
  if (mode === VisualizationMode.MONTHS12) return getMonths12Categories(state);
  return cycle.categories ?? NONE;
};

/** What the selected cycle, or the months up to it, spent on each category, in the order of the service. Savings aren't spending. */
export const useCategoriesWithExpenses = (mode?: VisualizationMode) => {
  const categories = useSelector((state: DmmRootState) => selectCategories(state, mode));
  const customCategories = useSelector(getCustomCategories);
  return useMemo(() => {
    const isExpense = ({ id }: CategoryAggregate) => {
      const group = customCategories.data[id]?.categoryGroup ?? CategoryGroup.Expenses;
      return group === CategoryGroup.Expenses && id !== INVESTMENT_AND_SAVINGS_ID && !INCOME_ID.includes(id);
    };
    const categoriesWithExpenses = categories.filter(hasExpenses).filter(isExpense);
    return { categoriesWithExpenses, expensesTotalSpent: sumBy(categoriesWithExpenses, ({ spentAmount }) => spentAmount) };
  }, [categories, customCategories]);
};
