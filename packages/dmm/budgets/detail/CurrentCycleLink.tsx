import { Box } from '@component-factory/base';
import { Link } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { selectGeneralBudgetForSelectedCycleId, selectHasCategoriesBudgetsForSelectedCycleId } from '#state/budgets/selectors.ts';
import { toBudgetKind } from '../figures/toBudgetKind.ts';

/** Leads from a closed cycle's budget to that of the current one. */
export const CurrentCycleLink = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useDmmNavigation();
  const { [IconsKeys.NavRightO]: endContent } = useGetMappingIcons();
  const cycleId = useSelector(getCurrentCycleId);
  const hasGeneralBudget = Boolean(useSelector(selectGeneralBudgetForSelectedCycleId));
  const kind = toBudgetKind(hasGeneralBudget, useSelector(selectHasCategoriesBudgetsForSelectedCycleId));

  const open = () => {
    DmmFirebaseActionEventsCreators[`detail${kind}PastCycle`].goToCurrentCycle();
    navigate(DMMPaths.DMM_BUDGET_DETAIL, {});
    dispatch(DMMActions.base.updateSelectedCycleId({ cycleId, forceMonthBarChartScrollUpdate: true }));
  };
  return (
    <Box styles={{ justifyContent: 'center' }}>
      <Link size="large" middleContent={t('DMM.budgets.generalBudgetDetail.buttonOffCycle')} endContent={endContent} onPress={open} />
    </Box>
  );
};
