import { act, fireEvent, screen } from '@testing-library/react-native';
import { settle } from '@vantor/core/testing';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { UncategorizedTransactionsSelectionPage } from './UncategorizedTransactionsSelectionPage.tsx';

jest.mock('react-i18next', () => ({
  useTranslation: () => ({ t: (key: string, { count }: { count?: number } = {}) => [key.split('.').at(-1), count].join(' ').trim() }),
}));

const open = async (transactionExpanded?: boolean) => {
  const found = ['tea', 'bus'].map((id) => aTransaction(id, { description: id, categoryId: UN_CATEGORIZED_ID, cycleId: 'now' }));
  const page = await openPage({
    route: DMMPaths.DMM_UNCATEGORIZED_TRANSACTIONS_SELECTION,
    component: UncategorizedTransactionsSelectionPage,
    params: { cycleIds: ['now'], transactionExpanded, showResultsHeader: false },
    actions: [
      dashboardLoaded(),
      DMMActions.transactions.getUncategorizedTransactionsByCycleSuccess([
        { cycleId: 'now', count: 2 },
        { cycleId: 'before', count: 3 },
      ]),
    ],
    answers: { SearchTransactions: () => ({ data: { payload: { transactions: found, pagination: {} } } }) },
  });
  await act(async () => settle(300));
  const selection = () => {
    const { selectedTransactions, selectionMode } = page.dmm().transactions;
    return [selectedTransactions.secondarySelection, selectionMode];
  };
  return { ...page, selection };
};
const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name: new RegExp(name) }));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('what is ticked goes back to the cards, and the page’s way of selecting ends with it', async () => {
  const { navigate, selection, unmount } = await open();
  expect(screen.getByRole('button', { name: 'confirmButton' })).toBeDisabled();
  await tick('bus');
  expect(screen.getByText('header_one 1')).toBeOnTheScreen();
  await press('confirmButton');
  expect(navigate.mock.calls).toEqual([[DMMPaths.DMM_ASSIGN_CATEGORY, { cycleIds: ['now'], transactionExpanded: undefined }]]);
  await unmount();
  expect(selection()).toEqual([['bus'], SelectionBarMode.INACTIVE]);
});

test('the way back gives the selection up', async () => {
  const { goBack, selection } = await open();
  await tick('bus');
  await press('Voltar');
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(selection()[0]).toEqual([]);
});

test('the transactions of all cycles can be had, once', async () => {
  const { navigate, asked } = await open();
  expect(asked('SearchTransactions')[0]?.data).toMatchObject({ cycleIds: ['now'], categoryIds: [UN_CATEGORIZED_ID] });
  await press('categorizeButton');
  expect(navigate.mock.lastCall?.[1]).toMatchObject({ cycleIds: ['now'], transactionExpanded: true });

  const expanded = await open(true);
  expect(expanded.asked('SearchTransactions')[0]?.data).toMatchObject({ cycleIds: ['now', 'before'] });
  expect(screen.queryByRole('button', { name: 'categorizeButton' })).toBeNull();
});
