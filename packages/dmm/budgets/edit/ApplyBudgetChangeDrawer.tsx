import type { DrawerHandle } from '@vantor/core/screen-kit';
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { ChoiceDrawer } from './ChoiceDrawer.tsx';

interface ApplyBudgetChangeDrawerProps {
  /** Shows it. */
  drawerRef: RefObject<DrawerHandle | null>;
  onApply: (isToApplyToAllCycles: boolean) => void;
}

const { applyToAllCycles, applyToThisCycle } = DmmFirebaseActionEventsCreators.detailGeneralBudgetCurrentCycle;

/** Asks whether a changed budget holds from the current cycle on or for all cycles. */
export const ApplyBudgetChangeDrawer = ({ drawerRef, onApply }: ApplyBudgetChangeDrawerProps) => {
  const { t } = useTranslation();
  const apply = (isToApplyToAllCycles: boolean) => {
    (isToApplyToAllCycles ? applyToAllCycles : applyToThisCycle)();
    onApply(isToApplyToAllCycles);
  };
  return (
    <ChoiceDrawer
      drawerRef={drawerRef}
      title={t('DMM.budgets.editBudgetDrawer.title')}
      paragraphs={[t('DMM.budgets.editBudgetDrawer.subtitle'), t('DMM.budgets.editBudgetDrawer.description')]}
      primary={{ label: t('DMM.budgets.editBudgetDrawer.primaryButton'), onPress: () => apply(false) }}
      secondary={{ label: t('DMM.budgets.editBudgetDrawer.secondaryButton'), onPress: () => apply(true) }}
    />
  );
};
