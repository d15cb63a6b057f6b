import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { INCOME_ID, NON_EXPENSES_CATEGORIES } from '#constants/categoryIds.ts';
import type { VisualizationMode } from '#constants/VisualizationMode.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { getCategoriesDefinitions, getCustomCategories } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectBaseCategoriesForChart } from '#state/graphs/pointSelectors.ts';

/** The categories behind the chart that are of income, or of expenses. */
export const useFilteredCategories = (side: DetailsViewMode, mode: VisualizationMode) => {
  const categories = useSelector((state: DmmRootState) => selectBaseCategoriesForChart(state, mode));
  const definitions = useSelector(getCategoriesDefinitions);
  const customCategories = useSelector(getCustomCategories);
  const filteredCategories = useMemo(() => {
    const isOnSide = (id: string) => {
      const group = customCategories.data[id]?.categoryGroup;
      if (!definitions.data[id] && !group) return false;
      if (side === DetailsViewMode.INCOME) return INCOME_ID.includes(id) || group === CategoryGroup.Income;
      return !NON_EXPENSES_CATEGORIES.includes(id) && (!group || group === CategoryGroup.Expenses);
    };
    return categories.filter(({ id }) => isOnSide(id));
  }, [categories, definitions, customCategories, side]);
  return { filteredCategories };
};
