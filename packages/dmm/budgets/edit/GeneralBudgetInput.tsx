import { Box, type ImageSource } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { Edit } from '@component-factory/icons/aurelle';
import { EditNew } from '@component-factory/icons/solenne';
import { createLook, type DrawerHandle } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { Amount } from '#components/amounts/Amount.tsx';
import { getCurrentCategoryBudgets, getGeneralBudget } from '#state/budgets/selectors.ts';
import { AllocationProgress } from './AllocationProgress.tsx';
import { EditBudgetDrawer } from './EditBudgetDrawer.tsx';

interface GeneralBudgetInputProps {
  /** Absent while only categories have budgets. */
  generalBudget?: number;
  /** What the categories' budgets come to. */
  allocated: number;
  onChangeLocalBudget: (generalBudget: number) => void;
}

const { distributeBudget, editBudget, editBudgetByCategory } = DmmFirebaseActionEventsCreators;

const useIconEdit = createLook<{ source: ImageSource; size: 'small' | 'xSmall' }>({
  tvq: { source: Edit.Outline, size: 'small' },
  qx: { source: EditNew.Outline, size: 'xSmall' },
});

const useReportEdit = () => {
  const hasCategoryBudgets = useSelector(getCurrentCategoryBudgets).length > 0;
  if (!useSelector(getGeneralBudget)) return editBudgetByCategory.createGeneralBudget;
  return (hasCategoryBudgets ? editBudget : distributeBudget).editGeneralBudget;
};

/** The overall budget on a page that changes all of them; without one, what the categories come to. */
export const GeneralBudgetInput = ({ generalBudget, allocated, onChangeLocalBudget }: GeneralBudgetInputProps) => {
  const { t } = useTranslation();
  const iconEdit = useIconEdit();
  const drawer = useRef<DrawerHandle>(null);
  const report = useReportEdit();
  const open = () => drawer.current?.show();
  const edit = () => {
    open();
    report();
  };
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ p: 's6', gap: 's6', br: 'small', border: '1px solid', borderColor: 'color_01.80' }}>
      <Box
        onPress={open}
        tabIndex={-1}
        accessibility={{ native: { accessible: false } }}
        styles={{ alignItems: 'center', justifyContent: 'center' }}
        sx={{ gap: 's4' }}
      >
        <Amount
          amount={generalBudget ?? allocated}
          tvq={{ size: 'large' }}
          qx={{ appearance: 'body-100-06', currency: 'microcopy-75-01' }}
        />
        <ComposedElement
          size={iconEdit.size}
          icon={{ source: iconEdit.source }}
          accessibility={{ accessibilityLabel: t('DMM.budgets.editBudget.titleGeneral') }}
          onPress={edit}
        />
      </Box>
      {generalBudget !== undefined && generalBudget !== allocated && (
        <AllocationProgress generalBudget={generalBudget} allocated={allocated} />
      )}
      <EditBudgetDrawer isEditing drawerRef={drawer} amount={generalBudget} onConfirm={onChangeLocalBudget} />
    </Box>
  );
};
