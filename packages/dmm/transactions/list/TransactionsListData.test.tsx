import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { InterfaceReducer, UserReducer } from '@vantor/core/state';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { DMMReducer } from '#state/reducer.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { dashboardLoaded } from '#state/stateAfter.ts';
import { aTransaction } from '#state/transactions/aTransaction.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { TransactionsListData } from './TransactionsListData.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, { requestIdleCallback: (run: () => void) => setTimeout(run), cancelIdleCallback: clearTimeout });
});
afterEach(() => jest.useRealTimers());

const searchId = TransactionsSearchIds.Received;
const { getSearchTransactionsRequest, getSearchTransactionsSuccess, getSearchTransactionsFailure } = DMMActions.transactions;

const day = { dates: { startDate: '2024-03-06', endDate: '2024-03-06' } };
const list = (filters: TransactionFilters = {}) => (
  <TransactionsListData
    dataProps={{ searchId, cycleType: 'selected', filters }}
    listProps={{ initialFiltersForFullPage: filters, externalEmptyState: 'nothing' }}
  />
);
const pass = (milliseconds = 500) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const draw = async () => {
  const store = configureStore({
    reducer: { appState: combineReducers({ user: UserReducer, interface: InterfaceReducer, dmm: DMMReducer }) },
  });
  store.dispatch(dashboardLoaded());
  const dispatch = jest.spyOn(store, 'dispatch');
  const navigate = jest.fn();
  const Flow = inFlow({ state: store.getState(), navigation: { navigate } });
  const wrapper = ({ children }: { children?: ReactNode }) => (
    <Flow>
      <Provider store={store}>{children}</Provider>
    </Flow>
  );
  const drawn = await render(list(), { wrapper });
  const requests = () => dispatch.mock.calls.map(([action]) => action).filter(getSearchTransactionsRequest.match);
  return {
    ...drawn,
    navigate,
    requests,
    /** What the service finds for the latest search; nothing when it fails. */
    answer: (descriptions?: string[]) =>
      act(async () => {
        const to = { searchId, requestId: requests().at(-1)?.meta.requestId ?? '' };
        const transactions = descriptions?.map((description) => aTransaction(description, { description }));
        store.dispatch(transactions ? getSearchTransactionsSuccess({ ...to, transactions }) : getSearchTransactionsFailure(to));
      }),
  };
};

test('it searches again for another question alone, and remembers the answer to the first', async () => {
  const { rerender, requests, answer } = await draw();
  await pass();
  await answer(['Salary', 'Refund']);
  await rerender(list({}));
  await pass();
  expect(requests().map(({ payload }) => payload)).toMatchObject([{ cycleIds: ['now'], isInitialSearch: true }]);

  await rerender(list(day));
  await pass();
  expect(requests()[1]?.payload).toMatchObject({ filters: day, isInitialSearch: false });
  screen.getByText('Salary'); // until the answer is there
  await answer([]);
  screen.getByText('nothing');

  await rerender(list());
  await pass();
  screen.getByText('Refund');
  expect(requests()).toHaveLength(2);
});

test('after a failure it can be tried again', async () => {
  const { requests, answer } = await draw();
  await pass();
  await answer();
  await fireEvent.press(screen.getByRole('button', { name: 'DMM.tags.toasts.retryButton' }));
  await answer(['Salary']);
  screen.getByText('Salary');
  expect(requests()).toHaveLength(2);
});

test('left at once, it has asked nothing', async () => {
  const { unmount, requests } = await draw();
  await pass(50);
  await unmount();
  await pass();
  expect(requests()).toEqual([]);
});

test('all transactions open with the same filters', async () => {
  const { rerender, answer, navigate } = await draw();
  await rerender(list(day));
  await pass();
  await answer(['Salary']);
  await fireEvent.press(screen.getByText('DMM.transactions.seeMore'));
  expect(navigate).toHaveBeenCalledWith(DMMPaths.DMM_TRANSACTIONS_LIST, { filters: day, externalEmptyState: 'nothing' });
});
