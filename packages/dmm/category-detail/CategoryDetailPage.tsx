import { useNavigation } from '@react-navigation/native';
import type { DrawerHandle } from '@vantor/core/screen-kit';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { GraphInfoDetailsViewWrapper } from '#charts/card/GraphInfoDetailsViewWrapper.tsx';
import { useVisualizationMode } from '#charts/useVisualizationMode.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { DMMActions } from '#state/actions.ts';
import { selectCategoryName } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { CategoriesDrawer } from './CategoriesDrawer.tsx';
import { CategoryCarousel } from './CategoryCarousel.tsx';
import { CategoryCarouselHeader } from './CategoryCarouselHeader.tsx';
import { CategoryDetailPageContainer } from './CategoryDetailPageContainer.tsx';
import { CategoryTransactionsPreview } from './CategoryTransactionsPreview.tsx';
import { useBorrowedCycle } from './useBorrowedCycle.ts';
import { useCategoryMonths } from './useCategoryMonths.ts';
import { useCloseWithCategory } from './useCloseWithCategory.ts';

const BELOW_CAROUSEL = { marginTop: 24 };

/** How money comes in or goes out for one category at a time. */
export const CategoryDetailPage = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { categoryId, currentVisualizationMode } = useRouteDMM<typeof DMMPaths.DMM_CATEGORY_DETAIL>().params;
  const categoryName = useSelector((state: DmmRootState) => selectCategoryName(state, categoryId)) ?? '';
  const isCycleClosed = useVisualizationMode(categoryId) === VisualizationMode.CLOSED_CYCLE;
  const drawer = useRef<DrawerHandle>(null);
  const scrollY = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  useBorrowedCycle();
  useCategoryMonths(categoryId);
  useCloseWithCategory(categoryId, categoryName !== '');

  useLayoutEffect(() => {
    dispatch(DMMActions.base.updateCategoryDetailVisualizationMode(currentVisualizationMode));
  }, [dispatch, currentVisualizationMode]);
  useEffect(() => {
    if (!categoryName) return;
    DmmFirebaseScreenEventsCreators.categoryDetail(categoryName);
    DmmFirebaseActionEventsCreators.categoryDetail.filterCategory(categoryName);
  }, [categoryId, categoryName]);

  const showCategory = (id: string) => {
    Keyboard.dismiss();
    drawer.current?.hide();
    navigation.setParams({ categoryId: id });
  };
  return (
    <>
      <CategoryDetailPageContainer onScroll={follow}>
        <CategoryCarouselHeader categoryName={categoryName} scrollY={scrollY} />
        <CategoryCarousel
          categoryName={categoryName}
          selectedCategoryId={categoryId}
          onCategoryPress={showCategory}
          onOpenDrawer={() => drawer.current?.show()}
        />
        <GraphInfoDetailsViewWrapper key={categoryId} categoryId={categoryId} hideChips={isCycleClosed} outerStyles={BELOW_CAROUSEL} />
        <CategoryTransactionsPreview categoryId={categoryId} />
      </CategoryDetailPageContainer>
      <CategoriesDrawer drawerRef={drawer} selectedCategoryId={categoryId} onCategoryPress={showCategory} />
    </>
  );
};
