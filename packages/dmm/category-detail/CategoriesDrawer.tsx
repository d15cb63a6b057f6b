import { Box, type TypographyAppearance } from '@component-factory/base';
import { LinearGradient, SearchInput, Typography } from '@component-factory/components';
import { createLook, Drawer, type DrawerHandle, type DrawerProps } from '@vantor/core/screen-kit';
import { type RefObject, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedScrollHandler, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { CategoriesGroupsTitles } from '#categories/CategoriesGroupsTitles.ts';
import { CategoryGroupFilterBlock } from '#categories/CategoryGroupFilterBlock.tsx';
import { useCategorySearch } from '#categories/useCategorySearch.ts';
import { DashboardEmptyState } from '#components/empty-state/DashboardEmptyState.tsx';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { getCustomCategories } from '#state/categories/selectors.ts';

interface CategoriesProps {
  selectedCategoryId: string;
  onCategoryPress: (categoryId: string) => void;
}

interface Look {
  borderRadius: DrawerProps['borderRadius'];
  title: TypographyAppearance;
}

const useLook = createLook<Look>({
  tvq: { borderRadius: 'medium', title: 'subtitle-100-04' },
  qx: { borderRadius: 'small', title: 'body-200-02' },
});

const GROUPS = [CategoryGroup.Income, CategoryGroup.Expenses] as const;
/** Milliseconds without a key until the text is searched for. */
const PAUSE = 500;
const SHADOW = [
  { value: '#000000', opacity: 8 },
  { value: '#000000', opacity: 0 },
] as const;

const Groups = ({ searchText, selectedCategoryId, onCategoryPress }: CategoriesProps & { searchText: string }) => {
  const { t } = useTranslation();
  const idsByGroup = useCategorySearch(searchText);
  const customCategoriesData = useSelector(getCustomCategories).data;
  const groups = GROUPS.filter((group) => idsByGroup[group].length > 0);
  if (groups.length === 0) {
    return (
      <Box styles={{ flexDirection: 'column' }} sx={{ pt: 's8', ph: 's7' }}>
        <DashboardEmptyState text={t('DMM.categorization.search.emptyState')} />
      </Box>
    );
  }
  return groups.map((group) => (
    <CategoryGroupFilterBlock
      key={group}
      title={t(CategoriesGroupsTitles[group])}
      categoryGroup={group}
      categoryIds={idsByGroup[group]}
      selectedCategoriesIds={[selectedCategoryId]}
      customCategoriesData={customCategoriesData}
      showDivider={group === CategoryGroup.Income}
      showChevron={false}
      onCategoryPress={onCategoryPress}
    />
  ));
};

/** Each time that the drawer opens it begins anew, with all categories. */
const Categories = (props: CategoriesProps) => {
  const { t } = useTranslation();
  const [searchText, setSearchText] = useState('');
  const scrollY = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const shadow = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), [0, 10], [0, 1], Extrapolation.CLAMP) }));
  return (
    <Box styles={{ flexDirection: 'column', flexShrink: 1 }}>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={follow}
        style={styles.list}
        contentContainerStyle={styles.content}
      >
        <Box sx={{ ph: 's7', pt: 's6' }}>
          <SearchInput label={t('DMM.categoriesDrawer.searchByCategory')} debounceTime={PAUSE} onChangeValue={setSearchText} />
        </Box>
        <Groups {...props} searchText={searchText} />
      </Animated.ScrollView>
      <Animated.View style={[styles.shadow, shadow]}>
        <LinearGradient colors={SHADOW} />
      </Animated.View>
    </Box>
  );
};

/** All categories of income and expenses, to show the page of another one. */
export const CategoriesDrawer = ({ drawerRef, ...props }: CategoriesProps & { drawerRef: RefObject<DrawerHandle | null> }) => {
  const { t } = useTranslation();
  const look = useLook();
  const title = t('DMM.filter.category.title');
  return (
    <Drawer ref={drawerRef} borderRadius={look.borderRadius} dialog={{ label: title }} onCloseEnd={() => Keyboard.dismiss()}>
      <Typography appearance={look.title} sx={{ mh: 's7', mb: 's4' }}>
        {title}
      </Typography>
      <Categories {...props} />
    </Drawer>
  );
};

const styles = StyleSheet.create({
  list: { height: 700, flexShrink: 1 },
  content: { paddingBottom: 100 },
  shadow: { position: 'absolute', top: 0, left: 0, right: 0, height: 10, pointerEvents: 'none' },
});
