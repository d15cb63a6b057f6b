import type { IconForm } from '@component-factory/base';
import { Time } from '@component-factory/icons/aurelle';
import { Clock } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { getCurrentEndDate } from '#state/budgets/selectors.ts';
import { selectEndDateByCycle } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectBudgetAggregate, selectDueAmount } from '../../figures/selectors.ts';
import { useTotalBudgetAmount } from '../../figures/useTotalBudgetAmount.ts';
import { BudgetOverviewCard } from '../cards/BudgetOverviewCard.tsx';
import { OverviewAmount, OverviewCard, OverviewIcon } from '../cards/OverviewCard.tsx';
import { useSelectedCycle } from '../useSelectedCycle.ts';
import { countDaysLeft } from './countDaysLeft.ts';

/** A budget that was just made doesn't name its own yet. */
const selectLastDay = (state: DmmRootState) =>
  getCurrentEndDate(state) ?? selectEndDateByCycle(state, { cycleId: getCurrentCycleId(state) });
const useIcon = createLook<IconForm>({ tvq: Time.Outline, qx: Clock.Outline });

/** How much can be spent on each day that is left of the current cycle. */
export const AvailablePerDaySection = () => {
  const { t } = useTranslation();
  const icon = useIcon();
  const { isCurrentCycle } = useSelectedCycle();
  const { totalBudgetAmount } = useTotalBudgetAmount();
  const spent = useSelector(selectBudgetAggregate)?.spentAmount ?? 0;
  const dueAmount = useSelector(selectDueAmount) ?? Infinity;
  const available = totalBudgetAmount - Math.max(spent, 0) - dueAmount;
  const lastDay = useSelector(selectLastDay);
  const nDays = lastDay ? countDaysLeft(lastDay) : 0;
  if (!isCurrentCycle || available <= 0 || nDays === 0) return null;
  return (
    <BudgetOverviewCard>
      <OverviewCard
        icon={<OverviewIcon source={icon} />}
        value={<OverviewAmount amount={available / nDays} currency={t('DMM.budgets.generalBudgetDetail.canSpend')} />}
        description={t('DMM.budgets.generalBudgetDetail.daysLeft', { nDays })}
      />
    </BudgetOverviewCard>
  );
};
