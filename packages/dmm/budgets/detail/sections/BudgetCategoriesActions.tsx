import { Box, type IconForm } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { Edit } from '@component-factory/icons/aurelle';
import { EditNew } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { BUTTON_SIZE } from '#components/button-app/ButtonApp.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getGeneralBudget } from '#state/budgets/selectors.ts';

interface BudgetCategoriesActionsProps {
  /** Absent when there is one. */
  onPressCreateGeneralBudget?: () => void;
}

const { detailBudgetByCategoryCurrentCycle, detailBudgetCurrentCycle } = DmmFirebaseActionEventsCreators;
const useIcon = createLook<IconForm>({ tvq: Edit.Outline, qx: EditNew.Outline });

/** Changes the categories' budgets, or adds an overall one to them. */
export const BudgetCategoriesActions = ({ onPressCreateGeneralBudget }: BudgetCategoriesActionsProps) => {
  const { t } = useTranslation();
  const icon = useIcon();
  const { navigate } = useDmmNavigation();
  const events = useSelector(getGeneralBudget) ? detailBudgetCurrentCycle : detailBudgetByCategoryCurrentCycle;
  const edit = () => {
    navigate(DMMPaths.DMM_EDIT_BUDGET_BY_CATEGORY, { distribute: false });
    events.editBudget();
  };
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', width: '100%' }} sx={{ gap: 's5' }}>
      <Button fullWidth size={BUTTON_SIZE} appearance="outline" rightIcon={{ source: icon }} onPress={edit}>
        {t('DMM.budgets.categoryBudgetDetail.primaryButton')}
      </Button>
      {onPressCreateGeneralBudget && (
        <Button size={BUTTON_SIZE} appearance="ghost" onPress={onPressCreateGeneralBudget}>
          {t('DMM.budgets.categoryBudgetDetail.link')}
        </Button>
      )}
    </Box>
  );
};
