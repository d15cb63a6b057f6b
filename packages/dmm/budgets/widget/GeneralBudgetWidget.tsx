import { Box } from '@component-factory/base';
import { useSelector } from 'react-redux';
import { selectGeneralBudgetForSelectedCycleId } from '#state/budgets/selectors.ts';
import { WidgetContent } from '#widgets/frame/WidgetContent.tsx';
import { selectBudgetAggregate, selectOwedAmount } from '../figures/selectors.ts';
import { BudgetGraph } from '../graph/BudgetGraph.tsx';
import { BudgetStatus } from './BudgetStatus.tsx';
import { useOpenBudget } from './useOpenBudget.ts';

/** The budget of the whole cycle. */
export const GeneralBudgetWidget = () => {
  const budgetAmount = useSelector(selectGeneralBudgetForSelectedCycleId) ?? 0;
  const upcomingAmount = useSelector(selectOwedAmount);
  const spentAmount = useSelector(selectBudgetAggregate)?.spentAmount ?? 0;
  return (
    <WidgetContent onPress={useOpenBudget('widgetGeneralBudget')}>
      <BudgetStatus budgetAmount={budgetAmount} spentAmount={spentAmount} upcomingAmount={upcomingAmount} />
      <Box styles={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }}>
        <BudgetGraph size={70} gap={4} stroke={8} spent={spentAmount} totalAmount={budgetAmount} upcomingAmount={upcomingAmount} />
      </Box>
    </WidgetContent>
  );
};
