import { DmmAccountType } from '#enums/DmmAccountType.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { RequestState } from '#constants/RequestState.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { UserActions, UserReducer } from '@vantor/core/state';
import type { UnknownAction } from '@reduxjs/toolkit';
import { aCycle, aDashboard, dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { DMMActions } from '../actions.ts';
import * as selectors from './selectors.ts';

const { base, global } = DMMActions;

it('keeps the selected cycle while the customer still has it', () => {
  const selected = stateAfter([dashboardLoaded(), base.updateSelectedCycleId({ cycleId: 'before' })]);
  expect(selectors.getSelectedCycleId(stateAfter([dashboardLoaded()], selected))).toBe('before');

  const otherCycles = { currentCycle: aCycle('new'), previousCycles: [aCycle('now')] };
  expect(selectors.getSelectedCycleId(stateAfter([dashboardLoaded({ contextCycles: otherCycles })], selected))).toBe('new');
});

it('goes on to the current month when the one on screen has ended', () => {
  const { CLOSED_CYCLE, DAILY } = VisualizationMode;
  const next = dashboardLoaded({ contextCycles: { currentCycle: aCycle('next'), previousCycles: [aCycle('now'), aCycle('before')] } });
  const after = (cycleId: string, mode: VisualizationMode) => {
    const chosen = [
      base.updateDetailsViewVisualizationMode(mode),
      base.updateSelectedCycleId({ cycleId }),
      base.updateDetailsGraphSelectedCycleId(cycleId),
    ];
    const state = stateAfter([dashboardLoaded(), ...chosen, next]);
    return [selectors.selectSelectedCycleId(state), selectors.getDetailsViewVisualizationMode(state)];
  };
  expect(after('now', DAILY)).toEqual(['next', DAILY]);
  expect(after('before', CLOSED_CYCLE)).toEqual(['before', CLOSED_CYCLE]);
});

it('starts the setup with the accounts of the reply, but for the choice of accounts, and keeps what the customer chooses', () => {
  const account = { id: 'a', name: 'Conta', isVisibleAccount: true, isSelectedAccount: true, dmmAccountType: DmmAccountType.DDA };
  const { accounts } = aDashboard();
  const setupAfter = (action: Exclude<GetDmmAction, 'DASHBOARD'>, ...later: UnknownAction[]) => {
    const payload = { action, accounts: { ...accounts, accounts: [account] }, paymentDay: { paymentDay: 25 } };
    const answer = global.getDmmSuccess({ payload });
    return selectors.getSetup(stateAfter([answer, ...later, answer]));
  };
  expect(setupAfter(GetDmmAction.SETUP_PAYMENT_DAY)).toEqual({ accountsSelected: ['a'], paymentDay: 25 });
  expect(setupAfter(GetDmmAction.SETUP_ACCOUNT)).toEqual({ accountsSelected: [], paymentDay: 25 });
  const choices = [base.setupUpdateAccount(['a']), base.updatePaymentDay(3)];
  expect(setupAfter(GetDmmAction.SETUP_ACCOUNT, ...choices)).toEqual({ accountsSelected: ['a'], paymentDay: 3 });
});

it('shows the loader until the load has ended', () => {
  const request = global.getDmmRequest({ showLoading: true });
  const loading = stateAfter([request, base.updateSelectedCycleId({ cycleId: 'before' })]);
  expect(selectors.getRefreshingDMM(loading)).toBe(true);
  for (const end of [dashboardLoaded(), base.getDmmFailure()]) {
    expect(selectors.getRefreshingDMM(stateAfter([end], loading))).toBe(false);
  }
});

it('has no figures for newly chosen accounts until they are read', () => {
  const missingAfter = (...actions: UnknownAction[]) => selectors.getAreFiguresMissing(stateAfter([dashboardLoaded(), ...actions]));
  const request = global.getDmmRequest({ showLoading: true });
  const limited = [global.clearAfterFilteringAccounts(), request, base.getDmmFailure()];
  expect(missingAfter(...limited)).toBe(true);
  expect(missingAfter(...limited, request)).toBe(false);
  expect(missingAfter(...limited, dashboardLoaded())).toBe(false);
  expect(missingAfter(request, base.getDmmFailure())).toBe(false);
});

it("loses the selected bar with the details' chart, and the chart's cycle when the selection is reset", () => {
  const selected = stateAfter([
    dashboardLoaded(),
    base.updateSelectedChartPointIndex(2),
    base.updateDetailsGraphSelectedCycleId('before'),
    base.updateCategoryDetailVisualizationMode(VisualizationMode.MONTHS6),
  ]);
  expect(selectors.selectHasChartPointSelected(selected)).toBe(true);
  expect(selectors.selectSelectedCycleId(selected)).toBe('before');

  const weekly = stateAfter([base.updateWeeklyViewVisualizationMode(true)], selected);
  expect(selectors.selectHasChartPointSelected(weekly)).toBe(false);
  expect(selectors.selectSelectedCycleId(stateAfter([global.resetSelectionGraph()], weekly))).toBe('now');
});

it.each([
  [true, true, true],
  [true, false, false],
  [false, true, false],
])('hides amounts with the host at %s and the module at %s: %s', (host, local, expected) => {
  const { appState } = stateAfter([base.updateLocalPrivacyMode(local)]);
  const user = UserReducer(undefined, UserActions.updatePrivacyMode(host));
  expect(selectors.selectDmmPrivacyMode({ appState: { ...appState, user } })).toBe(expected);
});

it('keeps the last performance when it cannot be read again', () => {
  const performance = { averageAmount: 10, cumulativeAverageAmount: 8, cumulativeSpentAmount: 9, differenceAmount: 1, points: [] };
  const state = stateAfter([base.fetchPerformanceSuccess({ payload: performance }), base.fetchPerformanceFailure()]);
  expect(selectors.getPerformance(state)).toEqual({ performance, requestState: RequestState.ERROR });
});
