/*
 * Works out which of the customer's widgets to show for the selected cycle. The current cycle
 * shows them all, and a closed one only those on the list for closed cycles, with an extra
 * condition for budgets. The customer's order is kept.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { WidgetType } from '#enums/WidgetType.ts';
import { getCurrentCycleId, selectSelectedCycleId } from '#state/base/selectors.ts';
import { selectGeneralBudgetForSelectedCycleId, selectHasCategoriesBudgetsForSelectedCycleId } from '#state/budgets/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getUserWidgets } from '#state/widgets/selectors.ts';
import { WIDGETS_AVAILABLE_CLOSED_CYCLES } from '#widgets/widgetLists.ts';

const selectIsCurrentCycle = (state: DmmRootState) => selectSelectedCycleId(state) === getCurrentCycleId(state);
/** In the current cycle the card invites to create one. */
const selectShowsBudgets = (state: DmmRootState) =>
  selectIsCurrentCycle(state) ||
  (selectGeneralBudgetForSelectedCycleId(state) ?? 0) > 0 ||
  selectHasCategoriesBudgetsForSelectedCycleId(state);

/** The customer's widgets, of a closed cycle those that have something to say of it. */
export const useShownWidgets = () => {
  const userWidgets = useSelector(getUserWidgets);
  const isCurrentCycle = useSelector(selectIsCurrentCycle);
  const showsBudgets = useSelector(selectShowsBudgets);

  const widgets = useMemo(() => {
    if (isCurrentCycle) return userWidgets;
    // For a closed cycle a general budget of 100 keeps the budgets card, and so does a budget for
    // a category alone. With 0, or none at all, and no category it is dropped.
    return userWidgets.filter((id) => WIDGETS_AVAILABLE_CLOSED_CYCLES.includes(id) && (id !== WidgetType.Budgets || showsBudgets));
  }, [userWidgets, isCurrentCycle, showsBudgets]);
  return { widgets, isCurrentCycle };
};
