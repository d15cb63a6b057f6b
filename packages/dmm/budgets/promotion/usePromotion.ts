import { useIsFocused } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { ExcludedOperationsEnum } from '#enums/ExcludedOperationsEnum.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { DMMActions } from '#state/actions.ts';
import { getAction, getShowBudgetModrawer, selectHasFeature } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

const selectHasBudgets = selectHasFeature(ExcludedOperationsEnum.BUDGETS);
const selectIsDue = (state: DmmRootState) =>
  getAction(state) === GetDmmAction.DASHBOARD && getShowBudgetModrawer(state) && selectHasBudgets(state);

/** Whether budgets are to be presented now, and what ends that for the customer and for this visit. */
export const usePromotion = () => {
  const dispatch = useDispatch();
  const { navigate, canOpen } = useDmmNavigation();
  const { params } = useRouteDMM<typeof DMMPaths.DMM_DASHBOARD>();
  const isInFront = useIsFocused();
  const isDue = useSelector(selectIsDue);

  return {
    isVisible: isDue && isInFront && !params?.isBudgetsPromotionSeen && canOpen(DMMPaths.DMM_BUDGETS_ONBOARDING),
    settle: () => {
      dispatch(DMMActions.budgets.setShowBudgetModrawerRequest());
      // The route remembers it: the dashboard may be built anew before the service tells of it.
      navigate(DMMPaths.DMM_DASHBOARD, { ...params, isBudgetsPromotionSeen: true });
    },
  };
};
