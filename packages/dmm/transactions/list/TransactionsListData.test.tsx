import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { dashboardLoaded } from '#state/stateAfter.ts';
import { aTransaction } from '#state/transactions/aTransaction.ts';
import { openPage } from '#testing/openPage.tsx';
import { useSelectAllTransactionsFilters } from '../selection/useSelectAllTransactionsFilters.ts';
import { TransactionsListData } from './TransactionsListData.tsx';
import type { TransactionsListOptions } from './TransactionsListProps.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key.split('.').at(-1) }) }));
beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, { requestIdleCallback: (run: () => void) => setTimeout(run), cancelIdleCallback: clearTimeout });
});
afterEach(() => jest.useRealTimers());

const searchId = TransactionsSearchIds.TransactionsListFull;
const { transactions } = DMMActions;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/** The field tells its text, and then the list searches. */
const settle = async () => {
  await pass(600);
  await pass(600);
};

/** A page with a list, and the service that answers it. */
const open = async (listProps: TransactionsListOptions = {}, initialFilters?: TransactionFilters) => {
  let setFilters: ((filters: TransactionFilters) => void) | undefined;
  let operationFilters: ReturnType<typeof useSelectAllTransactionsFilters>['filters'];
  const Page = () => {
    const [filters, set] = useState(initialFilters);
    setFilters = set;
    operationFilters = useSelectAllTransactionsFilters().filters;
    return (
      <TransactionsListData dataProps={{ searchId, cycleType: 'selected', filters, showMonthStatistics: true }} listProps={listProps} />
    );
  };
  const actions = [
    dashboardLoaded(),
    DMMActions.tags.getTagsSuccess({ hasUsedTags: true, tags: [{ id: 't', name: 'Holiday' }], contextId: '' }),
  ];
  const page = await openPage({ route: DMMPaths.DMM_TRANSACTIONS_LIST, component: Page, actions });
  const { store } = page;
  const state = () => store.getState().appState.dmm.transactions;
  const search = () => state().searchTransactions[searchId];
  const find = (descriptions: string[], continuationToken?: string) => ({
    searchId,
    requestId: search()?.requestId ?? '',
    transactions: descriptions.map((description) => aTransaction(description, { description })),
    continuationToken,
  });
  return {
    ...page,
    state,
    search,
    operationFilters: () => operationFilters,
    ask: async (filters: TransactionFilters) => {
      await act(async () => setFilters?.(filters));
      await settle();
    },
    answer: (...found: Parameters<typeof find>) =>
      act(async () => store.dispatch(transactions.getSearchTransactionsSuccess(find(...found)))),
    answerNextPage: (...found: Parameters<typeof find>) =>
      act(async () => store.dispatch(transactions.getSearchTransactionsNextPageSuccess(find(...found)))),
    count: (transactionCount: number) =>
      act(async () => {
        const statistics = { globalStatistics: { transactionCount, transactionAmount: 0 } };
        const requestId = search()?.statisticsRequestId ?? '';
        store.dispatch(transactions.getSearchTransactionsStatisticsSuccess({ searchId, requestId, statistics }));
      }),
    fail: () =>
      act(async () => store.dispatch(transactions.getSearchTransactionsFailure({ searchId, requestId: search()?.requestId ?? '' }))),
  };
};
const field = () => screen.getByLabelText('searchBar');
const day = { dates: { startDate: '2024-03-06T00:00:00Z', endDate: '2024-03-06T23:00:00Z' } };

test('it searches for another question alone, and remembers the answer to the first', async () => {
  const { search, ask, answer } = await open();
  await settle();
  const first = search()?.requestId;
  await answer(['Salary', 'Refund']);
  await ask({});
  expect(search()?.requestId).toBe(first);

  await ask(day);
  expect(search()).toMatchObject({ filters: day, cycleIds: ['now'], status: { transactions: 'loading' } });
  screen.getByText('Salary'); // until the answer is there
  await answer([]);
  expect(screen.queryByText('Salary')).toBeNull();

  await ask({});
  screen.getByText('Refund');
  expect(search()?.requestId).toBe(first);
});

test('left at once, it has asked nothing', async () => {
  const { unmount, state } = await open();
  await pass(50);
  await unmount();
  await settle();
  expect(state().searchTransactions).toEqual({});
});

test('a text is searched for once the customer pauses, and can be corrected after a failure', async () => {
  const { search, answer, fail } = await open();
  await settle();
  await answer(['Salary']);
  await fireEvent.changeText(field(), 'te');
  await pass(400);
  await fireEvent.changeText(field(), 'tea');
  await pass(400);
  expect(search()?.filters.searchText).toBeUndefined();
  await settle();
  expect(search()?.filters.searchText).toBe('tea');
  await fail();
  expect(screen.queryByText('Salary')).toBeNull();

  await fireEvent.press(screen.getByRole('button', { name: 'retryButton' }));
  expect(search()?.status.transactions).toBe('loading');
  await fail();
  await fireEvent.changeText(field(), '');
  await settle();
  screen.getByText('Salary');
});

test('filters are named, and removed one by one or together with the text', async () => {
  const { search, ask } = await open();
  await settle();
  await fireEvent.changeText(field(), 'tea');
  await settle();
  await ask({ ...day, amount: { min: 20 }, tagIds: ['t', 'unknown'] });
  expect(search()?.filters.searchText).toBe('tea');
  screen.getByText('6/3 - 6/3');
  screen.getByText(/^>= 20,00.suffixValue$/);

  await fireEvent.press(screen.getByRole('button', { name: /: Holiday$/ }));
  await settle();
  expect(search()?.filters).toMatchObject({ searchText: 'tea', amount: { min: 20 }, tagIds: ['unknown'] });

  await fireEvent.press(screen.getByText('clearFilter'));
  await settle();
  expect(search()?.filters).toEqual({});
  await fireEvent.changeText(field(), 'x');
  await settle();
  expect(search()?.filters).toEqual({ searchText: 'x' });
});

test('with all results selected, so are those that come after them', async () => {
  const onSelectTransactions = jest.fn((transactionIds: string[], isSelected: boolean) =>
    page.store.dispatch(transactions.selectPrimaryTransactions({ transactionIds, isSelected })),
  );
  const page = await open({ onSelectTransactions, selectionMode: SelectionBarMode.ACTIVE_MIX }, { searchText: 'shop' });
  const selected = () => page.state().selectedTransactions.secondarySelection;
  const toggleAll = () => fireEvent.press(screen.getByRole('checkbox', { name: 'selectAll' }));
  await settle();
  await page.answer(['a', 'b'], 'more');
  await page.answerNextPage(['c'], 'more');
  expect(selected()).toEqual([]);

  await toggleAll();
  expect(page.operationFilters()).toMatchObject({ cycleIds: ['now'] });
  await page.answerNextPage(['d'], 'more');
  expect(selected()).toEqual(['a', 'b', 'c', 'd']);

  // Fewer than all: an operation names them one by one.
  await act(async () => page.store.dispatch(transactions.selectSecondaryTransactions({ transactionIds: ['a'] })));
  expect(page.operationFilters()).toBeUndefined();
  await page.answerNextPage(['e'], 'more');
  expect(selected()).toEqual(['a']);
});

test('results that stay out of the analysis aren’t counted as none, and without any a selection can be given up', async () => {
  const { answer, count } = await open({}, { searchText: 'shop' });
  await settle();
  await answer(['Shop']);
  await count(0);
  expect(screen.queryByText('0 labelMultipleResults')).toBeNull();
  await fireEvent.press(screen.getByText('select'));
  await answer([]);
  screen.getByText('0 labelMultipleResults');
  expect(screen.queryByLabelText('searchBar')).toBeNull();
  await fireEvent.press(screen.getByText('cancel'));
  field();
});

test('a preview leads to all transactions', async () => {
  const { answer, navigate } = await open({ preview: true, initialFiltersForFullPage: { categoryIds: ['1'] } }, day);
  await settle();
  await answer(['Salary']);
  const filters = { categoryIds: ['1'], ...day };
  await userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByRole('button', { name: 'searchBar' }));
  expect(navigate).toHaveBeenLastCalledWith(DMMPaths.DMM_TRANSACTIONS_LIST, expect.objectContaining({ filters, autoFocusOnSearch: true }));
  await fireEvent.press(screen.getByText('seeMore'));
  expect(navigate).toHaveBeenLastCalledWith(DMMPaths.DMM_TRANSACTIONS_LIST, expect.objectContaining({ filters }));
});
