import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { closedCycleLabel, currentCycleLabel } from '#constants/analyticsLabels.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getSelectedPastCycleId } from '#state/base/selectors.ts';

const { generalView } = DmmFirebaseActionEventsCreators;
type BudgetEvent = 'widgetGeneralBudget' | 'widgetCategoryBudget' | 'widgetCategoryBudgetTotal' | 'widgetBudgetError';

/** Reports a press on the budgets' card together with the kind of cycle that it shows. */
export const useReportBudgetPress = () => {
  const isCurrentCycle = useSelector(getSelectedPastCycleId) === undefined;
  return (event: BudgetEvent) => generalView[event](undefined, isCurrentCycle ? currentCycleLabel : closedCycleLabel);
};

/** Opens the selected cycle's budget; nothing while it has no page. */
export const useOpenBudget = (event: BudgetEvent) => {
  const { navigate, canOpen } = useDmmNavigation();
  const cycleId = useSelector(getSelectedPastCycleId);
  const report = useReportBudgetPress();
  if (!canOpen(DMMPaths.DMM_BUDGET_DETAIL)) return undefined;
  return () => {
    report(event);
    navigate(DMMPaths.DMM_BUDGET_DETAIL, { cycleId });
  };
};
