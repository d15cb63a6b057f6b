import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getCategoriesDefinitions, getCustomCategories } from '#state/categories/selectors.ts';
import { toSize } from '#utilities/toSize.ts';
import { useCategoriesWithExpenses } from './useCategoriesWithExpenses.ts';
import type { VerticalChartBarItem } from './VerticalChartBars.tsx';

/** A bar for each category that the selected cycle spent something on, as long as its share. */
export const useExpensesBars = (): VerticalChartBarItem[] => {
  const definitions = useSelector(getCategoriesDefinitions);
  const customCategories = useSelector(getCustomCategories);
  const { categoriesWithExpenses, expensesTotalSpent } = useCategoriesWithExpenses();
  return useMemo(
    () =>
      categoriesWithExpenses.map(({ id, spentAmount }) => {
        const definition = definitions.data[id];
        const custom = customCategories.data[id];
        return {
          id,
          name: (definition ?? custom)?.name,
          category: definition?.categoryDesign,
          icon: custom?.iconBase64,
          size: toSize(spentAmount),
          progress: (100 * spentAmount) / expensesTotalSpent,
        };
      }),
    [categoriesWithExpenses, expensesTotalSpent, definitions, customCategories],
  );
};
