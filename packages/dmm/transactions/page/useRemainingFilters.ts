import { isEmptyObject } from 'es-toolkit';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { RequestState } from '#constants/RequestState.ts';
import { selectCategoryNameByIds } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { selectTagsEntireState } from '#state/tags/selectors.ts';

/** The filters that a page was opened with, without the categories and tags that the customer has deleted since. */
export const useRemainingFilters = (filters?: TransactionFilters): TransactionFilters | undefined => {
  const names = useSelector((state: DmmRootState) => selectCategoryNameByIds(state, filters?.categoryIds));
  const { tags, statusGetTags } = useSelector(selectTagsEntireState);
  const areTagsKnown = statusGetTags === RequestState.SUCCESS || !isEmptyObject(tags);
  return useMemo(() => {
    if (!filters) return undefined;
    const { categoryIds, tagIds } = filters;
    return {
      ...filters,
      ...(categoryIds && { categoryIds: categoryIds.filter((_, index) => names[index]) }),
      ...(tagIds && areTagsKnown && { tagIds: tagIds.filter((id) => id in tags) }),
    };
  }, [filters, names, tags, areTagsKnown]);
};
