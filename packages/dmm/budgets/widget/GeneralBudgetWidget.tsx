import { Box } from '@component-factory/base';
import { useSelector } from 'react-redux';
import { useDetailsData } from '#components/amounts/useDetailsData.ts';
import { selectGeneralBudgetForSelectedCycleId } from '#state/budgets/selectors.ts';
import { selectTotalAmountOfUpcomingPaymentsOfSelectedCycle } from '#state/payments/selectors.ts';
import { WidgetContent } from '#widgets/frame/WidgetContent.tsx';
import { BudgetGraph } from '../graph/BudgetGraph.tsx';
import { BudgetStatus } from './BudgetStatus.tsx';
import { useOpenBudget } from './useOpenBudget.ts';

/** The budget of the whole cycle. */
export const GeneralBudgetWidget = () => {
  const budgetAmount = useSelector(selectGeneralBudgetForSelectedCycleId) ?? 0;
  const upcomingAmount = useSelector(selectTotalAmountOfUpcomingPaymentsOfSelectedCycle);
  const spentAmount = useDetailsData().spent.value;
  return (
    <WidgetContent onPress={useOpenBudget('widgetGeneralBudget')}>
      <BudgetStatus budgetAmount={budgetAmount} spentAmount={spentAmount} upcomingAmount={upcomingAmount} />
      <Box styles={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }}>
        <BudgetGraph size={70} gap={4} stroke={8} spent={spentAmount} totalAmount={budgetAmount} upcomingAmount={upcomingAmount} />
      </Box>
    </WidgetContent>
  );
};
