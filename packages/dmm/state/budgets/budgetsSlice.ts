import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { RequestState } from '#constants/RequestState.ts';
import { getDmmRequest, getDmmSuccess } from '../globalActions.ts';
import { normalizeCycleAggregate } from '../normalize.ts';
import { unchanged } from '../unchanged.ts';
import type { BudgetReply, BudgetsOrderPayload, BudgetsState, ExpectedBudget, FiguresOfAllAccounts } from './types.ts';

export const budgetsInitialState: BudgetsState = {
  requestState: RequestState.LOADING,
  isToShowBudgetOnBoarding: false,
  isToShowCoachMark: false,
  hasUsedBudgets: false,
  ofAllAccounts: { requestState: RequestState.IDLE, cyclesAggregate: { ids: [], data: {} } },
};

export const budgetsSlice = createSlice({
  name: '@@business-app/dmm/budgets',
  initialState: budgetsInitialState,
  reducers: {
    updateShowBudgetModrawer: (state, { payload }: PayloadAction<boolean>) => {
      state.isToShowBudgetOnBoarding = payload;
    },
    setShowBudgetModrawerRequest: unchanged(),
    setShowBudgetModrawerSuccess: (state) => {
      state.isToShowBudgetOnBoarding = false;
    },
    setShowBudgetModrawerFailure: unchanged(),
    setHasUsedBudgetFlagRequest: unchanged(),
    setHasUsedBudgetFlagSuccess: (state) => {
      state.hasUsedBudgets = true;
    },
    setHasUsedBudgetFlagFailure: unchanged(),
    setBudgetsWidgetOrderRequest: (state, { payload }: PayloadAction<BudgetsOrderPayload>) => {
      state.requestState = RequestState.LOADING;
      if (state.currentBudget) state.currentBudget.budgetWidgetOrder = payload.budgetsOrder;
    },
    setBudgetsWidgetOrderSuccess: (state, _action: PayloadAction<BudgetsOrderPayload>) => {
      state.requestState = RequestState.SUCCESS;
    },
    setBudgetsWidgetOrderFailure: (state, _action: PayloadAction<BudgetsOrderPayload>) => {
      state.requestState = RequestState.ERROR;
    },
    getBudgetRequest: (state) => {
      state.requestState = RequestState.LOADING;
    },
    getBudgetSuccess: ({ hasUsedBudgets, ofAllAccounts }, { payload }: PayloadAction<BudgetReply>) => ({
      ...payload,
      requestState: RequestState.SUCCESS,
      isToShowCoachMark: !hasUsedBudgets,
      hasUsedBudgets,
      ofAllAccounts,
    }),
    getBudgetFailure: (state) => {
      state.requestState = RequestState.ERROR;
    },
    /** Shows the current cycle's budget as it is going to be. */
    expectBudget: (state, { payload }: PayloadAction<ExpectedBudget>) => {
      const budget = { ...state.currentBudget, ...payload };
      const others = state.budgets?.filter(({ cycleId }) => cycleId !== payload.cycleId) ?? [];
      return { ...state, currentBudget: budget, budgets: [budget, ...others], requestState: RequestState.SUCCESS, isUnconfirmed: true };
    },
    getFiguresOfAllAccountsRequest: ({ ofAllAccounts }) => {
      ofAllAccounts.requestState = RequestState.LOADING;
    },
    getFiguresOfAllAccountsSuccess: (state, { payload }: PayloadAction<FiguresOfAllAccounts>) => {
      const cyclesAggregate = normalizeCycleAggregate(payload.cyclesAggregate);
      state.ofAllAccounts = { ...payload, cyclesAggregate, requestState: RequestState.SUCCESS };
    },
    getFiguresOfAllAccountsFailure: ({ ofAllAccounts }) => {
      ofAllAccounts.requestState = RequestState.ERROR;
    },
    updateRequestState: (state, { payload }: PayloadAction<RequestState>) => {
      state.requestState = payload;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getDmmRequest, (state) => {
        state.requestState = RequestState.LOADING;
      })
      .addCase(getDmmSuccess, (state, { payload: { payload } }) => {
        state.hasUsedBudgets = payload.hasUsedBudgets ?? false;
      });
  },
});
