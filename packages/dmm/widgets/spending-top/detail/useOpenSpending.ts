import { useModalContext } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import { RequestState } from '#constants/RequestState.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import { getDetailsViewVisualizationMode } from '#state/base/selectors.ts';
import { selectCategoryName } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getUncategorizedTransactionsByCycle } from '#state/transactions/selectors.ts';
import { useWidgetRetry } from '#widgets/frame/useWidgetRetry.ts';

const events = DmmFirebaseActionEventsCreators.widgetSpendingTop;

/** What the parts of a cycle's spending lead to. */
export const useOpenSpending = (cycleId: string) => {
  const { t } = useTranslation();
  const store = useStore<DmmRootState>();
  const { navigate, push, canOpen } = useDmmNavigation();
  const { openModal, closeModal } = useModalContext();
  const cycleIds = [cycleId];
  const { retry: countAgain } = useWidgetRetry((filter) =>
    DMMActions.transactions.getUncategorizedTransactionsByCycleRequest({ ...filter, cycleIds }),
  );

  const assignCategories = () => push(DMMPaths.DMM_ASSIGN_CATEGORY, { cycleIds, shouldGoToConclusionAfterCategorization: true });
  const openUncategorized = () => {
    if (getUncategorizedTransactionsByCycle(store.getState()).requestState === RequestState.ERROR) {
      countAgain();
      openModal({
        title: t('DMM.offlineModal.title'),
        description: t('DMM.offlineModal.description'),
        primaryButton: { label: t('DMM.offlineModal.buttonText'), onPress: closeModal },
      });
      return;
    }
    events.movementWithoutCategory();
    assignCategories();
  };
  const openCategory = (categoryId: string) => {
    const state = store.getState();
    events.toDetail(selectCategoryName(state, categoryId));
    navigate(DMMPaths.DMM_CATEGORY_DETAIL, { categoryId, currentVisualizationMode: getDetailsViewVisualizationMode(state) });
  };
  return {
    /** What a press on a category's row does; nothing while it has no page. */
    getOpener: (categoryId: string) => {
      if (categoryId === UN_CATEGORIZED_ID) return openUncategorized;
      return canOpen(DMMPaths.DMM_CATEGORY_DETAIL) ? () => openCategory(categoryId) : undefined;
    },
    categorizeNow: () => {
      events.categorizeMovements();
      assignCategories();
    },
  };
};
