import type { ColorValue } from '@component-factory/base';
import { Delete } from '@component-factory/icons/aurelle';
import { useFocusEffect } from '@react-navigation/native';
import { createLook, DebounceButton, type DebounceButtonProps } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useDeleteCustomCategory } from '#categories/useDeleteCustomCategory.ts';
import { useCommand } from '#commands/useCommand.ts';
import { BUTTON_SIZE } from '#components/button-app/ButtonApp.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { getCustomCategories } from '#state/categories/selectors.ts';
import type { PersonalizedCategory } from '#state/categories/types.ts';
import { CategoryForm } from './CategoryForm.tsx';
import { toToast } from './toToast.ts';
import { useCategoryName } from './useCategoryName.ts';

const events = DmmFirebaseActionEventsCreators.editCategory;

interface Look {
  iconColor: ColorValue;
  groupSpacing: 's6' | 's8';
  deletion: Pick<DebounceButtonProps, 'appearance' | 'size' | 'leftIcon'>;
}

const useLook = createLook<Look>({
  tvq: {
    iconColor: 'color_01.400',
    groupSpacing: 's8',
    deletion: { appearance: 'ghost', size: 'medium', leftIcon: { source: Delete.Outline } },
  },
  qx: { iconColor: 'color_01.500', groupSpacing: 's6', deletion: { appearance: 'outline', size: 'xLarge' } },
});

/** Renames one of the customer's own categories, gives it another icon, or deletes it. */
export const EditCategoryPage = () => {
  const { t } = useTranslation();
  const { navigate, goBack } = useDmmNavigation();
  const { category } = useRouteDMM<typeof DMMPaths.DMM_EDIT_CATEGORY>().params;
  const [firstIconId] = useState(category.iconId);
  const categoryName = useCategoryName({ name: category.name, categoryId: category.id });
  const { handleDeleteCustomCategory, isDeleting } = useDeleteCustomCategory({ category, onCategoryDeleted: goBack });
  const { run, isRunning } = useCommand();
  const look = useLook();
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.editCategory(), []));

  const isChanged = categoryName.name !== category.name || category.iconId !== firstIconId;
  const isBlocked = Boolean(categoryName.error) || isRunning || isDeleting;

  const changeIcon = () => {
    events.editIcon();
    navigate(DMMPaths.DMM_NEW_CATEGORY_ICON, { isFromEdit: true, category });
  };
  const save = () => {
    if (!categoryName.judge()) return;
    events.save(categoryName.name);
    const { id, iconId, iconBase64, categoryGroup } = category;
    const changed = { id, name: categoryName.name, iconId, categoryGroup };
    // One answer may write an icon's id as a text, another as a number.
    const isSaved = (stored?: PersonalizedCategory) => stored?.name === changed.name && String(stored.iconId) === String(iconId);
    void run({
      concerns: ['categories', id],
      kind: 'name',
      send: () => DMMService.updatePersonalizedCategory({ categoryToBeUpdated: changed }),
      expect: () => DMMActions.categories.updateCustomCategory({ ...changed, iconBase64 }),
      isMade: (state) => isSaved(getCustomCategories(state).data[id]),
      toast: toToast('editCategory'),
      failure: t('DMM.customCategories.editCategory.toast.error'),
      canRetry: false,
      onAccepted: goBack,
      onRefused: DmmFirebaseScreenEventsCreators.errorEditCategory,
    });
  };
  return (
    <CategoryForm
      form="editCategory"
      iconBase64={category.iconBase64}
      iconColor={look.iconColor}
      onChangeIcon={changeIcon}
      categoryName={categoryName}
      categoryGroup={category.categoryGroup}
      groupSpacing={look.groupSpacing}
    >
      <DebounceButton size={BUTTON_SIZE} fullWidth disabled={isBlocked || !isChanged} onPress={save}>
        {t('DMM.customCategories.editCategory.saveChanges')}
      </DebounceButton>
      <DebounceButton {...look.deletion} fullWidth disabled={isBlocked} onPress={handleDeleteCustomCategory}>
        {t('DMM.customCategories.editCategory.delete')}
      </DebounceButton>
    </CategoryForm>
  );
};
