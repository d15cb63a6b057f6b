import type { DrawerHandle } from '@vantor/core/screen-kit';
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { ChoiceDrawer } from './ChoiceDrawer.tsx';
import type { BudgetUpdate } from './useUpdateBudget.ts';

interface ApplyBudgetChangeDrawerProps {
  /** Shows it. */
  drawerRef: RefObject<DrawerHandle | null>;
  onApply: (scope: Pick<BudgetUpdate, 'isToApplyToAllCycles' | 'report'>) => void;
}

const { applyToAllCycles, applyToThisCycle } = DmmFirebaseActionEventsCreators.detailGeneralBudgetCurrentCycle;

/** Asks whether a changed budget holds from the current cycle on or for all cycles. */
export const ApplyBudgetChangeDrawer = ({ drawerRef, onApply }: ApplyBudgetChangeDrawerProps) => {
  const { t } = useTranslation();
  return (
    <ChoiceDrawer
      drawerRef={drawerRef}
      buttonSize="xLarge"
      title={t('DMM.budgets.editBudgetDrawer.title')}
      paragraphs={[t('DMM.budgets.editBudgetDrawer.subtitle'), t('DMM.budgets.editBudgetDrawer.description')]}
      primary={{
        label: t('DMM.budgets.editBudgetDrawer.primaryButton'),
        onPress: () => onApply({ isToApplyToAllCycles: false, report: applyToThisCycle }),
      }}
      secondary={{
        label: t('DMM.budgets.editBudgetDrawer.secondaryButton'),
        onPress: () => onApply({ isToApplyToAllCycles: true, report: applyToAllCycles }),
      }}
    />
  );
};
