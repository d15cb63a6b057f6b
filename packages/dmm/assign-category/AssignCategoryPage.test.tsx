import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { settle } from '@vantor/core/testing';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { CategoryDesign } from '#enums/CategoryDesign.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { AssignCategoryPage } from './AssignCategoryPage.tsx';

jest.mock('react-i18next', () => ({
  useTranslation: () => ({
    t: (key: string, { selectedTransactions, totalTransactions }: Record<string, string> = {}) =>
      selectedTransactions ? `${selectedTransactions}/${totalTransactions}` : (key.split('.').at(-1) ?? key),
    i18n: { language: 'en' },
  }),
}));
const mockShowToast = jest.fn();
jest.mock('#toasts/useRetryToast.ts', () => ({ useRetryToast: () => ({ showToast: mockShowToast }) }));

const { global, transactions } = DMMActions;

const FOOD = '9';
const HOME = '4';
const open = (id: string, categoryId = UN_CATEGORIZED_ID) => aTransaction(id, { description: id, categoryId, cycleId: 'now' });
const categoryDefinitions = {
  categoryDefinitions: [
    { id: FOOD, name: 'Food', categoryDesign: CategoryDesign.Alimentation },
    { id: HOME, name: 'Café', categoryDesign: CategoryDesign.Home },
  ],
};
const accepted = () => ({ data: {}, metadata: { success: true, correlationId: 'command' } });
const refused = () => ({ data: {}, metadata: { success: false } });

const openCards = async (
  params: DmmParamList[typeof DMMPaths.DMM_ASSIGN_CATEGORY],
  answers: Parameters<typeof openPage>[0]['answers'] = {},
  selectedIds: string[] = [],
) => {
  const page = await openPage({
    route: DMMPaths.DMM_ASSIGN_CATEGORY,
    component: AssignCategoryPage,
    params,
    actions: [
      dashboardLoaded({
        categoryDefinitions,
        offCycleTransactions: [open('tea'), open('bus'), open('rent', HOME), open('flat', HOME)],
      } as never),
      transactions.selectPrimaryTransactions({ transactionIds: selectedIds, isSelected: true }),
    ],
    answers: { UpdateTransactionCategory: accepted, ...answers },
  });
  await wait();
  const sent = () =>
    page.asked('UpdateTransactionCategory').map(({ data }) => {
      const { toCategoryId, transactionsToUpdateCategory: changed } = data as {
        toCategoryId: string;
        transactionsToUpdateCategory: { transactionId: string; isForAllTransactions: boolean }[];
      };
      return [toCategoryId, changed.map(({ transactionId, isForAllTransactions }) => transactionId + (isForAllTransactions ? '+' : ''))];
    });
  return { ...page, sent };
};
const wait = (milliseconds = 60) => act(async () => settle(milliseconds));
/** Until the next card has come. */
const GLANCE = 500;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const choose = async (name: string, answer = 'singular') => {
  await fireEvent.press(screen.getByRole('checkbox', { name }));
  await wait();
  await press(answer);
};
const marked = () => screen.queryAllByRole('checkbox', { checked: true }).map(({ props }) => props.accessibilityLabel as string);

beforeEach(() => {
  jest.clearAllMocks();
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockReturnValue();
});

describe('one card after the other', () => {
  const run = { cycleIds: ['now'], shouldGoToConclusionAfterCategorization: true };
  const search = ({ data }: { data: Readonly<Record<string, unknown>> }) => {
    const { continuationToken } = data.pagination as { continuationToken?: string };
    const page = continuationToken ? { transactions: [open('milk')] } : { transactions: [open('tea'), open('bus')] };
    return { data: { payload: { ...page, pagination: continuationToken ? {} : { continuationToken: 'bus' } } } };
  };
  const count = (left: number) => () => ({ data: { payload: { categorizationLevelResponse: [{ cycleId: 'now', count: left }] } } });

  test('all pages come, a category is on its card at once, and then the next card is in front', async () => {
    const { sent, goBack } = await openCards(run, { SearchTransactions: search });
    expect(screen.getByText('1/3')).toBeOnTheScreen();
    await choose('Food');
    expect(marked()).toEqual(['Food']);
    await wait(GLANCE);
    expect(screen.getByText('2/3')).toBeOnTheScreen();
    expect(marked()).toEqual([]);
    expect(sent()).toEqual([[FOOD, ['tea']]]);
    expect(goBack).not.toHaveBeenCalled();
  });

  test('a refused change frees its card, which stays in front', async () => {
    await openCards(run, { SearchTransactions: search, UpdateTransactionCategory: refused });
    await choose('Food');
    await wait(GLANCE);
    expect(marked()).toEqual([]);
    expect(screen.getByText('1/3')).toBeOnTheScreen();
    expect(mockShowToast.mock.lastCall?.[0]).toMatchObject({ label: 'errorSingular' });
  });

  test('a search that fails can be made again', async () => {
    const answers = [() => Promise.reject('Down'), search];
    const { asked } = await openCards(run, { SearchTransactions: (request) => (answers.shift() ?? search)(request) });
    await press('retryButton');
    await wait();
    expect(screen.getByText('1/3')).toBeOnTheScreen();
    expect(asked('SearchTransactions')).toHaveLength(3);
  });

  test.each([
    ['neither the search nor the counts have answered', {}, 0],
    ['only the counts say that nothing is left', { GetUncategorizedTransactionsByCycle: count(0) }, 0],
    ['the counts say that something is left', { SearchTransactions: search, GetUncategorizedTransactionsByCycle: count(1) }, 0],
    ['both say that all is done', { SearchTransactions: search, GetUncategorizedTransactionsByCycle: count(0) }, 1],
  ])('when %s, the run ends: %#', async (_, answers, times) => {
    const { navigate, dispatch } = await openCards(run, answers);
    const done = ['tea', 'bus', 'milk'].map((id) => open(id, FOOD));
    await dispatch(global.fetchTransactionsByIdSuccess(done));
    await wait();
    expect(navigate.mock.calls).toEqual(
      Array.from({ length: times }, () => [DMMPaths.DMM_CATEGORIZATION_CONCLUSION, { allTransactions: ['tea', 'bus', 'milk'] }]),
    );
  });
});

describe('a selection', () => {
  test('gets the category as far as it lacks it, though the selection has ended; then the page closes', async () => {
    const { sent, goBack, dmm } = await openCards(undefined, {}, ['tea', 'bus', 'rent']);
    await choose('Café', 'plural');
    expect(dmm().transactions).toMatchObject({
      selectionMode: SelectionBarMode.INACTIVE,
      selectedTransactions: { secondarySelection: [] },
    });
    await wait();
    expect(sent()).toEqual([[HOME, ['tea', 'bus']]]);
    expect(marked()).toEqual(['Café']);
    await wait(GLANCE);
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['plural', []],
    ['secondaryButton', [[HOME, ['rent+', 'flat+']]]],
  ])('that has the category already is sent only for the sake of what comes later: %s', async (answer, changes) => {
    const { sent, goBack } = await openCards(undefined, {}, ['rent', 'flat']);
    await choose('Café', answer);
    await wait(GLANCE);
    expect(sent()).toEqual(changes);
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  test('loses what was taken out of it on the way back', async () => {
    const { dispatch, dmm, goBack } = await openCards(undefined, {}, ['tea', 'bus']);
    await dispatch(transactions.selectSecondaryTransactions({ transactionIds: ['bus'], isSelected: false }));
    await press('Voltar');
    expect(dmm().transactions.selectedTransactions.primarySelection).toEqual(['tea']);
    expect(goBack).toHaveBeenCalledTimes(1);
  });
});

describe('one transaction', () => {
  test('can get its category without a question', async () => {
    const { dispatch, sent } = await openCards({ transactionId: 'tea' });
    await dispatch(dashboardLoaded({ categoryDefinitions, isOffReCategorizationOfAllTransactions: true } as never));
    await fireEvent.press(screen.getByRole('checkbox', { name: 'Food' }));
    await wait();
    expect(sent()).toEqual([[FOOD, ['tea']]]);
  });

  test('gets the last of two categories, though the answer to the first is late', async () => {
    let answerFirst = () => {};
    const first = new Promise<object>((resolve) => {
      answerFirst = () => resolve(accepted());
    });
    const answers = [first];
    const { dispatch, sent } = await openCards({ transactionId: 'tea' }, { UpdateTransactionCategory: () => answers.pop() ?? accepted() });
    await dispatch(dashboardLoaded({ categoryDefinitions, isOffReCategorizationOfAllTransactions: true } as never));
    await fireEvent.press(screen.getByRole('checkbox', { name: 'Food' }));
    await fireEvent.press(screen.getByRole('checkbox', { name: 'Café' }));
    await wait();
    expect(sent()).toEqual([[FOOD, ['tea']]]);
    answerFirst();
    await waitFor(() => expect(sent().at(-1)).toEqual([HOME, ['tea']]));
  });

  test('that has yet to come gets none', async () => {
    const { dispatch, sent } = await openCards({ transactionId: 'late' });
    await fireEvent.press(screen.getByRole('checkbox', { name: 'Food' }));
    await wait();
    expect(screen.queryByRole('button', { name: 'singular' })).toBeNull();
    await dispatch(global.fetchTransactionsByIdSuccess([open('late')]));
    await choose('Food');
    expect(sent()).toEqual([[FOOD, ['late']]]);
  });

  test('for the host, what can’t be read is asked for again', async () => {
    const initialContext = { transactionId: 't', accountId: 'account', isToCategorize: true };
    const known = jest.fn((): object[] => []);
    const read = jest.fn(() => Promise.reject<object>('Down'));
    const { dispatch } = await openPage({
      route: DMMPaths.DMM_ASSIGN_CATEGORY,
      component: AssignCategoryPage,
      params: { transactionId: 't', initialContext },
      answers: {
        GetUserTransactionsById: () => ({ data: { payload: { transactions: known() } } }),
        GetCanonicalCategories: read,
        GetPersonalizedCategories: () => ({ data: {} }),
      },
    });
    await dispatch(DMMActions.categories.setupAssignCategoryRequest(initialContext));
    await wait();
    screen.getByText('transactions');
    screen.getByText('categories');
    known.mockReturnValue([open('t')]);
    read.mockResolvedValue({ data: categoryDefinitions });
    await fireEvent.press(screen.getAllByRole('button', { name: 'retryButton' })[0]!);
    await wait();
    expect(screen.queryByText('categories')).toBeNull();
    await choose('Food');
  });

  test('for the host, the page waits for the service, and can be left', async () => {
    const initialContext = { transactionId: 'tea', accountId: 'account', isToCategorize: true };
    const { dmm, dispatch, goBack } = await openCards({ transactionId: 'tea', initialContext });
    await dispatch(DMMActions.base.setInitialContext(initialContext));
    await choose('Food');
    await wait(GLANCE);
    expect(dmm().pendingOperations.pendingOperations).toEqual([{ correlationId: 'command' }]);
    expect(screen.getByRole('button', { name: 'Voltar' })).toBeOnTheScreen();
    expect(goBack).not.toHaveBeenCalled();

    await dispatch(transactions.fetchUserTransactionByIdRequest({ transactionPlacementIds: [initialContext] }));
    await dispatch(DMMActions.categories.resetCategoryStatus());
    expect(screen.getAllByText('title')).toHaveLength(2); // of the page, and of what covers it
    await dispatch(transactions.fetchUserTransactionByIdFailure());
    expect(screen.getAllByText('title')).toHaveLength(1);
  });
});

test('the search leaves accents and blanks out of account, and ends with a new category', async () => {
  const { dispatch } = await openCards({ transactionId: 'tea' });
  await fireEvent.changeText(screen.getByPlaceholderText('placeholder'), ' cafe ');
  await wait(400);
  const found = () => screen.getAllByRole('checkbox').map(({ props }) => props.accessibilityLabel as string);
  expect(found()).toEqual(['Café']);
  const created = { id: 'command', name: 'Cats', categoryGroup: CategoryGroup.Expenses, iconId: '', iconBase64: '' };
  await dispatch(DMMActions.categories.createPendingCustomCategory(created));
  await waitFor(() => expect(found()).toContain('Cats'));
});
