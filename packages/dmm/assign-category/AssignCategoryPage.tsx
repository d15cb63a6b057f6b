import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { RecalculateOverlay } from '#components/recalculation/RecalculateOverlay.tsx';
import { RequestStateSideEffects } from '#components/recalculation/RequestStateSideEffects.ts';
import { RequestState } from '#constants/RequestState.ts';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { EditTransactionsContainer } from '#transaction-edit/EditTransactionsContainer.tsx';
import { AssignCategoryContextProvider } from './AssignCategoryContextProvider.tsx';
import { AssignCategoryHeader } from './AssignCategoryHeader.tsx';
import { FutureCategoryPortal } from './FutureCategoryPortal.tsx';
import { CategoriesGrid } from './grid/CategoriesGrid.tsx';

/** Also while the changed transaction is read again, with which the flow ends. */
const selectIsHostWaiting = ({ appState: { dmm } }: DmmRootState) => {
  const { transactionId = '', isToCategorize } = dmm.base.initialContext ?? {};
  const { transactionsById, statusGetUserTransactionsById } = dmm.transactions;
  const isReadAgain = transactionsById[transactionId]?.pendingCategoryId && statusGetUserTransactionsById === RequestState.LOADING;
  return Boolean(isToCategorize && (isReadAgain || dmm.categories.statusSetCategoryTransaction === RequestState.LOADING));
};

/** Gives transactions a category: one, several at once, or one after the other. With other cycles it begins anew. */
export const AssignCategoryPage = () => {
  const { t } = useTranslation();
  const { cycleIds } = useRouteDMM<typeof DMMPaths.DMM_ASSIGN_CATEGORY>().params ?? {};
  const isHostWaiting = useSelector(selectIsHostWaiting);
  return (
    <EditTransactionsContainer disableSafeAreaBottom>
      <AssignCategoryContextProvider key={cycleIds?.join()}>
        <AssignCategoryHeader isHeld={isHostWaiting} />
        <CategoriesGrid />
        <FutureCategoryPortal />
        {isHostWaiting && <RecalculateOverlay status={RequestStateSideEffects.PENDING} title={t('DMM.overlayBlocker.title')} />}
      </AssignCategoryContextProvider>
    </EditTransactionsContainer>
  );
};
