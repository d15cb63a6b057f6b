import { createSelector } from '@reduxjs/toolkit';
import { sumBy } from 'es-toolkit';
import { RequestState } from '#constants/RequestState.ts';
import { getCurrentCycleId, getSelectedCycleId } from '#state/base/selectors.ts';
import {
  getAreAccountsLimited,
  getBudgetAggregates,
  getRequestState,
  selectBudgetsEntireState,
  selectGeneralBudgetForSelectedCycleId,
  selectHasCategoriesBudgetsForSelectedCycleId,
  selectPaymentsOfAll,
} from '#state/budgets/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { createSelectDuePayments } from '#state/payments/selectors.ts';

const { ERROR, LOADING, SUCCESS } = RequestState;
const getOfAll = (state: DmmRootState) => selectBudgetsEntireState(state).ofAllAccounts;

/** What the selected cycle's budgets are compared with; absent until it is known. */
export const selectBudgetAggregate = (state: DmmRootState) => getBudgetAggregates(state).data[getSelectedCycleId(state)];

/** Whether the selected cycle's payments are known, all of them. */
export const selectPaymentsState = (state: DmmRootState): RequestState => {
  if (getSelectedCycleId(state) !== getCurrentCycleId(state)) return SUCCESS;
  const { requestState, hasAtLeastOneUpcomingPaymentError } = selectPaymentsOfAll(state);
  return hasAtLeastOneUpcomingPaymentError ? ERROR : requestState;
};

/** What is known of the payments to come in the selected cycle. */
export const selectDuePayments = createSelectDuePayments((state) => selectPaymentsOfAll(state).upcomingPaymentCollection);
/** Their sum; absent where none could be read. */
export const selectDueAmount = createSelector([selectDuePayments, selectPaymentsState], (payments, state) =>
  payments.length === 0 && state === ERROR ? undefined : Math.abs(sumBy(payments, ({ amount }) => amount)),
);

/** What is still to be paid in the selected cycle; absent while a part of it isn't known. */
export const selectOwedAmount = (state: DmmRootState) => (selectPaymentsState(state) === SUCCESS ? selectDueAmount(state) : undefined);

const getSpentState = (state: DmmRootState) => (getAreAccountsLimited(state) ? getOfAll(state).requestState : SUCCESS);

/** Of the budgets and of all that their cards are worked out from. Without the payments they tell what was spent. */
export const selectBudgetCardsState = (state: DmmRootState): RequestState => {
  const states = [getRequestState(state), getSpentState(state)];
  if (states.includes(ERROR)) return ERROR;
  return [...states, selectPaymentsState(state)].includes(LOADING) || !selectBudgetAggregate(state) ? LOADING : SUCCESS;
};

/** Of the selected cycle's budget and of all that counts in it: what is known stays while it is read anew. */
export const selectBudgetState = (state: DmmRootState): RequestState => {
  const hasOverallBudget = Boolean(selectGeneralBudgetForSelectedCycleId(state));
  if (!hasOverallBudget && !selectHasCategoriesBudgetsForSelectedCycleId(state)) return getRequestState(state);
  if (!selectBudgetAggregate(state)) return getSpentState(state);
  const areNoPaymentsKnown = selectPaymentsOfAll(state).totalAmount === -1;
  return hasOverallBudget && areNoPaymentsKnown && selectPaymentsState(state) === LOADING ? LOADING : SUCCESS;
};
