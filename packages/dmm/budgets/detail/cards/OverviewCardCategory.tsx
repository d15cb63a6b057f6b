import { NavMoreH } from '@component-factory/icons/aurelle';
import { Typography } from '@component-factory/components';
import { round } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { RoundIcon } from '#components/round-icon/RoundIcon.tsx';
import { useCategoryPicture } from '#components/round-icon/useCategoryPicture.ts';
import { selectGeneralBudgetForSelectedCycleId } from '#state/budgets/selectors.ts';
import { selectCategoryName } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { useBudgetAmountText } from '../../figures/useBudgetAmountText.ts';
import { BudgetGraph } from '../../graph/BudgetGraph.tsx';
import { useOpenTransactions } from '../useOpenTransactions.ts';
import { useSelectedCycle } from '../useSelectedCycle.ts';
import { OverviewCard } from './OverviewCard.tsx';

interface OverviewCardCategoryProps {
  /** Without one, the row stands for several categories. */
  categoryId?: string;
  budget: number;
  spent: number;
  /** Whose transactions a press opens. */
  categoryIds: string[];
}

/** What is left of the budget of a category, or of several together. */
export const OverviewCardCategory = ({ categoryId = '', budget, spent, categoryIds }: OverviewCardCategoryProps) => {
  const { t } = useTranslation();
  const toText = useBudgetAmountText();
  const { isCurrentCycle } = useSelectedCycle();
  const hasGeneralBudget = Boolean(useSelector(selectGeneralBudgetForSelectedCycleId));
  const name = useSelector((state: DmmRootState) => selectCategoryName(state, categoryId));
  const picture = useCategoryPicture(categoryId) ?? NavMoreH.Outline;
  const events =
    DmmFirebaseActionEventsCreators[`detail${hasGeneralBudget ? 'Budget' : 'BudgetByCategory'}${isCurrentCycle ? 'Current' : 'Past'}Cycle`];
  const openTransactions = useOpenTransactions();

  const suffix = t('DMM.suffixValue');
  const spending = Math.max(spent, 0);
  const left = round(budget - spending, 2);
  const whenLeft = isCurrentCycle ? 'availableBudget' : 'pastBudget';
  const press = () => {
    events[categoryId ? 'cardTransactionsByCategory' : 'cardTransactionsOtherCategories']();
    openTransactions?.({ categoryIds });
  };
  return (
    <OverviewCard
      icon={
        <BudgetGraph
          size={40}
          gap={1}
          stroke={4}
          spent={spent}
          totalAmount={budget}
          upcomingAmount={0}
          description={<RoundIcon size="xSmall" icon={{ source: picture }} modeIcon="inner" />}
        />
      }
      value={<Typography>{name ?? t('DMM.budgets.categoryBudgetDetail.other')}</Typography>}
      description={`${toText(spending)} / ${toText(Math.max(budget, 0))}${suffix}`}
      subtitle={t(`DMM.budgets.categoryBudgetDetail.${left < 0 ? 'spentBudget' : whenLeft}`, { amount: toText(Math.abs(left)), suffix })}
      onPress={openTransactions && categoryIds.length > 0 ? press : undefined}
    />
  );
};
