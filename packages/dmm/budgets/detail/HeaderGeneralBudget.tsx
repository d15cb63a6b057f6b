import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { useCycleName } from '#cycles/useCycleName.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getCurrentBudget } from '#state/budgets/selectors.ts';
import { getContextCycles } from '#state/cycles/selectors.ts';
import { useCurrentBudgetKind } from '../figures/useCurrentBudgetKind.ts';
import { BudgetMenu } from './BudgetMenu.tsx';
import { useSelectedCycle } from './useSelectedCycle.ts';

interface HeaderGeneralBudgetProps {
  onEditGeneralBudget: () => void;
}

/** Names the budget's cycle. Only the current one's budget can be changed. */
export const HeaderGeneralBudget = ({ onEditGeneralBudget }: HeaderGeneralBudgetProps) => {
  const { t } = useTranslation();
  const { goBack } = useDmmNavigation();
  const toName = useCycleName();
  const { cycleId, isCurrentCycle } = useSelectedCycle();
  const cycle = useSelector(getContextCycles).data[cycleId];
  const hasBudget = Boolean(useSelector(getCurrentBudget));
  const kind = useCurrentBudgetKind();
  const texts = 'DMM.budgets.generalBudgetDetail';
  const title = isCurrentCycle || !cycle ? t(`${texts}.header`) : t(`${texts}.headerMonthly`, { monthly: toName(cycle, true) });

  const leave = () => {
    goBack();
    DmmFirebaseActionEventsCreators[`detail${kind}${isCurrentCycle ? 'Current' : 'Past'}Cycle`].back();
  };
  return (
    <HeaderBase
      iconLeft
      title={title}
      onPressLeft={leave}
      contentRight={isCurrentCycle && hasBudget && <BudgetMenu onEditGeneralBudget={onEditGeneralBudget} />}
    />
  );
};
