import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { TransactionsListData } from './TransactionsListData.tsx';
import type { TransactionsListOptions } from './TransactionsListProps.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key.split('.').at(-1) }) }));
const mockShowToast = jest.fn();
jest.mock('#toasts/useRetryToast.ts', () => ({ useRetryToast: () => ({ showToast: mockShowToast }) }));
beforeEach(() => {
  jest.useFakeTimers();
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
  const Page = () => {
    const [filters, set] = useState(initialFilters);
    setFilters = set;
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

test('a text that has just been written isn’t lost to a selection', async () => {
  const { search, answer } = await open();
  await settle();
  await answer(['Salary']);
  await fireEvent.changeText(field(), 'tea');
  await fireEvent.press(screen.getByText('select'));
  await settle();
  expect(search()?.filters.searchText).toBe('tea');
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

describe('“Select all”', () => {
  const read = jest.spyOn(DMMService, 'searchTransactions');
  const found = (results: DmmTransaction[], continuationToken?: string) => ({
    payload: { transactions: results, pagination: { continuationToken } },
  });
  const box = () => screen.getByRole('checkbox', { name: 'selectAll' });
  const search = async () => {
    const onSelectTransactions = jest.fn((transactionIds: string[], isSelected: boolean) =>
      page.store.dispatch(transactions.selectPrimaryTransactions({ transactionIds, isSelected })),
    );
    const page = await open({ onSelectTransactions, selectionMode: SelectionBarMode.ACTIVE_MIX }, { searchText: 'shop' });
    await settle();
    await page.answer(['a', 'b'], 'second');
    return { ...page, selected: () => page.state().selectedTransactions.secondarySelection };
  };

  test('means all results, which are loaded first; ticking all that the list shows doesn’t', async () => {
    const card = aTransaction('card', { excludedFromAnalysis: true, excludedFromAnalysisReason: 'CreditCardPayment' });
    read.mockResolvedValueOnce(found([aTransaction('c')], 'third')).mockResolvedValueOnce(found([card, aTransaction('d')]));
    const { store, selected } = await search();
    await act(async () => store.dispatch(transactions.selectPrimaryTransactions({ transactionIds: ['a', 'b'], isSelected: true })));
    expect(box()).not.toBeChecked();

    await fireEvent.press(box());
    expect(read.mock.calls.map(([{ description, pagination }]) => [description, pagination.continuationToken])).toEqual([
      ['shop', 'second'],
      ['shop', 'third'],
    ]);
    expect(selected()).toEqual(['a', 'b', 'c', 'd']);
    expect(box()).toBeChecked();
    await act(async () => store.dispatch(transactions.selectPrimaryTransactions({ transactionIds: ['c'], isSelected: false })));
    expect(selected()).toEqual(['a', 'b', 'd']);
  });

  test('selects nothing when it is given up, or when the others can’t be loaded', async () => {
    let answer = () => {};
    read.mockReturnValueOnce(
      new Promise((resolve) => {
        answer = () => resolve(found([aTransaction('c')]));
      }),
    );
    const { selected } = await search();
    await fireEvent.press(box());
    expect(screen.queryByRole('checkbox', { name: 'selectAll' })).toBeNull(); // it waits
    await fireEvent.press(screen.getByText('cancel'));
    await act(async () => answer());
    expect(selected()).toEqual([]);

    jest.spyOn(console, 'log').mockImplementation(() => {});
    read.mockRejectedValueOnce(new Error('offline'));
    await fireEvent.press(screen.getByText('select'));
    await fireEvent.press(box());
    expect(selected()).toEqual([]);
    expect(mockShowToast).toHaveBeenCalledWith(expect.objectContaining({ label: 'transactions' }));
    expect(box()).not.toBeChecked();
  });
});

test.each([
  ['moved away', ['a'], { a: false }],
  ['not been found so far', [], {}],
])('a list whose transactions have %s reads on, and doesn’t say that there are none', async (_, ids, foundTransactionsById) => {
  const { store, search, answer, answerNextPage } = await open({}, { searchText: 'shop' });
  const check = (isFoundById: Record<string, boolean>) =>
    act(async () => store.dispatch(transactions.updateMultipleSearchTransactionsResults({ searchId, foundTransactionsById: isFoundById })));
  await settle();
  await act(async () => store.dispatch(transactions.getSearchTransactionsNextPageFailure(searchId)));
  await answer(ids, 'second');
  await check(foundTransactionsById);
  expect(search()?.status.nextTransactionsPage).toBe('loading');
  expect(screen.queryByText('search')).toBeNull();
  await answerNextPage(['b']);
  screen.getByText('b');
  await check({ b: false });
  screen.getByText('search');
});

test('after a page that can’t be read, the list goes on only when the customer wants it', async () => {
  const { store, search, answer, answerNextPage } = await open({}, { searchText: 'shop' });
  await settle();
  const answerUnreadable = () =>
    act(async () => {
      const page = { searchId, requestId: search()?.requestId ?? '', transactions: [], continuationToken: 'second', isUnreadable: true };
      store.dispatch(transactions.getSearchTransactionsSuccess(page));
    });
  await answerUnreadable();
  expect(search()?.status.nextTransactionsPage).toBe('error');
  await fireEvent.press(screen.getByRole('button', { name: 'retryButton' }));
  expect(search()?.status.nextTransactionsPage).toBe('loading');
  await answerNextPage(['b']);
  screen.getByText('b');
  await answer(['c'], 'third');
  expect(search()?.status.nextTransactionsPage).toBe('loading');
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

test('a search for one character, which isn’t counted, offers a selection only of what it has found', async () => {
  const { answer } = await open({}, { searchText: 'x' });
  await settle();
  await answer(['Box']);
  screen.getByText('select');
  await answer([]);
  expect(screen.queryByText('select')).toBeNull();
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
