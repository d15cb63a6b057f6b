import { Box } from '@component-factory/base';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { RequestState } from '#constants/RequestState.ts';
import { DMMActions } from '#state/actions.ts';
import {
  getHasUsedBudgets,
  getRequestState,
  selectGeneralBudgetForSelectedCycleId,
  selectHasCategoriesBudgetsForSelectedCycleId,
} from '#state/budgets/selectors.ts';
import { DashboardCardWidget } from '#widgets/frame/DashboardCardWidget.tsx';
import { Error } from '#widgets/frame/Error.tsx';
import { useWidgetRetry } from '#widgets/frame/useWidgetRetry.ts';
import { WidgetSizes } from '#widgets/frame/WidgetSizes.ts';
import { CategoriesBudgetWidget } from './CategoriesBudgetWidget.tsx';
import { EmptyState } from './EmptyState.tsx';
import { GeneralBudgetWidget } from './GeneralBudgetWidget.tsx';
import { useReportBudgetPress } from './useOpenBudget.ts';
import { selectBudgetCardsState } from '../figures/selectors.ts';

/** The selected cycle's budgets, or an invitation to create one. */
export const BudgetsWidget = () => {
  const { t } = useTranslation();
  const requestState = useSelector(getRequestState);
  const hasCategoryBudgets = useSelector(selectHasCategoriesBudgetsForSelectedCycleId);
  const generalBudget = useSelector(selectGeneralBudgetForSelectedCycleId) ?? 0;
  const hasUsedBudgets = useSelector(getHasUsedBudgets);
  const { retry, isLoading: isAsking } = useWidgetRetry(() => DMMActions.budgets.getBudgetRequest());
  const cardsState = useSelector(selectBudgetCardsState);
  const hasBudget = hasCategoryBudgets || generalBudget > 0;
  const state = hasBudget ? cardsState : requestState;
  const isLoading = isAsking || state === RequestState.LOADING;
  const report = useReportBudgetPress();

  if (state === RequestState.ERROR) {
    return (
      <DashboardCardWidget height={WidgetSizes.XS} isLoading={isLoading}>
        <Box onPress={() => report('widgetBudgetError')} tabIndex={-1} accessibility={{ native: { accessible: false } }}>
          <Error title={t('DMM.dashboard.generalView.activity.widgets.names.budgets')} onPress={retry} />
        </Box>
      </DashboardCardWidget>
    );
  }
  const isExpected = isLoading && hasUsedBudgets;
  if (!hasBudget && !isExpected) return <EmptyState isLoading={isLoading} />;
  return (
    <DashboardCardWidget height={WidgetSizes.S} isLoading={isLoading}>
      {hasCategoryBudgets ? <CategoriesBudgetWidget /> : <GeneralBudgetWidget />}
    </DashboardCardWidget>
  );
};
