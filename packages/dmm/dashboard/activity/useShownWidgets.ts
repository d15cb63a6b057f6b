import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { WidgetType } from '#enums/WidgetType.ts';
import { getCurrentCycleId, selectSelectedCycleId } from '#state/base/selectors.ts';
import { selectGeneralBudgetForSelectedCycleId, selectHasCategoriesBudgetsForSelectedCycleId } from '#state/budgets/selectors.ts';
import { getUserWidgets } from '#state/widgets/selectors.ts';
import { WIDGETS_AVAILABLE_CLOSED_CYCLES } from '#widgets/widgetLists.ts';

/** The customer's widgets, of a closed cycle those that have something to say of it. */
export const useShownWidgets = () => {
  const userWidgets = useSelector(getUserWidgets);
  const isCurrentCycle = useSelector(selectSelectedCycleId) === useSelector(getCurrentCycleId);
  const hasBudget = (useSelector(selectGeneralBudgetForSelectedCycleId) ?? 0) > 0;
  const hasCategoryBudgets = useSelector(selectHasCategoriesBudgetsForSelectedCycleId);

  const widgets = useMemo(() => {
    if (isCurrentCycle) return userWidgets;
    const hasBudgets = hasBudget || hasCategoryBudgets;
    return userWidgets.filter((id) => WIDGETS_AVAILABLE_CLOSED_CYCLES.includes(id) && (id !== WidgetType.Budgets || hasBudgets));
  }, [userWidgets, isCurrentCycle, hasBudget, hasCategoryBudgets]);
  return { widgets, isCurrentCycle };
};
