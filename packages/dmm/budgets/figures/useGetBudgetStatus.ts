import { round } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { getCurrentCycleId, getSelectedCycleId } from '#state/base/selectors.ts';

interface BudgetFigures {
  budgetAmount: number;
  spentAmount: number;
  /** Of either sign; absent while it isn't known. */
  upcomingAmount?: number;
}

/** What can still be spent of a budget, below 0 when it was exceeded, and the words for it. While nobody knows, what was spent. */
export const useGetBudgetStatus = ({ budgetAmount, spentAmount, upcomingAmount }: BudgetFigures) => {
  const { t } = useTranslation();
  const isCurrentCycle = useSelector(getSelectedCycleId) === useSelector(getCurrentCycleId);
  const spent = Math.max(spentAmount, 0); // what was paid back leaves no more than the budget
  const remaining = round(budgetAmount - spent, 2);

  const getBudgetStatusValue = () => {
    if (remaining <= 0) return remaining;
    return upcomingAmount === undefined ? spent : Math.max(0, remaining - Math.abs(upcomingAmount));
  };
  const getBudgetStatusLabel = () => {
    if (remaining < 0) return t('DMM.dashboard.generalView.activity.widgets.budgets.titleSurpassed');
    if (remaining > 0 && upcomingAmount === undefined) return t('DMM.dashboard.generalView.cardsArea.spent');
    return t(`DMM.dashboard.generalView.activity.widgets.budgets.${isCurrentCycle ? 'titleDefault' : 'titleRemaining'}`);
  };
  return { getBudgetStatusValue, getBudgetStatusLabel };
};
