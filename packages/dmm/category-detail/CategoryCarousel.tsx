import { Box } from '@component-factory/base';
import { DividerLine } from '@component-factory/components';
import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  getCustomCategories,
  getIsOffPersonalizedCategories,
  selectAllIncomeSortedCategoriesIds,
  selectAllOutcomeSortedCategoriesIds,
} from '#state/categories/selectors.ts';
import { createListSelector } from '#state/createListSelector.ts';
import { CategoryItemComponent } from './CategoryItemComponent.tsx';
import { CategoryTitle } from './CategoryTitle.tsx';

interface CategoryCarouselProps {
  categoryName: string;
  selectedCategoryId: string;
  onCategoryPress: (categoryId: string) => void;
  onOpenDrawer: () => void;
}

/** Milliseconds until the strip moves: by then nothing lies over it. */
const PAUSE = 750;

const selectExpensesIds = createListSelector(
  [selectAllOutcomeSortedCategoriesIds, getIsOffPersonalizedCategories, getCustomCategories],
  ({ allOutcomeCategoriesSortedIds: ids }, areOwnOff, own) => (areOwnOff ? ids.filter((id) => !own.data[id]) : ids),
);

/** Brings the selected category to the strip's left edge. */
const useShowSelected = (selectedCategoryId: string) => {
  const strip = useRef<ScrollViewInstance>(null);
  const offsets = useRef(new Map<string, number>());
  useEffect(() => {
    const timer = setTimeout(() => {
      const x = offsets.current.get(selectedCategoryId);
      if (x !== undefined) strip.current?.scrollTo({ x, animated: true });
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [selectedCategoryId]);

  const place = (categoryId: string, x: number) => {
    offsets.current.set(categoryId, x);
    if (categoryId === selectedCategoryId) strip.current?.scrollTo({ x, animated: true });
  };
  return { strip, place };
};

/** All categories of income and expenses in a row, with the name of the selected one below. */
export const CategoryCarousel = ({ categoryName, selectedCategoryId, onCategoryPress, onOpenDrawer }: CategoryCarouselProps) => {
  const { allIncomeCategoriesSortedIds } = useSelector(selectAllIncomeSortedCategoriesIds);
  const expensesIds = useSelector(selectExpensesIds);
  const { strip, place } = useShowSelected(selectedCategoryId);

  const toItem = (categoryId: string) => (
    <View key={categoryId} onLayout={({ nativeEvent }) => place(categoryId, nativeEvent.layout.x)}>
      <Box sx={{ ph: 's4' }}>
        <CategoryItemComponent
          categoryId={categoryId}
          isSelected={categoryId === selectedCategoryId}
          onPress={() => categoryId !== selectedCategoryId && onCategoryPress(categoryId)}
        />
      </Box>
    </View>
  );
  return (
    <Box styles={{ flexDirection: 'column', width: '100%', alignItems: 'center' }}>
      <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} style={{ width: '100%' }}>
        {allIncomeCategoriesSortedIds.map(toItem)}
        <DividerLine direction="vertical" backgroundColor="color_01.100" />
        {expensesIds.map(toItem)}
      </ScrollView>
      <CategoryTitle categoryName={categoryName} handleOpenDrawer={onOpenDrawer} />
    </Box>
  );
};
