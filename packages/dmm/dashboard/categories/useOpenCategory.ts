import { useDispatch, useStore } from 'react-redux';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import type { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectSelectedCycleIdDetails } from '#state/graphs/pointSelectors.ts';

/** Opens the page of a category or, for transactions without one, those that give them a category. */
export const useOpenCategory = () => {
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const { navigate, canOpen } = useDmmNavigation();

  /** The category's chart shows the same period as the page's own. */
  const openCategory = (categoryId: string, mode?: VisualizationMode) => {
    if (categoryId === UN_CATEGORIZED_ID) {
      navigate(DMMPaths.DMM_ASSIGN_CATEGORY, {
        cycleIds: selectSelectedCycleIdDetails(store.getState()),
        isCaroussel: true,
        shouldGoToConclusionAfterCategorization: true,
      });
      return;
    }
    dispatch(DMMActions.base.updateCategoryDetailVisualizationMode(mode));
    navigate(DMMPaths.DMM_CATEGORY_DETAIL, { categoryId, currentVisualizationMode: mode });
  };
  const canOpenCategory = (categoryId: string) =>
    canOpen(categoryId === UN_CATEGORIZED_ID ? DMMPaths.DMM_ASSIGN_CATEGORY : DMMPaths.DMM_CATEGORY_DETAIL);
  return { openCategory, canOpenCategory };
};
