import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { CommonActions, createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { InterfaceReducer, UserReducer } from '@vantor/core/state';
import { DeviceEventEmitter } from 'react-native';
import { Provider } from 'react-redux';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { OpenBankingAccountsStatus } from '#enums/OpenBankingAccountsStatus.ts';
import { DMMNavigation } from '#navigation/DMMNavigation.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { pages } from '#navigation/pages.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { DMMReducer } from '#state/reducer.ts';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { DashboardEntry } from './DashboardEntry.tsx';

const { getDmmSuccess, getDmmRequest } = DMMActions.global;
const { SETUP_ACCOUNT, SETUP_NO_ACCOUNTS, ADJUSTMENTS_ONGOING } = GetDmmAction;

const mockBottomBar = jest.fn(async (_isShown: boolean) => undefined);
const mockLatestEvent = jest.fn(() => 'RNLifecycleWillAppear');
jest.mock('../../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../../core/bridges/hostModules.ts'),
  NativeModuleBottomBar: { showBottomBarAsync: () => mockBottomBar(true), hideBottomBarAsync: () => mockBottomBar(false) },
  NativeModuleLifecycleModule: { getLatestLifeCycleEvent: () => mockLatestEvent() },
  NativeModuleLifecycleEvents: { addListener: () => undefined, removeListeners: () => undefined },
}));

const Page = () => null;
const kept = { ...pages };
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockReturnValue();
  for (const route of Object.values(DMMPaths)) pages[route] = () => Page;
  pages[DMMPaths.DMM_DASHBOARD] = () => DashboardEntry;
});
afterEach(() => {
  for (const route of Object.values(DMMPaths)) delete pages[route];
  Object.assign(pages, kept);
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const open = async (subFlow?: string, Themed = inAurelle) => {
  const actions: UnknownAction[] = [];
  const appState = combineReducers({ user: UserReducer, interface: InterfaceReducer, dmm: DMMReducer });
  const reducer = combineReducers({ appState });
  const store = configureStore({
    reducer: (state: ReturnType<typeof reducer> | undefined, action) => {
      actions.push(action);
      return reducer(state, action);
    },
  });
  const router = createNavigationContainerRef<Record<string, object | undefined>>();
  const { unmount } = await render(
    <NavigationContainer ref={router}>
      <Provider store={store}>
        <DMMNavigation subFlow={subFlow} initialContext={{ accountId: '', transactionId: '' }} />
      </Provider>
    </NavigationContainer>,
    { wrapper: Themed },
  );
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const dispatch = (action: UnknownAction) => act(async () => store.dispatch(action));
  const answer = (action: Exclude<GetDmmAction, 'DASHBOARD'>, isCustomerToOnBoard = false) =>
    dispatch(
      getDmmSuccess({
        payload: { action, isCustomerToOnBoard, accounts: { openBankingAccountsStatus: OpenBankingAccountsStatus.NoStatus } },
      }),
    );
  return {
    unmount,
    pass,
    dispatch,
    answer,
    goBack: () => act(async () => router.goBack()),
    goToDashboard: () => act(async () => router.dispatch(CommonActions.navigate(DMMPaths.DMM_DASHBOARD, undefined, { pop: true }))),
    navigate: (route: string) => act(async () => router.navigate(route)),
    page: () => router.getCurrentRoute()?.name,
    params: () => router.getCurrentRoute()?.params,
    requests: () => actions.filter(({ type }) => type === getDmmRequest.type).length,
    mode: () => store.getState().appState.dmm.base.graphTimeOptionSelected.detailsView,
  };
};

test.each([
  ['without accounts', SETUP_NO_ACCOUNTS, inAurelle, DMMPaths.DMM_SETUP_CREATE_ACCOUNT],
  ['of the first brand', SETUP_ACCOUNT, inAurelle, DMMPaths.DMM_SETUP_ON_BOARDING],
  ['of the second brand', SETUP_ACCOUNT, inSolenne, DMMPaths.DMM_SETUP_INTERSTITIAL],
] as const)('a new customer %s comes to the setup', async (_, action, wrapper, route) => {
  const { answer, pass, page } = await open(undefined, wrapper);
  await answer(action, true);
  await pass(900);
  expect(page()).toBe(DMMPaths.DMM_DASHBOARD);
  await pass(200);
  expect(page()).toBe(route);
});

test('there is no way back from the setup to a dashboard without figures, only to the host’s accounts', async () => {
  const goToAccountsTab = jest.spyOn(NativeBridgeNavigation, 'goToAccountsTab').mockResolvedValue(undefined);
  const { answer, goBack, goToDashboard, pass, page } = await open();
  await answer(SETUP_ACCOUNT);
  await pass(1100);
  await goBack();
  expect([page(), goToAccountsTab.mock.calls.length]).toEqual([DMMPaths.DMM_SETUP_INTERSTITIAL, 1]);
  await goToDashboard();
  expect(page()).toBe(DMMPaths.DMM_DASHBOARD);
  await pass(1100);
  expect(page()).toBe(DMMPaths.DMM_SETUP_INTERSTITIAL);
});

test('whose setup has ended meanwhile stays', async () => {
  const { answer, dispatch, pass, page } = await open();
  await answer(SETUP_ACCOUNT);
  await pass(500);
  await dispatch(dashboardLoaded());
  await pass(2000);
  expect(page()).toBe(DMMPaths.DMM_DASHBOARD);
});

test.each([
  ['R165', DMMPaths.DMM_DETAILS_VIEW, { detailsViewMode: DetailsViewMode.OUTCOME }],
  ['R275', DMMPaths.DMM_SETTINGS_ACCOUNTS, undefined],
  ['R285', DMMPaths.DMM_BUDGET_DETAIL, {}],
])('the host’s %s opens its page once', async (subFlow, route, params) => {
  const { dispatch, goBack, pass, page, params: opened } = await open(subFlow);
  await pass(600);
  expect([page(), opened()]).toEqual([route, params]);
  await goBack();
  await dispatch(dashboardLoaded());
  await pass(2000);
  expect(page()).toBe(DMMPaths.DMM_DASHBOARD);
});

test('a new customer comes to the setup from the page that the host opened, too', async () => {
  const { answer, pass, page } = await open('R275');
  await pass(100);
  await answer(SETUP_ACCOUNT);
  await pass(1100);
  expect(page()).toBe(DMMPaths.DMM_SETUP_INTERSTITIAL);
});

test('the customer is shown around once the dashboard is in front', async () => {
  const tell = jest.spyOn(DMMService, 'setWalkthroughStatusOperation').mockRejectedValue([]);
  const { dispatch, goBack, navigate, page } = await open();
  await navigate(DMMPaths.DMM_EDIT_TAGS);
  await dispatch(dashboardLoaded({ isToShowWalkThrough: true }));
  expect(page()).toBe(DMMPaths.DMM_EDIT_TAGS);
  await goBack();
  expect(page()).toBe(DMMPaths.DMM_DASHBOARD_WALKTHROUGH);
  await goBack();
  expect([page(), tell.mock.calls.length]).toEqual([DMMPaths.DMM_DASHBOARD, 1]);
});

test('while the server is at work, it is asked again two seconds after each answer', async () => {
  const { answer, dispatch, pass, requests } = await open();
  await answer(ADJUSTMENTS_ONGOING);
  await pass(1900);
  expect(requests()).toBe(0);
  await pass(9000); // a slow answer isn't overtaken
  expect(requests()).toBe(1);
  await answer(ADJUSTMENTS_ONGOING);
  await pass(2100);
  expect(requests()).toBe(2);
  await dispatch(dashboardLoaded());
  await pass(9000);
  expect(requests()).toBe(2);
});

test('months that were looked at elsewhere give way to the cycle', async () => {
  const { dispatch, goBack, mode, navigate } = await open();
  await dispatch(dashboardLoaded());
  for (const [cycleId, shown] of [
    ['now', VisualizationMode.DAILY],
    ['before', VisualizationMode.CLOSED_CYCLE],
  ] as const) {
    await dispatch(DMMActions.base.updateSelectedCycleId({ cycleId }));
    await navigate(DMMPaths.DMM_DETAILS_VIEW);
    await dispatch(DMMActions.base.updateDetailsViewVisualizationMode(VisualizationMode.MONTHS12));
    await goBack();
    expect(mode()).toBe(shown);
  }
});

test.each([
  ['goes with the dashboard when another screen of the module’s takes its place', 'RNLifecycleWillAppear', false],
  ['is left to the host when the module closes', 'RNLifecycleWillDisappear', true],
])('the host’s bottom bar %s', async (_, event, isShown) => {
  const { unmount } = await open();
  await act(async () => DeviceEventEmitter.emit('RNLifecycleWillAppear'));
  expect(mockBottomBar).toHaveBeenLastCalledWith(true);
  mockLatestEvent.mockReturnValue(event);
  await unmount();
  jest.advanceTimersByTime(1000);
  expect(mockBottomBar).toHaveBeenLastCalledWith(isShown);
});
