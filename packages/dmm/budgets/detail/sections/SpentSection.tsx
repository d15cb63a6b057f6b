import type { IconForm } from '@component-factory/base';
import { Transfer } from '@component-factory/icons/aurelle';
import { Transition } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { selectBudgetAggregate } from '../../figures/selectors.ts';
import { OverviewAmount, OverviewCard, OverviewIcon } from '../cards/OverviewCard.tsx';
import { useOpenTransactions } from '../useOpenTransactions.ts';
import { useSelectedCycle } from '../useSelectedCycle.ts';
import { useExpensesCount } from './useExpensesCount.ts';

const { detailGeneralBudgetCurrentCycle, detailGeneralBudgetPastCycle } = DmmFirebaseActionEventsCreators;
const useIcon = createLook<IconForm>({ tvq: Transfer.Outline, qx: Transition.Outline });

/** What was spent in the cycle, and in how many transactions. */
export const SpentSection = () => {
  const { t } = useTranslation();
  const { cycleId, isCurrentCycle } = useSelectedCycle();
  const spent = useSelector(selectBudgetAggregate)?.spentAmount ?? 0;
  const count = useExpensesCount(cycleId);
  const openTransactions = useOpenTransactions();

  const press = () => {
    openTransactions?.({ categoryGroup: CategoryGroup.Expenses });
    (isCurrentCycle ? detailGeneralBudgetCurrentCycle : detailGeneralBudgetPastCycle).cardTransactions();
  };
  const describe = () => {
    if (count === undefined) return <SkeletonLight width={180} height={18} borderRadius={9} />;
    return spent !== 0 && count > 0 && t('DMM.budgets.generalBudgetDetail.spent', { value: count });
  };
  return (
    <OverviewCard
      icon={<OverviewIcon source={useIcon()} />}
      value={<OverviewAmount amount={spent} />}
      description={describe()}
      onPress={openTransactions && press}
    />
  );
};
