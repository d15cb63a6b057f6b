import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { getCurrentBudget, selectHasCategoriesBudgetsForSelectedCycleId } from '#state/budgets/selectors.ts';
import { toBudgetKind } from '../figures/toBudgetKind.ts';
import { useSelectedCycle } from './useSelectedCycle.ts';

/** Reports the page once, as it was when it opened. */
export const useReportVisit = () => {
  const hasBudget = Boolean(useSelector(getCurrentBudget));
  const hasCategoryBudgets = useSelector(selectHasCategoriesBudgetsForSelectedCycleId);
  const { isCurrentCycle } = useSelectedCycle();
  const page = `detail${toBudgetKind(hasBudget, hasCategoryBudgets)}${isCurrentCycle ? 'Current' : 'Past'}Cycle` as const;
  const [opened] = useState(hasBudget || hasCategoryBudgets ? page : undefined);
  useEffect(() => {
    if (opened) DmmFirebaseScreenEventsCreators[opened]();
  }, [opened]);
};
