/*
 * Runs actions through the reducers and reads the outcome with the payment selectors. One state, a
 * loaded dashboard with three payments received, is the base; each test adds its own actions to
 * it. They cover the limit of the current cycle, removal followed by a failed read, and the
 * payments due on the selected point of the chart.
 */
import { RequestState } from '#constants/RequestState.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DashboardTabsEnum } from '#enums/DashboardTabsEnum.ts';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from '../actions.ts';
import * as selectors from './selectors.ts';

const { base, graphs, payments } = DMMActions;
const payment = (paymentId: string, dueDate: string, amount: number) => ({
  paymentId,
  dueDate,
  amount,
  isForecast: false,
  description: '',
});
/**
 * One payment inside the cycle, one on its last day and one a day after. The second has a time in
 * its date, so matching has to work on the day alone.
 */
const received = payments.fetchUpcomingPaymentsSuccess({
  upcomingAmount: -90,
  // The cycle ends on 4 April.
  upcomingPayments: [payment('a', '2024-03-20', -30), payment('b', '2024-04-04T00:00:00.0000000Z', -20), payment('c', '2024-04-05', -40)],
  hasAtLeastOneUpcomingPaymentError: false,
  hasSeenForecastPaymentDetailDisclaimer: false,
});
const state = stateAfter([dashboardLoaded(), received]);

it('counts the payments up to the last day of the current cycle', () => {
  expect(selectors.selectNumberOfUpcomingPaymentsOfSelectedCycle(state)).toBe(2);
  // -30 and -20 make -50, which is given without its sign; the -40 of 5 April is outside.
  expect(selectors.selectTotalAmountOfUpcomingPaymentsOfSelectedCycle(state)).toBe(50);
  // With another cycle than the current one selected, no upcoming payments are given.
  const before = stateAfter([base.updateSelectedCycleId({ cycleId: 'before' })], state);
  expect(selectors.selectUpcomingPaymentsOfSelectedCycle(before)).toEqual([]);
});

it('takes a removed estimate out, and keeps the total and what is left after a failed read', () => {
  // An id that matches nothing is passed over, and the failure comes last to show that it doesn't
  // undo the removal.
  const after = stateAfter([payments.excludeUpcomingPaymentSuccess(['a', 'unknown']), payments.fetchUpcomingPaymentsFailure()], state);
  expect(selectors.getUpcomingPaymentsCollection(after).map(({ paymentId }) => paymentId)).toEqual(['b', 'c']);
  // The total is still the -90 received, although payment "a" of -30 is gone.
  expect(selectors.getUpcomingPayments(after)).toMatchObject({ totalAmount: -90, requestState: RequestState.SUCCESS });
});

describe('the payments of a day of the chart', () => {
  // Index 0 is a padding point with "-1" for a date, and index 2 is 4 April, the day payment "b"
  // is due.
  const days = ['-1', '2024-03-20', '2024-04-04'].map((date) => ({ date, cycleId: 'now' }));
  const page = { aggregatesOutputDtos: [{ cycleId: 'now', dayAggregatesDto: { days } }], isLastPage: true };
  const charted = stateAfter([graphs.getAggregatePaginatedSuccess(page)], state);
  const details = base.updateDashboardTab(DashboardTabsEnum.Details);

  // Index 2 finds "b" only in the details tab with single days; the general view, weeks and months
  // give nothing for the same index.
  it.each([
    ['a day', [details, base.updateSelectedChartPointIndex(2)], ['b']],
    ['no day', [details], []],
    ['a point that only pads the chart', [details, base.updateSelectedChartPointIndex(0)], []],
    ['the general view', [base.updateDashboardTab(DashboardTabsEnum.GeneralView), base.updateSelectedChartPointIndex(2)], []],
    ['a week', [details, base.updateWeeklyViewVisualizationMode(true), base.updateSelectedChartPointIndex(2)], []],
    ['months', [details, base.updateDetailsViewVisualizationMode(VisualizationMode.MONTHS6), base.updateSelectedChartPointIndex(2)], []],
  ])('for %s', (_, actions, ids) => {
    // Hides the outer `payments`, the group of actions, within this callback.
    const payments = selectors.selectUpcomingPaymentsByDay(stateAfter(actions, charted));
    expect(payments.map(({ paymentId }) => paymentId)).toEqual(ids);
  });
});
