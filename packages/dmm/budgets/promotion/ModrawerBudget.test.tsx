import { inAurelle } from '@component-factory/components/testing';
import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getDmmSuccess } from '#state/globalActions.ts';
import { aDashboard, dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { ModrawerBudget } from './ModrawerBudget.tsx';

let mockSheet: BottomSheetProps | undefined;
jest.mock('@gorhom/bottom-sheet', () => ({
  ...jest.requireActual<object>('@gorhom/bottom-sheet/mock'),
  __esModule: true,
  default: (props: BottomSheetProps) => {
    mockSheet = props;
    return props.children;
  },
}));
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

const events = DmmFirebaseActionEventsCreators.generalView;
const reports = (['closeModrawer', 'createModrawer', 'swipeModrawer'] as const).map((name) => jest.spyOn(events, name));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

const { Navigator, Screen } = createNativeStackNavigator<DmmParamList>();
const Onboarding = () => <Text>Onboarding</Text>;

const open = async (state: DmmRootState, hasOnboarding = true) => {
  const store = configureStore({ reducer: () => state });
  const dispatch = jest.spyOn(store, 'dispatch');
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <Navigator>
          <Screen name={DMMPaths.DMM_DASHBOARD} component={ModrawerBudget} initialParams={{ subFlow: 'R285' }} />
          {hasOnboarding && <Screen name={DMMPaths.DMM_BUDGETS_ONBOARDING} component={Onboarding} />}
        </Navigator>
      </NavigationContainer>
    </Provider>,
    { wrapper: inAurelle },
  );
  return dispatch;
};
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const isShown = () => screen.queryByText('DMM.budgets.modrawer.title') !== null;

const due = stateAfter([dashboardLoaded({ showBudgetModrawer: true })]);
const withoutBudgets: DmmRootState = {
  appState: { ...due.appState, user: { ...due.appState.user, userInfo: { numCis: '', profileExcludedOperations: ['3074'] } } },
};

test.each([
  ['the service wants it', due, true],
  ['it doesn’t', stateAfter([dashboardLoaded()]), false],
  ['the profile has no budgets', withoutBudgets, false],
  [
    'the dashboard isn’t ready',
    stateAfter([
      getDmmSuccess({ payload: { action: GetDmmAction.ADJUSTMENTS_ONGOING, accounts: aDashboard().accounts, showBudgetModrawer: true } }),
    ]),
    false,
  ],
])('when %s, are budgets presented?', async (_, state, expected) => {
  await open(state);
  expect(isShown()).toBe(expected);
});

test('the sheet has margins on phones, too, which know no “24px”', async () => {
  await open(due);
  expect(mockSheet?.style).toEqual({ marginHorizontal: 24 });
});

test('budgets without a page aren’t presented', async () => {
  await open(due, false);
  expect(isShown()).toBe(false);
});

test.each([
  ['closed', () => fireEvent.press(screen.getByRole('button', { name: 'Fechar' })), [1, 0, 0]],
  ['swiped away', () => act(async () => mockSheet?.onClose?.()), [0, 0, 1]],
])('%s, the sheet stays away, and the service is told once', async (_, leave, counts) => {
  const dispatch = await open(due);
  await leave();
  await pass(1000);
  expect(isShown()).toBe(false);
  expect(reports.map(({ mock }) => mock.calls.length)).toEqual(counts);
  expect(dispatch.mock.calls).toEqual([[DMMActions.budgets.setShowBudgetModrawerRequest()]]);
});

test('its button leads to the introduction once the sheet has gone', async () => {
  await open(due);
  await fireEvent.press(screen.getByRole('button', { name: 'DMM.budgets.modrawer.button' }));
  await pass(400);
  expect(screen.queryByText('Onboarding')).toBeNull();
  await pass(200);
  screen.getByText('Onboarding');
  expect(reports.map(({ mock }) => mock.calls.length)).toEqual([0, 1, 0]);
});
