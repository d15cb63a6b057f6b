import type { RequestState } from '#constants/RequestState.ts';
import type { VisualizationMode } from '#constants/VisualizationMode.ts';
import type { DashboardTabsEnum } from '#enums/DashboardTabsEnum.ts';
import type { GetDmmAction } from '#enums/GetDmmAction.ts';
import type { PerformancePoint } from '#service/replies/cycles.ts';
import type { AccountFilterRequest } from '../accounts/types.ts';

/** What the host opened the module for, when it is to assign a category or tags to one transaction. */
export interface DmmInitialContext {
  accountId: string;
  transactionId: string;
  /** The customer's context as the host names it. */
  contextId?: string;
  isToCategorize?: boolean;
  isToAddTags?: boolean;
}

/** A cycle's spending beside the customer's average. */
export interface DmmPerformance {
  averageAmount: number;
  cumulativeAverageAmount: number;
  cumulativeSpentAmount: number;
  differenceAmount: number;
  points: PerformancePoint[];
}

export interface GetWidgetPerformanceResponse {
  payload: DmmPerformance;
}

export interface SelectedCyclePayload {
  cycleId: string;
  forceMonthBarChartScrollUpdate?: boolean;
}

export type PerformanceRequest = AccountFilterRequest & { cycleId: string };

export interface BaseState {
  /** Absent until the first reply. */
  action?: GetDmmAction;
  /** A load that shows the loader is running. */
  refreshingDMM: boolean;
  /** The day on which the dashboard was last asked for. */
  askedOn?: string;
  /** The accounts were limited anew, and the dashboard's figures aren't those of them yet. */
  isFilterNew?: boolean;
  /** Amounts are hidden while this and the host's privacy mode are both on. */
  localPrivacyMode: boolean;
  isCustomerToOnBoard: boolean;
  isWalkthroughTooltip: boolean;
  isDmmFirstUsageAfterSetup: boolean;
  isToShowWalkThrough: boolean;
  isToShowPrivacyModeMessage: boolean;
  showBudgetModrawer: boolean;
  isTransactionDetailFirstEntrance: boolean;
  /** Feedback is offered. */
  rateDmm: boolean;
  /** A category chosen for a transaction applies without asking about future ones. */
  isOffReCategorizationOfAllTransactions: boolean;
  isForecastActive: boolean;
  /** The service is being asked to show forecasts, or to hide them. */
  isForecastVisibilityChanging: boolean;
  /** The bar chart of the months has to scroll to the selected cycle. */
  forceMonthBarChartScrollUpdate: boolean;
  currentCycleId: string;
  /** Empty until one is chosen. */
  selectedCycleId: string;
  /** While it isn't empty, it comes before `selectedCycleId`. */
  detailsGraphSelectedCycleId: string;
  /** -1 for none. */
  selectedChartPointIndex: number;
  dashboardTabSelected?: DashboardTabsEnum;
  graphTimeOptionSelected: {
    detailsView: VisualizationMode;
    categoryDetail: VisualizationMode;
    /** The details view shows weeks in place of days. */
    isWeeklyView: boolean;
  };
  setup: {
    accountsSelected: string[];
    /** A day of the month. */
    paymentDay?: number;
  };
  performance: {
    performance: DmmPerformance;
    requestState: RequestState;
  };
  initialContext?: DmmInitialContext;
}
