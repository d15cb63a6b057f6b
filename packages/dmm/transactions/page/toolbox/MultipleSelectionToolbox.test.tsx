import { act, fireEvent, screen } from '@testing-library/react-native';
import { settle } from '@vantor/core/testing';
import { RequestState } from '#constants/RequestState.ts';
import { ExcludedFromAnalysisModels } from '#enums/ExcludedFromAnalysisModels.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { MultipleSelectionToolbox } from './MultipleSelectionToolbox.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

const { awaitAllTransactions, fetchUserTransactionByIdSuccess, selectPrimaryTransactions } = DMMActions.transactions;
const excluded = { excludedFromAnalysis: true, excludedFromAnalysisReason: ExcludedFromAnalysisModels.ExcludedByCustomer };

const exclude = jest.spyOn(DMMService, 'excludeTransactionsFromAnalysis');

const open = (selected: string[]) => {
  const transactions = [aTransaction('tea'), aTransaction('bus', excluded), aTransaction('milk', { tagIds: ['food'] })];
  return openPage({
    route: DMMPaths.DMM_TRANSACTIONS_LIST,
    component: MultipleSelectionToolbox,
    actions: [
      dashboardLoaded(),
      ...transactions.map((transaction) => fetchUserTransactionByIdSuccess({ transaction })),
      selectPrimaryTransactions({ transactionIds: selected, isSelected: true }),
    ],
    answers: {},
  });
};
const wait = () => act(async () => settle());
const press = async (action: string) => {
  await fireEvent.press(screen.getByRole('button', { name: action }));
  await wait();
};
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
  await wait();
  const { transactions, toasts, pendingOperations } = store.getState().appState.dmm;
  expect(idsSent()).toEqual(['tea']);
  expect(transactions.transactionsById.tea).toMatchObject(excluded);
  expect(transactions.selectedTransactions.primarySelection).toEqual(['milk']);
  expect(toasts.globalToastInfo).toMatchObject([{ correlationId: 'command', totalUnits: 1 }]);
  expect(pendingOperations.pendingOperations).toMatchObject([{ correlationId: 'command' }]);
});

test('nothing can be done with a selection that is still to become all', async () => {
  const { store } = await open(['tea']);
  await act(async () => store.dispatch(awaitAllTransactions(true)));
  expect(screen.queryByRole('button')).toBeNull();
  await act(async () => store.dispatch(awaitAllTransactions(false)));
  screen.getByRole('button', { name: EXCLUDE });
});

test('what is excluded already can be included again', async () => {
  await open(['bus']);
  await press(INCLUDE);
  expect(exclude.mock.lastCall?.[0]).toMatchObject({ isToExcludeFromAnalysis: false, contextId: 'context of now' });
  expect(idsSent()).toEqual(['bus']);
});

test('when the service refuses, the transactions stay as they are and the list is told', async () => {
  exclude.mockResolvedValue({ metadata: { success: false } });
  const { store } = await open(['tea', 'bus', 'milk']);
  await press('DMM.multipleSelection.more');
  await press(EXCLUDE);
  const { transactions, toasts } = store.getState().appState.dmm;
  const failed = { excludedFromAnalysis: false, updatedExcludedRequestStatus: RequestState.ERROR };
  expect([transactions.transactionsById.tea, transactions.transactionsById.milk]).toMatchObject([failed, failed]);
  expect(toasts.globalToastInfo).toEqual([]);
});
