import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { CategoryGroup } from '#enums/CategoryGroup.ts';
import { getCustomCategories } from '#state/categories/selectors.ts';

/** The given categories and the customer's own of a group. */
export const useFilterCategoryIds = (categoryIds: readonly string[], group: CategoryGroup) => {
  const { ids, data } = useSelector(getCustomCategories);
  return useMemo(
    () => ({ filterCategoryIds: [...categoryIds, ...ids.filter((id) => data[id]?.categoryGroup === group)] }),
    [categoryIds, group, ids, data],
  );
};
