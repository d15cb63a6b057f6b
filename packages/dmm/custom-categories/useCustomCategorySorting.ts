import { difference, isEqual } from 'es-toolkit';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getCustomCategories } from '#state/categories/selectors.ts';

/** Keeps the places of the categories that a page began with. Newer ones follow, and last those that aren't confirmed yet. */
export const useCustomCategorySorting = (ids: readonly string[]) => {
  const { data } = useSelector(getCustomCategories);
  const [firstIds] = useState(ids);
  const [order, setOrder] = useState(ids);
  const nextOrder = [...order.filter((id) => ids.includes(id)), ...difference(ids, order)];
  if (!isEqual(nextOrder, order)) setOrder(nextOrder);

  const rankOf = (id: string) => (firstIds.includes(id) ? 0 : 1 + Number(data[id]?.isPending ?? false));
  return { categoriesIdsFinalOrder: nextOrder.toSorted((one, other) => rankOf(one) - rankOf(other)) };
};
