import { normalizeTextToSearch } from '@vantor/core/screen-kit/formatters';
import { mapValues } from 'es-toolkit';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import {
  selectAllIncomeSortedCategoriesIds,
  selectAllInvestmentsAndSavingsSortedCategoriesIds,
  selectAllOutcomeSortedCategoriesIds,
  selectCategoriesEntireState,
} from '#state/categories/selectors.ts';

/** The ids of each group's categories whose names have the text, by name; without a text, of all. */
export const useCategorySearch = (searchText: string): Readonly<Record<CategoryGroup, readonly string[]>> => {
  const { allIncomeCategoriesSortedIds } = useSelector(selectAllIncomeSortedCategoriesIds);
  const { allOutcomeCategoriesSortedIds } = useSelector(selectAllOutcomeSortedCategoriesIds);
  const { allInvestmentsAndSavingsCategoriesSortedIds } = useSelector(selectAllInvestmentsAndSavingsSortedCategoriesIds);
  const { categoriesDefinitions, customCategories } = useSelector(selectCategoriesEntireState);

  return useMemo(() => {
    const wanted = normalizeTextToSearch(searchText);
    const isFound = (id: string) => {
      const { name = '' } = customCategories.data[id] ?? categoriesDefinitions.data[id] ?? {};
      return normalizeTextToSearch(name).includes(wanted);
    };
    const groups = {
      [CategoryGroup.Income]: allIncomeCategoriesSortedIds,
      [CategoryGroup.Expenses]: allOutcomeCategoriesSortedIds,
      [CategoryGroup.InvestmentsAndSavings]: allInvestmentsAndSavingsCategoriesSortedIds,
    };
    return wanted ? mapValues(groups, (ids) => ids.filter(isFound)) : groups;
  }, [
    searchText,
    categoriesDefinitions,
    customCategories,
    allIncomeCategoriesSortedIds,
    allOutcomeCategoriesSortedIds,
    allInvestmentsAndSavingsCategoriesSortedIds,
  ]);
};
