import { Box } from '@component-factory/base';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { CategoriesGroupsTitles, categoryGroups } from '#categories/CategoriesGroupsTitles.ts';
import { CategoryGroupFilterBlock } from '#categories/CategoryGroupFilterBlock.tsx';
import { useCategorySearch } from '#categories/useCategorySearch.ts';
import { RequestState } from '#constants/RequestState.ts';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { getIsOffReCategorizationOfAllTransactions } from '#state/base/selectors.ts';
import { getCustomCategories } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { useAssignCategoryContext } from '../AssignCategoryContext.ts';
import { AssignCategoryCards } from '../cards/AssignCategoryCards.tsx';
import { AssignCategoryTitleInfo } from '../cards/AssignCategoryTitleInfo.tsx';
import { CategoriesGridContainer } from './CategoriesGridContainer.tsx';
import { CategoriesGridSkeleton } from './CategoriesGridSkeleton.tsx';
import { CategoriesSearchInput } from './CategoriesSearchInput.tsx';

const selectAreLoading = ({ appState: { dmm } }: DmmRootState) =>
  [dmm.categories.statusGetCanonicalCategories, dmm.categories.statusGetPersonalizedCategories].includes(RequestState.LOADING);

const Groups = ({ searchText }: { searchText: string }) => {
  const { t } = useTranslation();
  const idsByGroup = useCategorySearch(searchText);
  const customCategoriesData = useSelector(getCustomCategories).data;
  const isForOneTime = useSelector(getIsOffReCategorizationOfAllTransactions);
  const selectedCategoryId = useAssignCategoryContext((value) => value.selectedCategoryId);
  const ask = useAssignCategoryContext((value) => value.setPressedCategoryId);
  const assign = useAssignCategoryContext((value) => value.setTransactionCategory);
  const hasCards = useAssignCategoryContext((value) => value.status === RequestState.SUCCESS && Boolean(value.transactionsIds?.length));
  const press = (categoryId: string) => {
    Keyboard.dismiss();
    if (!hasCards) return;
    if (isForOneTime) assign?.(categoryId, false);
    else ask?.(categoryId);
  };
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ bg: 'color_01.50' }}>
      {categoryGroups
        .filter((group) => idsByGroup[group].length > 0)
        .map((group) => (
          <CategoryGroupFilterBlock
            key={group}
            title={t(CategoriesGroupsTitles[group])}
            categoryGroup={group}
            categoryIds={idsByGroup[group]}
            selectedCategoriesIds={selectedCategoryId ? [selectedCategoryId] : []}
            customCategoriesData={customCategoriesData}
            showCreateCategoryIcon
            enableLongPress
            showChevron={false}
            showDivider={false}
            onCategoryPress={press}
          />
        ))}
    </Box>
  );
};

/** The cards, and the categories to choose from. */
export const CategoriesGrid = () => {
  const { initialContext } = useRouteDMM<typeof DMMPaths.DMM_ASSIGN_CATEGORY>().params ?? {};
  const isLoading = useSelector(selectAreLoading) && initialContext?.isToCategorize;
  const [searchText, setSearchText] = useState('');
  return (
    <CategoriesGridContainer
      titleComponent={<AssignCategoryTitleInfo />}
      cardComponent={<AssignCategoryCards />}
      searchInputComponent={<CategoriesSearchInput onChange={setSearchText} />}
      contentComponent={isLoading ? <CategoriesGridSkeleton /> : <Groups searchText={searchText} />}
    />
  );
};
