import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DMMService } from '#service/DMMService.ts';
import { getCurrentCategoryBudgets, getGeneralBudget } from '#state/budgets/selectors.ts';
import type { CategoryBudget } from '#state/budgets/types.ts';
import { useSendBudget } from '../useSendBudget.ts';

export interface BudgetUpdate {
  isToApplyToAllCycles: boolean;
  /** Of the whole cycle. Without it that amount stays as it is, and so do the categories' budgets without theirs. */
  budgetAmount?: number;
  budgetCategory?: CategoryBudget[];
  /** The group of texts that tells how the change ended. */
  texts?: 'editBudgetDrawer' | 'createBudgetByCategory';
  /** Told at each try. */
  report: () => void;
  /** `isInFront` is false when the customer has left the page. */
  onSuccess?: (isInFront: boolean) => void;
}

/** Changes the current cycle's budget. */
export const useUpdateBudget = () => {
  const { t } = useTranslation();
  const generalBudget = useSelector(getGeneralBudget);
  const categoryBudgets = useSelector(getCurrentCategoryBudgets);
  const { sendBudget, isSending } = useSendBudget();

  const updateBudget = ({ texts = 'editBudgetDrawer', report, onSuccess, isToApplyToAllCycles, ...changed }: BudgetUpdate) => {
    const { budgetAmount, budgetCategory = categoryBudgets } = changed;
    const error = `DMM.budgets.${texts}.toast.error` as const;
    return sendBudget({
      send: (request) => {
        report();
        return DMMService.updateBudget(request);
      },
      request: { budgetAmount: budgetAmount || generalBudget || undefined, isToApplyToAllCycles, budgetCategory },
      success: `DMM.budgets.${texts}.toast.success`,
      error,
      failure: t(error),
      onAccepted: onSuccess,
    });
  };
  return { updateBudget, isUpdating: isSending };
};
