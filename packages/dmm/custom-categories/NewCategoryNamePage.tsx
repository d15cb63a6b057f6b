import { Link } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { createLook, DebounceButton, usePreventBack } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { CategoryTypeModal } from '#categories/CategoryTypeModal.tsx';
import { useCommand } from '#commands/useCommand.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { getCustomCategories } from '#state/categories/selectors.ts';
import { CategoryForm } from './CategoryForm.tsx';
import { toToast } from './toToast.ts';
import { useCategoryName } from './useCategoryName.ts';

const events = DmmFirebaseActionEventsCreators.chooseNameCategory;
const useLinkSize = createLook<'medium' | 'small'>({ tvq: 'medium', qx: 'small' });
/** This page and the one of the icon: below them is where the customer wanted a new category. */
const PAGES = 2;

/** The last step of a new category: its name. */
export const NewCategoryNamePage = () => {
  const { t } = useTranslation();
  const { navigate, pop } = useDmmNavigation();
  const { params } = useRouteDMM<typeof DMMPaths.DMM_NEW_CATEGORY_NAME>();
  const { iconId, iconBase64 } = params.categoryItem;
  const [categoryGroup, setCategoryGroup] = useState<CategoryGroup>(params.categoryType ?? CategoryGroup.Expenses);
  const [showCategoryTypeModal, setShowCategoryTypeModal] = useState(false);
  const categoryName = useCategoryName({ name: params.categoryName });
  const { run, isRunning } = useCommand();
  const linkSize = useLinkSize();
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.chooseNameCategory(), []));

  const goBackToIcon = (name?: string) => {
    events.editIcon();
    navigate(DMMPaths.DMM_NEW_CATEGORY_ICON, { categoryType: categoryGroup, categoryName: name });
  };
  const goBack = () => goBackToIcon();
  usePreventBack({ onBackAction: goBack });

  const create = () => {
    if (!categoryName.judge()) return;
    events.create(categoryName.name);
    const category = { name: categoryName.name, iconId, categoryGroup };
    void run({
      concerns: ['categories'],
      send: () => DMMService.createPersonalizedCategory({ category }),
      // Until the service has created it, the category has the id of its command.
      expect: (id) => DMMActions.categories.createPendingCustomCategory({ id, iconBase64, ...category }),
      isMade: (state) => Object.values(getCustomCategories(state).data).some(({ name }) => name === category.name),
      toast: toToast('newCategoryName'),
      failure: t('DMM.customCategories.newCategoryName.toast.error'),
      canRetry: false,
      onAccepted: () => pop(PAGES),
      onRefused: DmmFirebaseScreenEventsCreators.errorCreateCategory,
    });
  };
  return (
    <>
      <CategoryForm
        form="newCategoryName"
        iconBase64={iconBase64}
        iconColor="color_01.400"
        onChangeIcon={() => goBackToIcon(categoryName.typed)}
        categoryName={categoryName}
        autoFocus
        categoryGroup={categoryGroup}
        groupSpacing="s8"
        groupLink={
          <Link
            size={linkSize}
            middleContent={t('DMM.tags.edit')}
            onPress={() => {
              events.editType();
              setShowCategoryTypeModal(true);
            }}
          />
        }
        onPressBack={goBack}
      >
        <DebounceButton size="large" fullWidth disabled={Boolean(categoryName.error) || isRunning} onPress={create}>
          {t('DMM.customCategories.newCategoryName.create')}
        </DebounceButton>
      </CategoryForm>
      <CategoryTypeModal
        editMode
        showCategoryTypeModal={showCategoryTypeModal}
        onShowCategoryTypeModal={setShowCategoryTypeModal}
        onChangeCategoryType={setCategoryGroup}
      />
    </>
  );
};
