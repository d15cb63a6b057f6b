/*
 * Passes the typed text on after a short pause and logs a search event when the field gets focus.
 * The field is reached through a ref from the page's context. It is cleared when the store holds a
 * new custom category that is not yet confirmed.
 */
import { Box } from '@component-factory/base';
import { SearchInput } from '@component-factory/components';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { getCustomCategories } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { useAssignCategoryContext } from '../AssignCategoryContext.ts';

/** Milliseconds without a key until the text is searched for. */
const PAUSE = 300;

/**
 * The last unconfirmed one in the order of the stored object, or undefined if there is none.
 * Returning the id and not the object avoids a render when other fields of the category change.
 */
const selectNewId = (state: DmmRootState) => Object.values(getCustomCategories(state).data).findLast((own) => own.isUnconfirmed)?.id;

/** Finds categories by their names. Whoever creates one sees it, whatever they searched for before. */
export const CategoriesSearchInput = ({ onChange }: { onChange: (searchText: string) => void }) => {
  const { t } = useTranslation();
  const searchInputRef = useAssignCategoryContext((value) => value.searchInputRef);
  const isFromOneTransaction = useAssignCategoryContext((value) => value.isFromOneTransaction);
  const { assignCategory, changeCategory } = DmmFirebaseActionEventsCreators;
  const newId = useSelector(selectNewId);
  // Runs when the id changes, so text typed after a category was created is left alone. Once it is
  // confirmed the id becomes undefined, and the check then keeps the field as it is.
  useEffect(() => {
    if (newId) searchInputRef?.current?.clear();
  }, [newId, searchInputRef]);
  return (
    <Box sx={{ bg: 'color_01.50', ph: 's6', pt: 's7', pb: 's3' }} styles={{ width: '100%' }}>
      <SearchInput
        ref={searchInputRef}
        label={t('DMM.categorization.search.placeholder')}
        debounceTime={PAUSE}
        onChangeValue={onChange}
        onFocus={() => (isFromOneTransaction ? changeCategory : assignCategory).search()}
      />
    </Box>
  );
};
