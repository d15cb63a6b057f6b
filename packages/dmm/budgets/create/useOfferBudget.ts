import { useSelector } from 'react-redux';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getHasUsedBudgets } from '#state/budgets/selectors.ts';
import { budgetChoices } from './budgetChoices.ts';

/** Begins a new budget, the first time with an introduction; absent where none can be made. */
export const useOfferBudget = (openDrawer: () => void): (() => void) | undefined => {
  const { navigate, canOpen } = useDmmNavigation();
  if (useSelector(getHasUsedBudgets)) return budgetChoices.some(({ route }) => canOpen(route)) ? openDrawer : undefined;
  return canOpen(DMMPaths.DMM_BUDGETS_ONBOARDING) ? () => navigate(DMMPaths.DMM_BUDGETS_ONBOARDING) : undefined;
};
