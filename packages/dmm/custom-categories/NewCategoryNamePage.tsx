import { Link } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { createLook, DebounceButton, usePreventBack } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { CategoryTypeModal } from '#categories/CategoryTypeModal.tsx';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { getCorrelationId } from '#state/pending-operations/getCorrelationId.ts';
import { useCommand } from '#toasts/useCommand.ts';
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
  const dispatch = useDispatch();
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

  /** Until the service has created it, the category has the id of its command. */
  const send = async () => {
    const category = { name: categoryName.name, iconId, categoryGroup };
    const reply = await DMMService.createPersonalizedCategory({ category });
    dispatch(DMMActions.categories.createPendingCustomCategory({ id: getCorrelationId(reply), iconBase64, ...category }));
    return reply;
  };
  const refuse = () => {
    DmmFirebaseScreenEventsCreators.errorCreateCategory();
    dispatch(DMMActions.categories.fetchPersonalizedCategoriesRequest()); // the answer may have been lost on its way
  };
  const create = () => {
    if (!categoryName.judge()) return;
    events.create(categoryName.name);
    void run(send, {
      toast: toToast('newCategoryName'),
      failure: t('DMM.customCategories.newCategoryName.toast.error'),
      canRetry: false,
      onAccepted: () => pop(PAGES),
      onRefused: refuse,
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
