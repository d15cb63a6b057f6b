import { sumBy } from 'es-toolkit';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { INCOME_ID } from '#constants/categoryIds.ts';
import type { VisualizationMode } from '#constants/VisualizationMode.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { getCustomCategories } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectCategories } from '#widgets/spending-top/useCategoriesWithExpenses.ts';

/** What the selected cycle, or the months up to it, brought in by category, in the order of the service; corrections may be below 0. */
export const useIncomeCategories = (mode?: VisualizationMode) => {
  const categories = useSelector((state: DmmRootState) => selectCategories(state, mode));
  const customCategories = useSelector(getCustomCategories);
  return useMemo(() => {
    const isIncome = (id: string) => INCOME_ID.includes(id) || customCategories.data[id]?.categoryGroup === CategoryGroup.Income;
    return categories.flatMap((category) => {
      const { id, spentAmount = 0 } = category;
      return spentAmount !== 0 && isIncome(id) ? [{ ...category, spentAmount }] : [];
    });
  }, [categories, customCategories]);
};

/** The categories that brought something in. */
export const useCategoriesWithIncome = (mode?: VisualizationMode) => {
  const categories = useIncomeCategories(mode);
  return useMemo(() => {
    const categoriesWithIncome = categories.filter(({ spentAmount }) => !(spentAmount <= 0));
    return { categoriesWithIncome, incomeTotalSpent: sumBy(categoriesWithIncome, ({ spentAmount }) => spentAmount) };
  }, [categories]);
};
