import { useModalContext } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getCustomCategories, getMaxPersonalizedCategories } from '#state/categories/selectors.ts';

/** In milliseconds, until the modal has gone. */
const EXIT = 750;

interface CreateCustomCategoryOptions {
  /** A customer who has as many as they can have is led to them. */
  shouldNavigateToEditCustomCategories?: boolean;
  /** The question of the type opens. */
  onShown?: () => void;
}

/** Begins a category of the customer's own with the question of its type, unless they have too many. */
export const useCreateCustomCategory = ({ shouldNavigateToEditCustomCategories, onShown }: CreateCustomCategoryOptions = {}) => {
  const { t } = useTranslation();
  const { navigate } = useDmmNavigation();
  const { openModal, closeModal } = useModalContext();
  const maxCategories = useSelector(getMaxPersonalizedCategories);
  const count = useSelector(getCustomCategories).ids.length;
  const [showCategoryTypeModal, setShowCategoryTypeModal] = useState(false);

  const refuse = () => {
    const events = DmmFirebaseActionEventsCreators.errorMaxCategories;
    DmmFirebaseScreenEventsCreators.errorMaxCategories();
    openModal({
      title: t('DMM.categorization.customCategorization.modal.title', { maxCategories }),
      description: t('DMM.categorization.customCategorization.modal.description'),
      primaryButton: {
        label: t('DMM.categorization.customCategorization.modal.primaryButton'),
        onPress: () => {
          events.editCategories();
          closeModal();
          if (shouldNavigateToEditCustomCategories) setTimeout(() => navigate(DMMPaths.DMM_EDIT_CUSTOM_CATEGORIES), EXIT);
        },
      },
      secondaryButton: {
        label: t('DMM.categorization.customCategorization.modal.secondaryButton'),
        onPress: () => {
          events.cancel();
          closeModal();
        },
      },
    });
  };
  const handleCreate = () => {
    if (maxCategories && count >= maxCategories) return refuse();
    DmmFirebaseActionEventsCreators.editCategories.create();
    onShown?.();
    setShowCategoryTypeModal(true);
  };
  return { showCategoryTypeModal, setShowCategoryTypeModal, handleCreate };
};
