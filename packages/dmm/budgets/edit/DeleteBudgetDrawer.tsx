import type { DrawerHandle } from '@vantor/core/screen-kit';
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { toToastLabels } from '#commands/toastLabels.ts';
import { useCommand } from '#commands/useCommand.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMService } from '#service/DMMService.ts';
import { getCurrentBudget } from '#state/budgets/selectors.ts';
import { useCurrentBudgetKind } from '../figures/useCurrentBudgetKind.ts';
import { ChoiceDrawer } from './ChoiceDrawer.tsx';

interface DeleteBudgetDrawerProps {
  /** Shows it. */
  drawerRef: RefObject<DrawerHandle | null>;
}

const FAILURE = 'DMM.budgets.deleteBudgetDrawer.toast.error';

/** Deletes the current cycle's budget or those of all cycles, then leaves the budget's page. */
export const DeleteBudgetDrawer = ({ drawerRef }: DeleteBudgetDrawerProps) => {
  const { t } = useTranslation();
  const { goBack } = useDmmNavigation();
  const kind = useCurrentBudgetKind();
  const events = DmmFirebaseActionEventsCreators[`detail${kind}CurrentCycle`];
  const { run, isRunning } = useCommand();

  const deleteBudget = (isToApplyToAllCycles: boolean) => {
    events[isToApplyToAllCycles ? 'deleteAllBudgets' : 'deleteCurrentBudget']();
    void run({
      concerns: ['budget'],
      kind: 'budget',
      isForAll: isToApplyToAllCycles,
      send: () => DMMService.deleteBudget({ isToApplyToAllCycles }),
      isMade: (state) => !getCurrentBudget(state),
      toast: toToastLabels('DMM.budgets.deleteBudgetDrawer.toast.success', FAILURE),
      failure: t(FAILURE),
      tryLater: t('DMM.budgets.createOverallBudget.toast.tryAgain'),
      onAccepted: (isInFront) => isInFront && goBack(),
    });
  };
  return (
    <ChoiceDrawer
      drawerRef={drawerRef}
      title={t('DMM.budgets.deleteBudgetDrawer.title')}
      paragraphs={[t('DMM.budgets.deleteBudgetDrawer.subtitle')]}
      primary={{ label: t('DMM.budgets.deleteBudgetDrawer.primaryButton'), disabled: isRunning, onPress: () => deleteBudget(false) }}
      secondary={{ label: t('DMM.budgets.deleteBudgetDrawer.secondaryButton'), disabled: isRunning, onPress: () => deleteBudget(true) }}
    />
  );
};
