import { createSelector } from '@reduxjs/toolkit';
import { sumBy } from 'es-toolkit';
import { RequestState } from '#constants/RequestState.ts';
import { getCurrentCycleId, getSelectedCycleId } from '#state/base/selectors.ts';
import { getAreAccountsLimited, getBudgetAggregates, getRequestState, selectBudgetsEntireState } from '#state/budgets/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { NONE } from '#state/none.ts';
import {
  createSelectDuePayments,
  getHasAtLeastOneUpcomingPaymentError,
  getUpcomingPayments,
  getUpcomingPaymentsCollection,
} from '#state/payments/selectors.ts';

const { ERROR, LOADING, SUCCESS } = RequestState;
const getOfAll = (state: DmmRootState) => selectBudgetsEntireState(state).ofAllAccounts;

/** What the selected cycle's budgets are compared with; absent until it is known. */
export const selectBudgetAggregate = (state: DmmRootState) => getBudgetAggregates(state).data[getSelectedCycleId(state)];

const getPaymentsState = (state: DmmRootState): RequestState => {
  if (getSelectedCycleId(state) !== getCurrentCycleId(state)) return SUCCESS;
  if (!getAreAccountsLimited(state)) return getHasAtLeastOneUpcomingPaymentError(state) ? ERROR : getUpcomingPayments(state).requestState;
  const { requestState, upcomingPayments } = getOfAll(state);
  return requestState === SUCCESS && !upcomingPayments ? ERROR : requestState;
};

const selectDuePayments = createSelectDuePayments((state) =>
  getAreAccountsLimited(state) ? (getOfAll(state).upcomingPayments ?? NONE) : getUpcomingPaymentsCollection(state),
);
const selectDueAmount = createSelector([selectDuePayments], (payments) => Math.abs(sumBy(payments, ({ amount }) => amount)));

/** What is still to be paid in the selected cycle; absent while a part of it isn't known. */
export const selectOwedAmount = (state: DmmRootState) => (getPaymentsState(state) === SUCCESS ? selectDueAmount(state) : undefined);

/** Of the budgets and of all that their cards are worked out from. Without the payments they tell what was spent. */
export const selectBudgetCardsState = (state: DmmRootState): RequestState => {
  const states = [getRequestState(state), getAreAccountsLimited(state) ? getOfAll(state).requestState : SUCCESS];
  if (states.includes(ERROR)) return ERROR;
  return [...states, getPaymentsState(state)].includes(LOADING) || !selectBudgetAggregate(state) ? LOADING : SUCCESS;
};
