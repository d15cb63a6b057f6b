import { inAurelle } from '@component-factory/components/testing';
import { NavigationContainer } from '@react-navigation/native';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StandInNavigation } from '@vantor/core/navigation';
import { InterfaceReducer, UserActions, UserReducer } from '@vantor/core/state';
import { Dimensions } from 'react-native';
import { Provider } from 'react-redux';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { DMMSagas } from '#effects/DMMSagas.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { DMMReducer } from '#state/reducer.ts';
import { convertTransactionsToFlashListTransactions } from '#state/transactions/convertTransactionsToFlashListTransactions.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { TransactionListContextProvider } from '../context/TransactionListContextProvider.tsx';
import { TransactionsListSections } from './TransactionsListSections.tsx';
import type { TransactionsListSectionsProps } from './TransactionsListSectionsProps.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key.split('.').at(-1) }) }));

const mockShowToast = jest.fn();
jest.mock('#toasts/useRetryToast.ts', () => ({ useRetryToast: () => ({ showToast: mockShowToast }) }));

const { transactions, tags } = DMMActions;
const setTags = jest.spyOn(DMMService, 'setTagsTransaction');

beforeEach(() => {
  jest.useFakeTimers();
  mockShowToast.mockClear();
  setTags.mockReset();
});
let workers: Task | undefined;
afterEach(() => {
  workers?.cancel();
  jest.useRealTimers();
});
const pass = (milliseconds = 1000) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const CREDIT_CARD = { excludedFromAnalysis: true, excludedFromAnalysisReason: 'CreditCardPayment' } as const;

const draw = async (fields: Partial<DmmTransaction>[], props: Partial<TransactionsListSectionsProps> = {}) => {
  const found = fields.map((field, index) => aTransaction(String(index), { description: `Shop ${index}`, ...field }));
  const saga = createSagaMiddleware();
  const store = configureStore({
    reducer: { appState: combineReducers({ user: UserReducer, interface: InterfaceReducer, dmm: DMMReducer }) },
    middleware: (defaults) => defaults({ serializableCheck: false }).concat(saga),
  });
  const names = { a: 'Lisbon', b: 'Holiday', c: 'Car' };
  [
    dashboardLoaded(),
    UserActions.updatePrivacyMode(false),
    tags.getTagsSuccess({ hasUsedTags: true, tags: Object.entries(names).map(([id, name]) => ({ id, name })), contextId: 'context' }),
    transactions.fetchUserTransactionByIdSuccess({}),
    ...found.map((transaction) => transactions.fetchUserTransactionByIdSuccess({ transaction })),
  ].forEach((action) => store.dispatch(action));

  const navigate = jest.fn();
  const onSelectTransactions = jest.fn((transactionIds: string[], isSelected: boolean) =>
    store.dispatch(transactions.selectPrimaryTransactions({ transactionIds, isSelected })),
  );
  const { transactionsSections: data } = convertTransactionsToFlashListTransactions({ transactions: found, contextCycleInfo: {} });
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <StandInNavigation navigation={{ navigate }}>
          <TransactionListContextProvider data={data} onSelectTransactions={onSelectTransactions}>
            <TransactionsListSections preview data={data} {...props} />
          </TransactionListContextProvider>
        </StandInNavigation>
      </NavigationContainer>
    </Provider>,
    { wrapper: inAurelle },
  );
  await pass();
  const state = () => store.getState().appState.dmm.transactions;
  return { store, saga, state, navigate, onSelectTransactions };
};

const offered = ['changeCategory', 'addTags', 'removeTags', 'changeCycle', 'excludeTransaction', 'includeTransaction'];
const all = { includeHiddenElements: true };
const openActions = async (index = 0) => {
  await fireEvent.press(screen.getAllByLabelText(/^More options|^Mais opções/, all)[index]!);
  await pass();
};

test.each<[string, Partial<DmmTransaction>, string[]]>([
  ['a plain transaction', {}, ['changeCategory', 'addTags', 'excludeTransaction']],
  ['one with tags and a neighbouring cycle', { tagIds: ['a'], nextCycleId: 'next' }, offered.slice(0, 5)],
  [
    'one that the customer has excluded',
    { excludedFromAnalysis: true, excludedFromAnalysisReason: 'ExcludedByCustomer' },
    ['changeCategory', 'addTags', 'includeTransaction'],
  ],
  ['one that the bank has excluded', CREDIT_CARD, []],
  ['one that was excluded for no known reason', { excludedFromAnalysis: true }, []],
])('the actions of %s', async (_, fields, expected) => {
  await draw([fields]);
  await openActions();
  expect(offered.filter((name) => screen.queryByText(name))).toEqual(expected);
});

test('a page that is chosen opens once the actions have gone', async () => {
  const { navigate } = await draw([{ cycleId: 'now' }]);
  await openActions();
  await fireEvent.press(screen.getByText('changeCategory'));
  expect(navigate).not.toHaveBeenCalled();
  await pass();
  expect(navigate.mock.calls).toEqual([[DMMPaths.DMM_ASSIGN_CATEGORY, { cycleIds: ['now'], transactionId: '0' }]]);
  await openActions();
  await fireEvent.press(screen.getByText('excludeTransaction'));
  await pass();
  expect(screen.queryByText('changeCategory')).toBeNull();
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('a refused exclusion is told once, for all transactions that it was asked for', async () => {
  const { store, state } = await draw([{}, {}]);
  await openActions();
  await fireEvent.press(screen.getByText('excludeTransaction'));
  await pass();
  expect(screen.queryByText('Shop 0')).toBeNull(); // a placeholder stands for it
  await act(async () => store.dispatch(transactions.updateExcludeTransactionFromAnalysisFailure('0')));
  expect(mockShowToast.mock.calls).toEqual([[expect.objectContaining({ label: 'excludeError' })]]);
  expect(state().transactionsById['0']?.updatedExcludedRequestStatus).toBeUndefined();

  const refused = ['0', '1'].map((transactionId) => ({ transactionId, accountId: 'account' }));
  await act(async () => store.dispatch(transactions.updateExcludeTransactionsFromAnalysisFailure(refused)));
  expect(mockShowToast).toHaveBeenCalledTimes(2);
  expect(mockShowToast).toHaveBeenLastCalledWith(expect.objectContaining({ label: 'excludeErrorPlural' }));
});

test('a press opens a transaction or, during a selection, selects it', async () => {
  const { store, state, navigate, onSelectTransactions } = await draw([{}, CREDIT_CARD], { preview: false });
  await fireEvent.press(screen.getByText('Shop 0'));
  expect(navigate.mock.calls).toEqual([[DMMPaths.DMM_TRANSACTION_DETAIL, { transactionId: '0' }]]);

  await fireEvent(screen.getByText('Shop 1'), 'longPress');
  expect(state().selectionMode).toBe(SelectionBarMode.INACTIVE);
  await fireEvent(screen.getByText('Shop 0'), 'longPress');
  expect([state().selectionMode, state().selectedTransactions.primarySelection]).toEqual([SelectionBarMode.ACTIVE_CANCEL, ['0']]);

  await fireEvent.press(screen.getByText('Shop 0'));
  expect(onSelectTransactions.mock.calls).toEqual([[['0'], false]]);
  for (const width of [500, 750]) {
    await fireEvent.press(screen.getByText('Shop 1'));
    await pass();
    screen.getByLabelText('disclaimerCreditPayment', all);
    await act(() => Dimensions.set({ window: { ...Dimensions.get('window'), width } })); // the reason goes when the screen turns
  }
  expect(onSelectTransactions).toHaveBeenCalledTimes(1);
  await act(async () => store.dispatch(transactions.updateSelectionMode(SelectionBarMode.INACTIVE)));
});

test('tags are taken off one after the other, and stay when the service refuses', async () => {
  const { saga, state } = await draw([{ tagIds: ['unknown', 'a', 'b', 'c'], cycleId: 'now' }]);
  workers = saga.run(DMMSagas);
  const answers: ((success: boolean) => void)[] = [];
  setTags.mockImplementation(
    () =>
      new Promise((resolve) => {
        answers.push((success) => resolve({ metadata: { success, correlationId: 'command' } }));
      }),
  );
  for (const name of ['Lisbon', 'Holiday', 'Car']) await fireEvent.press(screen.getByText(name));
  for (const success of [true, false, true]) {
    await pass(0);
    await act(async () => answers.at(-1)?.(success));
  }
  await pass(0);
  expect(setTags.mock.calls.map(([{ previousTagIds, currentTagIds }]) => [previousTagIds, currentTagIds])).toEqual([
    [
      ['unknown', 'a', 'b', 'c'],
      ['unknown', 'b', 'c'],
    ],
    [
      ['unknown', 'b', 'c'],
      ['unknown', 'c'],
    ],
    [
      ['unknown', 'b', 'c'],
      ['unknown', 'b'],
    ],
  ]);
  expect(state().transactionsById['0']?.tagIds).toEqual(['unknown', 'b']);
});

test('what is searched for is marked, and a description is shown as it is', async () => {
  await draw([{ description: 'Tom <b>& Co', amount: -1234.5 }], { showSearchHighlights: true, searchText: '1234,5' });
  screen.getByText('Tom <b>& Co');
  expect(screen.getByText('1.234')).toBeTruthy();
});
