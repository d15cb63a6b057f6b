import type { DrawerHandle } from '@vantor/core/screen-kit';
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useBudgetAmountText } from '../figures/useBudgetAmountText.ts';
import { ChoiceDrawer } from './ChoiceDrawer.tsx';

interface AllocateBudgetDrawerProps {
  /** Shows it. */
  drawerRef: RefObject<DrawerHandle | null>;
  /** What the budget becomes. */
  budgetAmount: number;
  /** By how much that is more than it was. */
  diff: number;
  /** The change is on its way. */
  isUpdating: boolean;
  onIncrease: () => void;
}

/** The categories' budgets come to more than the overall one: that one grows, or the customer goes back to them. */
export const AllocateBudgetDrawer = ({ drawerRef, budgetAmount, diff, isUpdating, onIncrease }: AllocateBudgetDrawerProps) => {
  const { t } = useTranslation();
  const toText = useBudgetAmountText();
  return (
    <ChoiceDrawer
      drawerRef={drawerRef}
      isToWait
      title={t('DMM.budgets.allocateBudgetDrawer.title', { value: toText(budgetAmount) })}
      paragraphs={[t('DMM.budgets.allocateBudgetDrawer.subtitle', { value: toText(diff) })]}
      primary={{ label: t('DMM.budgets.allocateBudgetDrawer.primaryButton'), disabled: isUpdating, onPress: onIncrease }}
      secondary={{
        label: t('DMM.budgets.allocateBudgetDrawer.secondaryButton'),
        onPress: () => DmmFirebaseActionEventsCreators.distributeBudget.backDrawer(),
      }}
    />
  );
};
