import { RequestState } from '#constants/RequestState.ts';
import { stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from './actions.ts';

const { budgets, categories, global, payments, subscriptions, tags, transactions } = DMMActions;
const noPayments = {
  upcomingAmount: 0,
  upcomingPayments: [],
  hasAtLeastOneUpcomingPaymentError: false,
  hasSeenForecastPaymentDetailDisclaimer: true,
};
const counted = transactions.getUncategorizedTransactionsByCycleSuccess([{ cycleId: 'now', count: 0 }]);

it.each([
  ['budgets', budgets.getBudgetSuccess({ hasBudget: false }), budgets.getBudgetFailure()],
  [
    'own categories',
    categories.fetchPersonalizedCategoriesSuccess({ personalizedCategory: [] }),
    categories.fetchPersonalizedCategoriesFailure(),
  ],
  ['payments', payments.fetchUpcomingPaymentsSuccess(noPayments), payments.fetchUpcomingPaymentsFailure()],
  ['subscriptions', global.fetchSubscriptionsSuccess({ payload: { subscriptions: [] } }), subscriptions.fetchSubscriptionsFailure()],
  ['tags', tags.getTagsSuccess({ hasUsedTags: false, tags: [] }), tags.getTagsFailure()],
  ['transactions without a category', counted, transactions.getUncategorizedTransactionsByCycleFailure(['now'])],
])('a customer without %s isn’t told of a failure when they can’t be read again', (_, success, failure) => {
  const statesAfter = (...actions: Parameters<typeof stateAfter>[0]) => {
    const { dmm } = stateAfter(actions).appState;
    return [
      dmm.budgets.requestState,
      dmm.categories.statusGetPersonalizedCategories,
      dmm.payments.upcomingPayments.requestState,
      dmm.subscriptions.requestState,
      dmm.tags.statusGetTags,
      dmm.transactions.uncategorizedTransactionsByCycle.requestState,
    ];
  };
  expect(statesAfter(failure)).toContain(RequestState.ERROR);
  expect(statesAfter(success, failure)).toEqual(statesAfter(success));
});
