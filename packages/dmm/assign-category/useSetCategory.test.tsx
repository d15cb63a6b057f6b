import { act } from '@testing-library/react-native';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { useSetCategory } from './useSetCategory.ts';

const HOME = '4';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockReturnValue();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['that had it already, which tells nothing', { rent: HOME }, { rent: HOME }, []],
  ['that had it, but not from the customer, made', { rent: HOME }, { rent: `${HOME} User` }, [{ status: 'Done' }]],
  ['of which one had it already, made', { rent: HOME, tea: '9' }, { rent: HOME, tea: HOME }, [{ status: 'Done', completedUnits: 2 }]],
  ['of which one had it already, not made', { rent: HOME, tea: '9' }, { rent: HOME, tea: '9' }, []],
])('after a lost answer, a category for all to come, of transactions %s', async (_, before, after, toasts) => {
  const having = (categories: object) =>
    Object.entries(categories).map(([id, chosen]: [string, string]) => {
      const [categoryId = '', source = 'SimilarityEngine'] = chosen.split(' ');
      const category = { categoryId, name: '', type: 'Canonical', group: 'Expenses', source } as DmmTransaction['category'];
      return aTransaction(id, { category, cycleId: 'now' });
    });
  let assign: ReturnType<typeof useSetCategory> | undefined;
  const Page = () => {
    assign = useSetCategory();
    return null;
  };
  const { dmm } = await openPage({
    route: DMMPaths.DMM_ASSIGN_CATEGORY,
    component: Page,
    actions: [dashboardLoaded(), DMMActions.global.fetchTransactionsByIdSuccess(having(before))],
    answers: {
      UpdateTransactionCategory: () => undefined as never,
      GetTransactionsById: () => ({ data: { payload: { transactions: having(after) } } }),
    },
  });
  const transactionsIds = Object.keys(before);
  const ends = { onDone: () => undefined, onRefused: () => undefined };
  void assign?.({ transactionsIds, toCategoryId: HOME, isForAllTransactions: true, isForHost: false, ...ends });
  await act(() => jest.advanceTimersByTimeAsync(7000));
  expect(dmm().toasts.globalToastInfo).toMatchObject(toasts);
});
