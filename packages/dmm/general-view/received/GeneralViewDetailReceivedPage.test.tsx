import { inAurelle } from '@component-factory/components/testing';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { InterfaceReducer, UserActions, UserReducer } from '@vantor/core/state';
import { Provider } from 'react-redux';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { DMMReducer } from '#state/reducer.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { aCycle, dashboardLoaded } from '#testing/stateAfter.ts';
import { GeneralViewDetailReceivedPage } from './GeneralViewDetailReceivedPage.tsx';

const mockTexts: Record<string, string> = {
  'DMM.generalViewDetail.received': 'You received <Value></Value> ',
  'DMM.generalViewDetail.inCycleMonth': 'in',
  'DMM.suffixValue': '€',
};
jest.mock('react-i18next', () => ({
  useTranslation: () => ({ t: (key: string) => (key.endsWith('monthLong') ? ['January', 'February', 'March'] : (mockTexts[key] ?? key)) }),
}));

const { getSearchTransactionsRequest, getSearchTransactionsSuccess } = DMMActions.transactions;
const { Navigator, Screen } = createNativeStackNavigator<DmmParamList>();
const readDays = jest.spyOn(DMMService, 'getTransactionsStatistics');

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());
const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));

const open = async (selectedDay?: string) => {
  const store = configureStore({
    reducer: { appState: combineReducers({ user: UserReducer, interface: InterfaceReducer, dmm: DMMReducer }) },
  });
  const cyclesAggregate = [{ cycleId: 'now', cycleMonth: 3, incomeAmount: 1234.5 }];
  const currentCycle = { ...aCycle('now'), startDate: '2024-03-05T00:00:00+05:00' }; // written elsewhere
  const contextCycles = { currentCycle, previousCycles: [] };
  store.dispatch(dashboardLoaded({ contextCycles, cyclesAggregates: { categoriesWithExpenses: [], cyclesAggregate } }));
  store.dispatch(UserActions.updatePrivacyMode(false));
  const dispatch = jest.spyOn(store, 'dispatch');
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <Navigator>
          <Screen
            name={DMMPaths.DMM_GENERAL_VIEW_DETAIL_RECEIVED}
            component={GeneralViewDetailReceivedPage}
            initialParams={selectedDay ? { selectedDay } : undefined}
          />
        </Navigator>
      </NavigationContainer>
    </Provider>,
    { wrapper: inAurelle },
  );
  await pass();
  const requests = () => dispatch.mock.calls.map(([action]) => action).filter(getSearchTransactionsRequest.match);
  return {
    datesOfSearches: () => requests().map(({ payload }) => payload.filters?.dates),
    answer: (description: string) =>
      act(async () => {
        const { payload, meta } = requests().at(-1)!;
        const transactions = [aTransaction(description, { description })];
        store.dispatch(getSearchTransactionsSuccess({ searchId: payload.searchId, ...meta, transactions }));
      }),
  };
};
const statisticsOf = (counts: Record<number, number>) => ({
  payload: {
    cycleStatistics: [
      {
        cycleId: 'now',
        statistics: { transactionAmount: 1 },
        dayStatistics: Object.entries(counts).map(([day, transactionCount]) => ({ day: Number(day), statistics: { transactionCount } })),
      },
    ],
  },
});

test('it tells what came in and marks the days', async () => {
  readDays.mockResolvedValue(statisticsOf({ 3: 1, 6: 2, 7: 0 }));
  await open();
  screen.getByLabelText('You received 1.234,50 € in March');
  const days = screen.getAllByRole('button', { name: /^\d+ de / }).map(({ props }) => props.accessibilityLabel);
  expect(days[0]).toBe('5 de março');
  expect(days.filter((day) => day.endsWith('com nota'))).toEqual(['6 de março, com nota', '3 de abril, com nota']);
});

test('a chosen day narrows the list, until it is pressed again', async () => {
  readDays.mockRejectedValue({ message: 'no network' });
  const { answer, datesOfSearches } = await open();
  await answer('Salary');
  const day = screen.getByRole('button', { name: '6 de março' });
  await fireEvent.press(day);
  await pass();
  const date = '2024-03-06T00:00:00.000Z';
  expect(datesOfSearches()).toEqual([{}, { startDate: date, endDate: date }]);
  await answer('Refund');
  expect(screen.queryByText('Salary')).toBeNull();

  await fireEvent.press(day);
  await pass();
  screen.getByText('Salary');
});

test('it can open with a chosen day', async () => {
  const { datesOfSearches } = await open('2024-03-06T00:00:00.000Z');
  expect(datesOfSearches()).toMatchObject([{ startDate: '2024-03-06T00:00:00.000Z' }]);
});
