import { useDispatch, useStore } from 'react-redux';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import { selectSelectedCycleId } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

/** Opens the page of a category or, for transactions without one, those that give them a category. */
export const useOpenCategory = () => {
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const { navigate, canOpen } = useDmmNavigation();

  const openCategory = (categoryId: string) => {
    if (categoryId === UN_CATEGORIZED_ID) {
      navigate(DMMPaths.DMM_ASSIGN_CATEGORY, {
        cycleIds: [selectSelectedCycleId(store.getState())],
        isCaroussel: true,
        shouldGoToConclusionAfterCategorization: true,
      });
      return;
    }
    dispatch(DMMActions.base.updateCategoryDetailVisualizationMode(VisualizationMode.DAILY));
    navigate(DMMPaths.DMM_CATEGORY_DETAIL, { categoryId });
  };
  const canOpenCategory = (categoryId: string) =>
    canOpen(categoryId === UN_CATEGORIZED_ID ? DMMPaths.DMM_ASSIGN_CATEGORY : DMMPaths.DMM_CATEGORY_DETAIL);
  return { openCategory, canOpenCategory };
};
