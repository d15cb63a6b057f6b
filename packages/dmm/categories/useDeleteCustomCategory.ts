import { useToast, useModalContext } from '@vantor/core/screen-kit';
import { once } from 'es-toolkit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { TOAST_DISMISS_TIMER } from '#constants/limits.ts';
import { ToastStatus } from '#constants/ToastStatus.ts';
import { DMMActions } from '#state/actions.ts';
import type { PersonalizedCategory } from '#state/categories/types.ts';

interface DeleteCustomCategoryOptions {
  category: PersonalizedCategory;
  /** The service has begun to delete it, or has refused to. */
  onCategoryDeleted?: () => void;
}

/** In milliseconds, until the question has gone. */
const EXIT = 750;

/** Deletes one of the customer's own categories, once they have confirmed it. */
export const useDeleteCustomCategory = ({ category, onCategoryDeleted }: DeleteCustomCategoryOptions) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const toast = useToast();
  const { openModal, closeModal } = useModalContext();
  const [isDeleting, setIsDeleting] = useState(false);

  const end = () => {
    setIsDeleting(false);
    onCategoryDeleted?.();
  };
  const fail = () => {
    toast.show({
      feedbackStatus: ToastStatus.ERROR,
      dismissTimer: TOAST_DISMISS_TIMER,
      progressBar: false,
      title: t('DMM.categorization.customCategorization.modalErrorDelete.title'),
    });
    end();
  };
  const remove = once(() => {
    setIsDeleting(true);
    DmmFirebaseActionEventsCreators.editCategoryDelete.confirm();
    const request = DMMActions.categories.deletePersonalizedCategoryRequest({ id: category.id, resolve: end, reject: fail });
    setTimeout(() => dispatch(request), EXIT); // also when the page has gone by then
  });
  const handleDeleteCustomCategory = () => {
    DmmFirebaseActionEventsCreators.editCategory.delete();
    DmmFirebaseScreenEventsCreators.editCategoryDelete();
    openModal({
      title: t('DMM.categorization.customCategorization.modalDelete.title', { name: category.name }),
      description: t('DMM.categorization.customCategorization.modalDelete.description'),
      primaryButton: {
        label: t('DMM.categorization.customCategorization.modalDelete.primaryButton'),
        onPress: () => {
          closeModal();
          remove();
        },
      },
      secondaryButton: {
        label: t('DMM.categorization.customCategorization.modalDelete.secondaryButton'),
        onPress: () => {
          DmmFirebaseActionEventsCreators.editCategoryDelete.cancel();
          closeModal();
        },
      },
    });
  };
  return { handleDeleteCustomCategory, isDeleting };
};
