import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { getCurrentBudget, selectCategoriesBudgetsForCycleId } from '#state/budgets/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { toBudgetKind } from '../figures/toBudgetKind.ts';

/** Reports the page once, as it was when it opened for a cycle. */
export const useReportVisit = (cycleId = '') => {
  const hasBudget = Boolean(useSelector(getCurrentBudget));
  const hasCategoryBudgets = Boolean(useSelector((state: DmmRootState) => selectCategoriesBudgetsForCycleId(state, { cycleId }))?.length);
  const isCurrentCycle = cycleId === useSelector(getCurrentCycleId);
  const page = `detail${toBudgetKind(hasBudget, hasCategoryBudgets)}${isCurrentCycle ? 'Current' : 'Past'}Cycle` as const;
  const [opened] = useState(hasBudget || hasCategoryBudgets ? page : undefined);
  useEffect(() => {
    if (opened) DmmFirebaseScreenEventsCreators[opened]();
  }, [opened]);
};
