import type { DrawerHandle } from '@vantor/core/screen-kit';
import { type RefObject, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { getGeneralBudget } from '#state/budgets/selectors.ts';
import { ApplyBudgetChangeDrawer } from './ApplyBudgetChangeDrawer.tsx';
import { EditBudgetDrawer } from './EditBudgetDrawer.tsx';
import { useUpdateBudget } from './useUpdateBudget.ts';

interface EditGeneralBudgetDrawersProps {
  /** Shows the first of them. */
  drawerRef: RefObject<DrawerHandle | null>;
}

/** Changes the overall budget: first they ask for the amount, then from when on it holds. */
export const EditGeneralBudgetDrawers = ({ drawerRef }: EditGeneralBudgetDrawersProps) => {
  const generalBudget = useSelector(getGeneralBudget);
  const { updateBudget, isUpdating } = useUpdateBudget();
  const applyDrawer = useRef<DrawerHandle>(null);
  const [budgetAmount, setBudgetAmount] = useState<number>();

  const confirm = (amount: number) => {
    setBudgetAmount(amount);
    DmmFirebaseActionEventsCreators.detailGeneralBudgetCurrentCycle.confirm();
    applyDrawer.current?.show();
  };
  return (
    <>
      <EditBudgetDrawer drawerRef={drawerRef} amount={generalBudget} isUpdating={isUpdating} onConfirm={confirm} />
      <ApplyBudgetChangeDrawer drawerRef={applyDrawer} onApply={(scope) => void updateBudget({ budgetAmount, ...scope })} />
    </>
  );
};
