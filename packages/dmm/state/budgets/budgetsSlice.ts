import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { compact, remove } from 'es-toolkit';
import { BudgetType } from '#constants/BudgetType.ts';
import { RequestState } from '#constants/RequestState.ts';
import { afterFailure } from '../afterFailure.ts';
import { baseSlice } from '../base/baseSlice.ts';
import { deletePersonalizedCategorySuccess, getDmmRequest, getDmmSuccess } from '../globalActions.ts';
import { normalizeCycleAggregate } from '../normalize.ts';
import { unchanged } from '../unchanged.ts';
import type { BudgetReply, BudgetsOrderPayload, BudgetsState, DmmBudget, ExpectedBudget, FiguresOfAllAccounts } from './types.ts';

export const budgetsInitialState: BudgetsState = {
  requestState: RequestState.LOADING,
  isToShowBudgetOnBoarding: false,
  isToShowCoachMark: false,
  hasUsedBudgets: false,
  ofAllAccounts: { requestState: RequestState.IDLE, cyclesAggregate: { ids: [], data: {} } },
};

const withCurrentBudget = (currentBudget: DmmBudget, budgets: DmmBudget[] = []) => ({
  currentBudget,
  budgets: [currentBudget, ...budgets.filter(({ cycleId }) => cycleId !== currentBudget.cycleId)],
});

const fallBack = (state: BudgetsState) => {
  state.requestState = afterFailure((state.hasBudget ?? state.budgets) !== undefined);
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
      if (!state.currentBudget) return;
      Object.assign(state, withCurrentBudget({ ...state.currentBudget, budgetWidgetOrder: payload.budgetsOrder }, state.budgets));
    },
    setBudgetsWidgetOrderSuccess: unchanged<BudgetsOrderPayload>(),
    setBudgetsWidgetOrderFailure: unchanged<BudgetsOrderPayload>(),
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
    getBudgetFailure: fallBack,
    /** Shows the current cycle's budget as it is going to be. */
    expectBudget: (state, { payload: expected }: PayloadAction<ExpectedBudget>) => {
      const categoryIds = expected.categoryBudgets?.map(({ categoryId }) => categoryId) ?? [];
      const budgetWidgetOrder = state.currentBudget?.budgetWidgetOrder?.filter(
        ({ budgetType, categoryId }) => budgetType === BudgetType.GLOBAL || categoryIds.includes(categoryId),
      );
      // Another cycle may have begun since.
      const { cycleId } = state.currentBudget ?? expected;
      const budget = { ...state.currentBudget, ...expected, cycleId, budgetWidgetOrder };
      Object.assign(state, withCurrentBudget(budget, state.budgets), { requestState: RequestState.SUCCESS });
    },
    getFiguresOfAllAccountsRequest: ({ ofAllAccounts }) => {
      ofAllAccounts.requestState = RequestState.LOADING;
    },
    getFiguresOfAllAccountsSuccess: (state, { payload }: PayloadAction<FiguresOfAllAccounts>) => {
      const cyclesAggregate = normalizeCycleAggregate(payload.cyclesAggregate);
      const { twelveMonths = state.ofAllAccounts.twelveMonths } = payload;
      state.ofAllAccounts = { cyclesAggregate, twelveMonths, requestState: RequestState.SUCCESS };
    },
    getFiguresOfAllAccountsFailure: ({ ofAllAccounts }) => {
      ofAllAccounts.requestState = afterFailure(ofAllAccounts.cyclesAggregate.ids.length > 0);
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
      .addCase(baseSlice.actions.getDmmFailure, fallBack)
      .addCase(getDmmSuccess, (state, { payload: { payload } }) => {
        state.hasUsedBudgets = payload.hasUsedBudgets ?? false;
      })
      .addCase(deletePersonalizedCategorySuccess, ({ currentBudget, budgets = [] }, { payload }) => {
        for (const { categoryBudgets = [], budgetWidgetOrder = [] } of compact([currentBudget, ...budgets])) {
          remove(categoryBudgets, ({ categoryId }) => categoryId === payload);
          remove(budgetWidgetOrder, ({ categoryId }) => categoryId === payload);
        }
      });
  },
});
