import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { RequestState } from '#constants/RequestState.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import type { DashboardTabsEnum } from '#enums/DashboardTabsEnum.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { afterFailure } from '../afterFailure.ts';
import { clearAfterFilteringAccounts, getDmmRequest, getDmmSuccess, resetSelectionGraph } from '../globalActions.ts';
import { normalizeAccounts } from '../normalize.ts';
import { unchanged } from '../unchanged.ts';
import type { ContextCyclesReply } from '../cycles/types.ts';
import type { BaseState, DmmInitialContext, GetWidgetPerformanceResponse, PerformanceRequest, SelectedCyclePayload } from './types.ts';

export const baseInitialState: BaseState = {
  refreshingDMM: false,
  localPrivacyMode: true,
  isCustomerToOnBoard: false,
  isWalkthroughTooltip: false,
  isDmmFirstUsageAfterSetup: false,
  isToShowWalkThrough: false,
  isToShowPrivacyModeMessage: false,
  showBudgetModrawer: false,
  isTransactionDetailFirstEntrance: false,
  rateDmm: false,
  isOffReCategorizationOfAllTransactions: false,
  isForecastActive: true,
  isForecastVisibilityChanging: false,
  forceMonthBarChartScrollUpdate: false,
  currentCycleId: '',
  selectedCycleId: '',
  detailsGraphSelectedCycleId: '',
  selectedChartPointIndex: -1,
  graphTimeOptionSelected: { detailsView: VisualizationMode.DAILY, categoryDetail: VisualizationMode.DAILY, isWeeklyView: false },
  setup: { accountsSelected: [] },
  performance: {
    performance: { averageAmount: -1, cumulativeAverageAmount: -1, cumulativeSpentAmount: -1, differenceAmount: 0, points: [] },
    requestState: RequestState.LOADING,
  },
};

/** Who looked at the month that has ended goes on with the current one. Another that was chosen stays, as long as it is there. */
const moveToCycles = (state: BaseState, { currentCycle, previousCycles }: ContextCyclesReply) => {
  const endedId = state.currentCycleId === currentCycle.cycleId ? undefined : state.currentCycleId;
  const cycleIds = new Set([currentCycle, ...previousCycles].map(({ cycleId }) => cycleId));
  const keep = (cycleId: string) => (cycleId !== endedId && cycleIds.has(cycleId) ? cycleId : '');

  state.currentCycleId = currentCycle.cycleId;
  state.detailsGraphSelectedCycleId = keep(state.detailsGraphSelectedCycleId);
  if (!keep(state.selectedCycleId)) {
    state.selectedCycleId = currentCycle.cycleId;
    const periods = state.graphTimeOptionSelected;
    if (periods.detailsView === VisualizationMode.CLOSED_CYCLE) periods.detailsView = VisualizationMode.DAILY;
  }
  if (endedId !== undefined) state.performance = baseInitialState.performance;
};

/** The flags that every reply of the service sets anew. */
const REPLY_FLAGS = [
  'isCustomerToOnBoard',
  'isDmmFirstUsageAfterSetup',
  'isToShowWalkThrough',
  'isToShowPrivacyModeMessage',
  'showBudgetModrawer',
  'isTransactionDetailFirstEntrance',
  'rateDmm',
  'isOffReCategorizationOfAllTransactions',
  'isForecastActive',
] as const;

export const baseSlice = createSlice({
  name: '@@business-app/dmm/base',
  initialState: baseInitialState,
  reducers: {
    setForecastVisibilityRequest: unchanged<boolean>(),
    setForecastVisibilitySuccess: (state, { payload }: PayloadAction<boolean>) => {
      state.isForecastActive = payload;
    },
    setForecastVisibilityFailure: unchanged(),
    updateForecastVisibility: (state, { payload }: PayloadAction<boolean>) => {
      state.isForecastActive = payload;
    },
    updateForecastVisibilityChanging: (state, { payload }: PayloadAction<boolean>) => {
      state.isForecastVisibilityChanging = payload;
    },
    updateRefreshingDMM: (state, { payload }: PayloadAction<boolean>) => {
      state.refreshingDMM = payload;
    },
    updateLocalPrivacyMode: (state, { payload }: PayloadAction<boolean>) => {
      state.localPrivacyMode = payload;
    },
    updateSelectedCycleId: (state, { payload }: PayloadAction<SelectedCyclePayload>) => {
      state.selectedCycleId = payload.cycleId;
      state.forceMonthBarChartScrollUpdate = payload.forceMonthBarChartScrollUpdate ?? false;
    },
    updateDetailsGraphSelectedCycleId: (state, { payload }: PayloadAction<string>) => {
      state.detailsGraphSelectedCycleId = payload;
    },
    updateDashboardTab: (state, { payload }: PayloadAction<DashboardTabsEnum>) => {
      state.dashboardTabSelected = payload;
    },
    updateSelectedChartPointIndex: (state, { payload }: PayloadAction<number>) => {
      state.selectedChartPointIndex = payload;
    },
    clearShouldScrollUpdate: (state) => {
      state.forceMonthBarChartScrollUpdate = false;
    },
    updateDmmFirstUsageAfterSetupCompleted: (state, { payload }: PayloadAction<boolean>) => {
      state.isDmmFirstUsageAfterSetup = payload;
    },
    updateIsTransactionDetailFirstEntrance: (state, { payload }: PayloadAction<boolean>) => {
      state.isTransactionDetailFirstEntrance = payload;
    },
    updateWalkthroughTooltip: (state, { payload }: PayloadAction<boolean>) => {
      state.isWalkthroughTooltip = payload;
    },
    updateDetailsViewVisualizationMode: (state, { payload }: PayloadAction<VisualizationMode>) => {
      state.graphTimeOptionSelected.detailsView = payload;
      state.selectedChartPointIndex = -1;
    },
    updateWeeklyViewVisualizationMode: (state, { payload }: PayloadAction<boolean>) => {
      state.graphTimeOptionSelected.isWeeklyView = payload;
      state.selectedChartPointIndex = -1;
    },
    updateCategoryDetailVisualizationMode: (state, { payload }: PayloadAction<VisualizationMode | undefined>) => {
      state.graphTimeOptionSelected.categoryDetail = payload ?? VisualizationMode.DAILY;
    },
    updateOnBoardingFlagRequest: unchanged<boolean>(),
    updateOnBoardingFlagSuccess: (state, { payload }: PayloadAction<boolean>) => {
      state.isCustomerToOnBoard = payload;
    },
    updateOnBoardingFlagFailure: unchanged(),
    // The message lies over the dashboard: it goes whether the service can be told or not.
    setPrivacyMessageShownOperationRequest: (state, { payload }: PayloadAction<boolean>) => {
      state.isToShowPrivacyModeMessage = payload;
    },
    setPrivacyMessageShownOperationSuccess: unchanged<boolean>(),
    setPrivacyMessageShownOperationFailure: unchanged(),
    getDmmFailure: (state) => {
      state.refreshingDMM = false;
    },
    setupUpdateAccount: (state, { payload }: PayloadAction<string[]>) => {
      state.setup.accountsSelected = payload;
    },
    updatePaymentDay: (state, { payload }: PayloadAction<number>) => {
      state.setup.paymentDay = payload;
    },
    fetchPerformanceRequest: (state, _action: PayloadAction<PerformanceRequest>) => {
      state.performance.requestState = RequestState.LOADING;
    },
    fetchPerformanceSuccess: (state, { payload }: PayloadAction<GetWidgetPerformanceResponse>) => {
      state.performance = { performance: payload.payload, requestState: RequestState.SUCCESS };
    },
    fetchPerformanceFailure: ({ performance }) => {
      performance.requestState = afterFailure(performance.performance.points.length > 0);
    },
    setInitialContext: (state, { payload }: PayloadAction<DmmInitialContext>) => {
      state.initialContext = payload;
    },
    updateIsToShowWalkThrough: (state, { payload }: PayloadAction<boolean>) => {
      state.isToShowWalkThrough = payload;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getDmmRequest, (state, { payload, meta }) => {
        state.refreshingDMM = payload.showLoading;
        state.askedOn = meta.day;
      })
      .addCase(clearAfterFilteringAccounts, (state) => {
        state.isFilterNew = true;
        state.performance = baseInitialState.performance;
      })
      .addCase(getDmmSuccess, (state, { payload: { payload } }) => {
        const isSameStage = state.action === payload.action;
        state.action = payload.action;
        for (const flag of REPLY_FLAGS) state[flag] = payload[flag] ?? baseInitialState[flag];

        if (payload.action === GetDmmAction.DASHBOARD) {
          state.refreshingDMM = false;
          delete state.isFilterNew;
          moveToCycles(state, payload.contextCycles);
          return;
        }
        if (isSameStage) {
          state.setup = { ...state.setup }; // with what the customer has chosen meanwhile
          return;
        }
        state.setup = {
          accountsSelected: payload.action === GetDmmAction.SETUP_ACCOUNT ? [] : normalizeAccounts(payload.accounts.accounts).ids,
          paymentDay: payload.paymentDay?.paymentDay,
        };
      })
      .addCase(resetSelectionGraph, (state) => {
        state.graphTimeOptionSelected.isWeeklyView = false;
        state.selectedChartPointIndex = -1;
        state.detailsGraphSelectedCycleId = '';
      });
  },
});
