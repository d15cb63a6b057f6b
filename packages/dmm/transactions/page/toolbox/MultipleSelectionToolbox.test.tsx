import { act, fireEvent, screen } from '@testing-library/react-native';
import { RequestState } from '#constants/RequestState.ts';
import { ExcludedFromAnalysisModels } from '#enums/ExcludedFromAnalysisModels.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { dashboardLoaded } from '#state/stateAfter.ts';
import { aTransaction } from '#state/transactions/aTransaction.ts';
import { openPage } from '#testing/openPage.tsx';
import { MultipleSelectionToolbox } from './MultipleSelectionToolbox.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

const { getSearchTransactionsRequest, getSearchTransactionsStatisticsRequest, getSearchTransactionsStatisticsSuccess } =
  DMMActions.transactions;
const { getSearchTransactionsSuccess, selectPrimaryTransactions } = DMMActions.transactions;
const searchId = TransactionsSearchIds.TransactionsListFull;
const excluded = { excludedFromAnalysis: true, excludedFromAnalysisReason: ExcludedFromAnalysisModels.ExcludedByCustomer };

const exclude = jest.spyOn(DMMService, 'excludeTransactionsFromAnalysis');
const search = jest.spyOn(DMMService, 'searchTransactions');

/** A search has loaded some of its 1200 results, and these are selected. */
const open = (selected: string[], continuationToken?: string) => {
  const request = getSearchTransactionsRequest({ searchId, cycleIds: ['now'], filters: { searchText: 'tea' } });
  const statistics = getSearchTransactionsStatisticsRequest({ searchId });
  const transactions = [aTransaction('tea'), aTransaction('bus', excluded), aTransaction('milk', { tagIds: ['food'] })];
  return openPage({
    route: DMMPaths.DMM_TRANSACTIONS_LIST,
    component: MultipleSelectionToolbox,
    actions: [
      dashboardLoaded(),
      request,
      getSearchTransactionsSuccess({ searchId, ...request.meta, transactions, continuationToken }),
      statistics,
      getSearchTransactionsStatisticsSuccess({
        searchId,
        ...statistics.meta,
        statistics: { globalStatistics: { transactionCount: 1200, transactionAmount: -1 } },
      }),
      selectPrimaryTransactions({ transactionIds: selected, isSelected: true }),
    ],
  });
};
const press = (action: string) => fireEvent.press(screen.getByRole('button', { name: action }));
const EXCLUDE = 'DMM.transactionsSections.callout.excludeTransaction';
const INCLUDE = 'DMM.transactionsSections.callout.includeTransaction';
const idsSent = () => exclude.mock.lastCall?.[0].transactionsToExclude?.map(({ transactionId }) => transactionId);

beforeEach(() => {
  jest.clearAllMocks();
  exclude.mockResolvedValue({ metadata: { success: true, correlationId: 'command' } });
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('only what still counts is excluded, and the answer leaves a newer selection alone', async () => {
  let answer = () => {};
  exclude.mockImplementation(
    () =>
      new Promise((resolve) => {
        answer = () => resolve({ metadata: { success: true, correlationId: 'command' } });
      }),
  );
  const { store } = await open(['tea', 'bus']);
  await press(EXCLUDE);
  expect(screen.queryByRole('button')).toBeNull();
  await act(async () => {
    store.dispatch(selectPrimaryTransactions({ transactionIds: ['milk'], isSelected: true }));
    answer();
  });
  const { transactions, toasts, pendingOperations } = store.getState().appState.dmm;
  expect(idsSent()).toEqual(['tea']);
  expect(transactions.transactionsById.tea).toMatchObject({ ...excluded, correlationId: 'command' });
  expect(transactions.selectedTransactions.primarySelection).toEqual(['milk']);
  expect(toasts.globalToastInfo).toMatchObject([{ correlationId: 'command', totalUnits: 1 }]);
  expect(Object.keys(pendingOperations.commands)).toEqual(['command']);
});

test('what is excluded already can be included again', async () => {
  await open(['bus']);
  await press(INCLUDE);
  expect(exclude.mock.lastCall?.[0]).toMatchObject({ isToExcludeFromAnalysis: false, contextId: 'context of now' });
  expect(idsSent()).toEqual(['bus']);
});

test('all results are counted, and those that the list lacks are loaded before they are excluded', async () => {
  const page = (ids: string[], continuationToken?: string) => ({
    payload: {
      transactions: [...ids.map((id) => aTransaction(id)), aTransaction('card', { excludedFromAnalysis: true })],
      pagination: { continuationToken },
    },
  });
  search.mockResolvedValueOnce(page(['a', 'b'], 'last')).mockResolvedValueOnce(page(['c']));
  await open(['tea', 'bus', 'milk'], 'second');
  expect(screen.getByText('999+')).toBeOnTheScreen();
  await press('DMM.multipleSelection.more');
  await press(EXCLUDE);
  await act(async () => {});
  expect(search.mock.calls.map(([{ description, pagination }]) => [description, pagination.continuationToken])).toEqual([
    ['tea', 'second'],
    ['tea', 'last'],
  ]);
  expect(idsSent()).toEqual(['tea', 'milk', 'a', 'b', 'c']);
});

test.each([
  ['refuses', () => exclude.mockResolvedValue({ metadata: { success: false } })],
  ['fails', () => exclude.mockRejectedValue(new Error('offline'))],
  ['fails to find the other results', () => search.mockRejectedValue(new Error('offline'))],
])('when the service %s, the transactions stay as they are and the list is told', async (_, fail) => {
  fail();
  const { store } = await open(['tea', 'bus', 'milk'], 'second');
  await press('DMM.multipleSelection.more');
  await press(EXCLUDE);
  await act(async () => {});
  const { transactions, toasts } = store.getState().appState.dmm;
  const failed = { excludedFromAnalysis: false, updatedExcludedRequestStatus: RequestState.ERROR };
  expect([transactions.transactionsById.tea, transactions.transactionsById.milk]).toMatchObject([failed, failed]);
  expect(toasts.globalToastInfo).toEqual([]);
});
