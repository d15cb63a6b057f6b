/*
 * Fills the slots of the scrolling container with the heading, the cards, the search field and the
 * categories. The search text is held here, because the field that sets it and the groups that use
 * it sit in different slots. Pressing a category either assigns it at once or records it in the
 * page's context as the pressed one, depending on a setting in the store. The loading and failure
 * views of the categories apply only while the initial context asks for categorizing.
 */
import { Box } from '@component-factory/base';
import { TryAgain } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { CategoriesGroupsTitles, categoryGroups } from '#categories/CategoriesGroupsTitles.ts';
import { CategoryGroupFilterBlock } from '#categories/CategoryGroupFilterBlock.tsx';
import { useCategorySearch } from '#categories/useCategorySearch.ts';
import { RequestState } from '#constants/RequestState.ts';
import { getIsOffReCategorizationOfAllTransactions } from '#state/base/selectors.ts';
import { getCustomCategories } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { useAssignCategoryContext } from '../AssignCategoryContext.ts';
import { AssignCategoryCards } from '../cards/AssignCategoryCards.tsx';
import { AssignCategoryTitleInfo } from '../cards/AssignCategoryTitleInfo.tsx';
import { CategoriesGridContainer } from './CategoriesGridContainer.tsx';
import { CategoriesGridSkeleton } from './CategoriesGridSkeleton.tsx';
import { CategoriesSearchInput } from './CategoriesSearchInput.tsx';

/** The host's flow reads the categories by themselves, the bank's and the customer's own. */
const selectIsAnyInState = ({ appState: { dmm } }: DmmRootState, wanted: RequestState) =>
  Boolean(dmm.base.initialContext?.isToCategorize) &&
  [dmm.categories.statusGetCanonicalCategories, dmm.categories.statusGetPersonalizedCategories].includes(wanted);

/** Stands above those that have come. */
const CategoriesFailure = () => {
  const { t } = useTranslation();
  // The same retry the card slider offers on its error. The wrapper keeps the press event from
  // reaching it as an argument.
  const retry = useAssignCategoryContext((value) => value.retry);
  return (
    <TryAgain text={t('DMM.dashboard.detailsView.error.categories')} label={t('DMM.tags.toasts.retryButton')} onPress={() => retry?.()} />
  );
};

const Groups = ({ searchText }: { searchText: string }) => {
  const { t } = useTranslation();
  // Ids by group for the current text; a group left with none is dropped along with its title.
  const idsByGroup = useCategorySearch(searchText);
  const customCategoriesData = useSelector(getCustomCategories).data;
  const isForOneTime = useSelector(getIsOffReCategorizationOfAllTransactions);
  // At most one category is marked, though the block takes a list.
  const selectedCategoryId = useAssignCategoryContext((value) => value.selectedCategoryId);
  const ask = useAssignCategoryContext((value) => value.setPressedCategoryId);
  const assign = useAssignCategoryContext((value) => value.setTransactionCategory);
  // True only once the transactions have loaded and there is at least one. Categories can be on
  // screen earlier than that, and a press would then have nothing to act on.
  const hasCards = useAssignCategoryContext((value) => value.status === RequestState.SUCCESS && Boolean(value.transactionsIds?.length));
  // The keyboard closes on each press, even one that is then ignored for want of cards. After that
  // exactly one of the two context functions is called: with the one-time setting the category is
  // assigned directly with false as second argument, otherwise only its id is recorded.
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
  // One of the two requests is enough. Loading goes before failure: if one has failed while the
  // other is still running, the skeleton stays until the second has ended.
  const isLoading = useSelector((state: DmmRootState) => selectIsAnyInState(state, RequestState.LOADING));
  // A failure doesn't hide the groups. If only the customer's own categories failed, the others
  // can still be chosen below the message.
  const hasFailed = useSelector((state: DmmRootState) => selectIsAnyInState(state, RequestState.ERROR));
  // Outlives the switch between skeleton and groups, so a text typed during loading is applied
  // once the groups appear.
  const [searchText, setSearchText] = useState('');
  return (
    <CategoriesGridContainer
      titleComponent={<AssignCategoryTitleInfo />}
      cardComponent={<AssignCategoryCards />}
      searchInputComponent={<CategoriesSearchInput onChange={setSearchText} />}
      contentComponent={
        isLoading ? (
          <CategoriesGridSkeleton />
        ) : (
          <>
            {hasFailed && <CategoriesFailure />}
            <Groups searchText={searchText} />
          </>
        )
      }
    />
  );
};
