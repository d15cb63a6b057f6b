import type { IconForm } from '@component-factory/base';
import { Credit, Delete, Edit, Several } from '@component-factory/icons/aurelle';
import { Edit as EditQx, Pie2, TargetArrow, TrashClosed } from '@component-factory/icons/solenne';
import { createLook, type DrawerHandle } from '@vantor/core/screen-kit';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { HeaderMenu } from '#components/header/HeaderMenu.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DeleteBudgetDrawer } from '../edit/DeleteBudgetDrawer.tsx';
import type { BudgetKind } from '../figures/toBudgetKind.ts';
import { useCurrentBudgetKind } from '../figures/useCurrentBudgetKind.ts';

type Choice = 'edit' | 'allocate' | 'create' | 'delete';

const { DMM_CREATE_GENERAL_BUDGET, DMM_EDIT_BUDGET_BY_CATEGORY } = DMMPaths;
const { detailBudgetByCategoryCurrentCycle, detailGeneralBudgetCurrentCycle } = DmmFirebaseActionEventsCreators;

const useBaseIcons = createLook<Record<Choice, IconForm>>({
  tvq: { edit: Edit.Outline, allocate: Several.Outline, create: Credit.Outline, delete: Delete.Outline },
  qx: { edit: EditQx.Outline, allocate: Pie2.Outline, create: TargetArrow.Outline, delete: TrashClosed.Outline },
});

const useLook = createLook({ tvq: { iconSize: 'large', closeColor: 'color_01.500' }, qx: { iconSize: 'medium' } } as const);

const OFFERED: Record<BudgetKind, readonly Choice[]> = {
  GeneralBudget: ['edit', 'allocate', 'delete'],
  BudgetByCategory: ['edit', 'create', 'delete'],
  Budget: ['edit', 'delete'],
};

/** What can be done with the current cycle's budget. It happens once the menu has gone. */
export const BudgetMenu = ({ onEditGeneralBudget }: { onEditGeneralBudget: () => void }) => {
  const { t } = useTranslation();
  const baseIcons = useBaseIcons();
  const { navigate } = useDmmNavigation();
  const kind = useCurrentBudgetKind();
  const events = DmmFirebaseActionEventsCreators[`detail${kind}CurrentCycle`];
  const [visible, setVisible] = useState(false);
  const [chosen, setChosen] = useState<Choice>();
  const deleteDrawer = useRef<DrawerHandle>(null);

  const reports: Record<Choice, () => void> = {
    edit: events.edit,
    allocate: detailGeneralBudgetCurrentCycle.distribute,
    create: detailBudgetByCategoryCurrentCycle.create,
    delete: events.delete,
  };
  const acts: Record<Choice, () => void> = {
    edit: () => (kind === 'GeneralBudget' ? onEditGeneralBudget() : navigate(DMM_EDIT_BUDGET_BY_CATEGORY, { distribute: false })),
    allocate: () => navigate(DMM_EDIT_BUDGET_BY_CATEGORY, { distribute: true }),
    create: () => navigate(DMM_CREATE_GENERAL_BUDGET),
    delete: () => deleteDrawer.current?.show(),
  };
  const choose = (choice: Choice) => {
    setChosen(choice);
    setVisible(false);
    reports[choice]();
  };
  const finish = () => {
    setChosen(undefined);
    if (chosen) acts[chosen]();
  };
  const open = () => {
    setVisible(true);
    events.callout();
  };
  const close = () => {
    setVisible(false);
    events.close();
  };
  return (
    <>
      <HeaderMenu
        {...useLook()}
        items={OFFERED[kind].map((choice) => ({
          title: t(`DMM.budgets.callout.${choice}`),
          iconSource: baseIcons[choice],
          onPress: () => choose(choice),
        }))}
        isOpen={visible}
        onOpen={open}
        onClose={close}
        onPressBeside={() => setVisible(false)}
        onAnimationEnd={finish}
      />
      <DeleteBudgetDrawer drawerRef={deleteDrawer} />
    </>
  );
};
