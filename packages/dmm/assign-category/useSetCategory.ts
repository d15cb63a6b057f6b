import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { compact } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { PATIENCE } from '#commands/Command.ts';
import { toCountingToastLabels } from '#commands/toastLabels.ts';
import { useCarryOut } from '#commands/useCarryOut.ts';
import { useTellLate } from '#components/recalculation/useTellLate.ts';
import { RequestState } from '#constants/RequestState.ts';
import { ToastStatus } from '#constants/ToastStatus.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getTransactionCategoryId } from '#state/transactions/getTransactionCategoryId.ts';
import { getTransactionById } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { useRetryToast } from '#toasts/useRetryToast.ts';
import { getCardCategory } from '#transaction-edit/getCardCategory.ts';

interface Assignment {
  transactionsIds: readonly string[];
  toCategoryId: string;
  /** The category is also for all that comes from the same place. */
  isForAllTransactions: boolean;
  /** The host has opened the page for this, and closes it with the result. */
  isForHost: boolean;
  /** The service has taken the change, or there is none to make. */
  onDone: () => void;
  onRefused: () => void;
}

const { categories, global, transactions: actions } = DMMActions;
const TOASTS = 'DMM.categorization.toasts';

const send = (state: DmmRootState, changed: readonly DmmTransaction[], { toCategoryId, isForAllTransactions }: Assignment) =>
  DMMService.updateTransactionCategory({
    contextId: getContextCycles(state).data[getCurrentCycleId(state)]?.contextId,
    toCategoryId,
    transactionsToUpdateCategory: changed.map((transaction) => ({
      cycleId: transaction.cycleId,
      accountId: transaction.accountId,
      transactionId: transaction.id,
      categoryId: getTransactionCategoryId(transaction),
      isForAllTransactions,
    })),
  });

const hasCategory = (categoryId: string, transaction?: DmmTransaction): boolean =>
  transaction !== undefined && getTransactionCategoryId(transaction) === categoryId;

/** Gives transactions a category. They show it at once; a toast tells later what came of it. */
export const useSetCategory = () => {
  const { t } = useTranslation();
  const store = useStore<DmmRootState>();
  const { showToast } = useRetryToast();
  const tellLate = useTellLate();
  const carryOut = useCarryOut();

  return async (assignment: Assignment) => {
    const { toCategoryId, isForAllTransactions, isForHost, onDone, onRefused } = assignment;
    const { dispatch } = store;
    const state = store.getState();
    const transactions = compact(assignment.transactionsIds.map((id) => getTransactionById(state)[id]));
    const changed = transactions.filter((one) => isForAllTransactions || getCardCategory(one).categoryId !== toCategoryId);
    const [first] = changed;
    if (!first) {
      if (isForHost) NativeBridgeNavigation.dismiss();
      return onDone();
    }
    const ids = changed.map(({ id }) => id);
    if (isForHost) dispatch(categories.setCategoryTransactionStatus({ status: RequestState.LOADING }));
    const { outcome } = await carryOut({
      concerns: ids,
      kind: 'category',
      isForAll: isForAllTransactions,
      send: () => send(state, changed, assignment),
      show: actions.updatePendingTransactionCategoryStart({ transaction: changed, toCategoryId }),
      hold: (operation) => global.addPendingOperationUpdateTransactionCategory({ ...operation, updatedTransactionId: first.id }),
      isMade: (told, id) => {
        const now = getTransactionById(told);
        // One that had it before, from the customer, tells nothing.
        const isNew = (one: DmmTransaction) => !hasCategory(toCategoryId, one) || one.category?.source !== now[one.id]?.category?.source;
        return hasCategory(toCategoryId, now[id]) && changed.some((one) => hasCategory(toCategoryId, now[one.id]) && isNew(one));
      },
      notIncludeSideEffects: isForHost,
      toast: toCountingToastLabels(TOASTS, ids.length),
      patience: isForHost ? PATIENCE : undefined,
    });
    if (outcome === 'taken' || outcome === 'done') return onDone();
    if (isForHost) dispatch(categories.resetCategoryStatus());
    if (outcome === 'late') tellLate();
    else {
      const label = t(`${TOASTS}.${ids.length === 1 ? 'errorSingular' : 'errorPlural'}`);
      showToast({ feedbackStatus: ToastStatus.ERROR, label, showButton: false });
      DmmFirebaseScreenEventsCreators.errorAssigningCategory();
    }
    onRefused();
  };
};
