import { useSelector } from 'react-redux';
import { selectBudgetedCategoriesTotalSpentAmountForCycleId } from '#state/budgets/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectBudgetAggregate, selectDueAmount } from '../figures/selectors.ts';
import { useTotalBudgetAmount } from '../figures/useTotalBudgetAmount.ts';
import { BudgetGraph } from '../graph/BudgetGraph.tsx';
import { useSelectedCycle } from './useSelectedCycle.ts';

/** The whole budget: an overall one counts all that was spent or is to be paid, the others what their categories spent. */
export const BudgetRing = ({ onEditPress }: { onEditPress: () => void }) => {
  const { cycleId, isCurrentCycle } = useSelectedCycle();
  const { totalBudgetAmount, isGeneralBudgetCreated } = useTotalBudgetAmount();
  const spent = useSelector(selectBudgetAggregate)?.spentAmount ?? 0;
  const spentByCategories = useSelector((state: DmmRootState) => selectBudgetedCategoriesTotalSpentAmountForCycleId(state, { cycleId }));
  const upcomingAmount = useSelector(selectDueAmount);
  return (
    <BudgetGraph
      showLegend
      size={260}
      gap={8}
      stroke={20}
      isCurrentCycle={isCurrentCycle}
      totalAmount={totalBudgetAmount}
      spent={isGeneralBudgetCreated ? spent : spentByCategories}
      upcomingAmount={isGeneralBudgetCreated ? upcomingAmount : 0}
      onEditPress={isGeneralBudgetCreated ? onEditPress : undefined}
    />
  );
};
