import { Drawer, type DrawerHandle } from '@vantor/core/screen-kit';
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { BudgetAmountForm, type BudgetAmountFormProps } from './BudgetAmountForm.tsx';

interface EditBudgetDrawerProps extends BudgetAmountFormProps {
  /** Shows it. */
  drawerRef: RefObject<DrawerHandle | null>;
}

/** Asks for another overall amount; one that isn't confirmed is forgotten. */
export const EditBudgetDrawer = ({ drawerRef, onConfirm, ...form }: EditBudgetDrawerProps) => {
  const { t } = useTranslation();
  const confirm = (amount: number) => {
    drawerRef.current?.hide();
    onConfirm(amount);
  };
  return (
    <Drawer ref={drawerRef} keepsKeyboard borderRadius="large" dialog={{ label: t('DMM.budgets.editBudget.title') }}>
      <BudgetAmountForm {...form} onConfirm={confirm} />
    </Drawer>
  );
};
