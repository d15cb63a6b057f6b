import { selectPrivacyMode } from '@vantor/core/state';
import type { ExcludedOperationsEnum } from '#enums/ExcludedOperationsEnum.ts';
import type { DmmRootState } from '../DmmRootState.ts';

export const selectAppEntireState = ({ appState }: DmmRootState) => appState.dmm.base;
export const getAction = (state: DmmRootState) => selectAppEntireState(state).action;
export const getRefreshingDMM = (state: DmmRootState) => selectAppEntireState(state).refreshingDMM;
/** The figures of the accounts that were chosen last couldn't be read: those that are there are of others. */
export const getAreFiguresMissing = (state: DmmRootState) => {
  const { isFilterNew, refreshingDMM } = selectAppEntireState(state);
  return isFilterNew === true && !refreshingDMM;
};
export const getLocalPrivacyMode = (state: DmmRootState) => selectAppEntireState(state).localPrivacyMode;
export const getIsCustomerToOnBoard = (state: DmmRootState) => selectAppEntireState(state).isCustomerToOnBoard;
export const getIsWalkthroughTooltip = (state: DmmRootState) => selectAppEntireState(state).isWalkthroughTooltip;
export const getIsDmmFirstUsageAfterSetup = (state: DmmRootState) => selectAppEntireState(state).isDmmFirstUsageAfterSetup;
export const getIsToShowWalkThrough = (state: DmmRootState) => selectAppEntireState(state).isToShowWalkThrough;
export const getIsToShowPrivacyModeMessage = (state: DmmRootState) => selectAppEntireState(state).isToShowPrivacyModeMessage;
export const getShowBudgetModrawer = (state: DmmRootState) => selectAppEntireState(state).showBudgetModrawer;
export const getIsTransactionDetailFirstEntrance = (state: DmmRootState) => selectAppEntireState(state).isTransactionDetailFirstEntrance;
export const getRateDmm = (state: DmmRootState) => selectAppEntireState(state).rateDmm;
export const getIsOffReCategorizationOfAllTransactions = (state: DmmRootState) =>
  selectAppEntireState(state).isOffReCategorizationOfAllTransactions;
export const getIsForecastActive = (state: DmmRootState) => selectAppEntireState(state).isForecastActive;
export const getIsForecastVisibilityChanging = (state: DmmRootState) => selectAppEntireState(state).isForecastVisibilityChanging;
export const getForceMonthBarChartScrollUpdate = (state: DmmRootState) => selectAppEntireState(state).forceMonthBarChartScrollUpdate;
export const getCurrentCycleId = (state: DmmRootState) => selectAppEntireState(state).currentCycleId;
/** The cycle that the dashboard shows; `selectSelectedCycleId` gives the one chosen in the details' chart, as long as there is one. */
export const getSelectedCycleId = (state: DmmRootState) => selectAppEntireState(state).selectedCycleId;
/** What a page keeps of the selected cycle: nothing of the current one, as another can begin meanwhile. */
export const getSelectedPastCycleId = (state: DmmRootState) => {
  const { currentCycleId, selectedCycleId } = selectAppEntireState(state);
  return selectedCycleId === currentCycleId ? undefined : selectedCycleId;
};
export const getDetailsGraphSelectedCycleId = (state: DmmRootState) => selectAppEntireState(state).detailsGraphSelectedCycleId;
export const getSelectedChartPointIndex = (state: DmmRootState) => selectAppEntireState(state).selectedChartPointIndex;
export const getDashboardTabSelected = (state: DmmRootState) => selectAppEntireState(state).dashboardTabSelected;
export const getGraphTimeOptionSelected = (state: DmmRootState) => selectAppEntireState(state).graphTimeOptionSelected;
export const getDetailsViewVisualizationMode = (state: DmmRootState) => selectAppEntireState(state).graphTimeOptionSelected.detailsView;
export const getIsWeeklyViewVisualizationMode = (state: DmmRootState) => selectAppEntireState(state).graphTimeOptionSelected.isWeeklyView;
export const getCategoryDetailVisualizationMode = (state: DmmRootState) =>
  selectAppEntireState(state).graphTimeOptionSelected.categoryDetail;
/** The period that the charts show, on a category's page or in the details. */
export const selectVisualizationMode = (state: DmmRootState, categoryId?: string) =>
  categoryId ? getCategoryDetailVisualizationMode(state) : getDetailsViewVisualizationMode(state);
export const getSetup = (state: DmmRootState) => selectAppEntireState(state).setup;
export const getPerformance = (state: DmmRootState) => selectAppEntireState(state).performance;

/** The cycle that the screens show: the one chosen on the chart, else the dashboard's. */
export const selectSelectedCycleId = (state: DmmRootState) => getDetailsGraphSelectedCycleId(state) || getSelectedCycleId(state);
/** Whether the user's profile has a feature that the host can switch off. */
export const selectHasFeature =
  (feature: ExcludedOperationsEnum) =>
  ({ appState }: DmmRootState): boolean =>
    !appState.user.userInfo.profileExcludedOperations?.includes(feature);
/** Whether amounts are hidden. */
export const selectDmmPrivacyMode = (state: DmmRootState) => selectPrivacyMode(state) && getLocalPrivacyMode(state);
export const selectHasChartPointSelected = (state: DmmRootState) => getSelectedChartPointIndex(state) !== -1;
