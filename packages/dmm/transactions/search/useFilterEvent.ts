import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { selectCategoryName } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

/** Tells the analytics service that the customer wants to filter transactions; on a category's page, those of which category. */
export const useFilterEvent = () => {
  const { name, params } = useRouteDMM<typeof DMMPaths.DMM_CATEGORY_DETAIL>();
  const categoryId = name === DMMPaths.DMM_CATEGORY_DETAIL ? params.categoryId : undefined;
  const category = useSelector((state: DmmRootState) => selectCategoryName(state, categoryId));
  const { categoryDetail, movementsList } = DmmFirebaseActionEventsCreators;
  return () => (category ? categoryDetail.filterCategory(category, category) : movementsList.filter());
};
