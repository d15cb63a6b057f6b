import { fireEvent, screen } from '@testing-library/react-native';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { TransactionsListSelectedPage } from './TransactionsListSelectedPage.tsx';

jest.mock('react-i18next', () => ({
  useTranslation: () => ({ t: (key: string, { count }: { count?: number } = {}) => [key, count].join(' ').trim() }),
}));

const { selectPrimaryTransactions, updateSelectionMode } = DMMActions.transactions;
const TEXTS = 'DMM.uncategorizedTransactionsSelection';

const open = async () => {
  const ids = ['tea', 'bus'];
  const page = await openPage({
    route: DMMPaths.DMM_TRANSACTIONS_LIST_SELECTED_PAGE,
    component: TransactionsListSelectedPage,
    actions: [
      dashboardLoaded({ offCycleTransactions: ids.map((id) => aTransaction(id, { description: id })) }),
      selectPrimaryTransactions({ transactionIds: ids, isSelected: true }),
      updateSelectionMode(SelectionBarMode.ACTIVE_SELECT_ALL),
    ],
  });
  const selection = () => {
    const { selectedTransactions, selectionMode } = page.store.getState().appState.dmm.transactions;
    return { ...selectedTransactions, selectionMode };
  };
  return { ...page, selection };
};
const toggle = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name: new RegExp(name) }));
const confirm = () => screen.getByRole('button', { name: `${TEXTS}.confirmButton` });

test('a choice can be confirmed once it is another one, and isn’t empty', async () => {
  const { goBack, selection } = await open();
  expect(confirm()).toBeDisabled();
  await toggle('tea');
  await toggle('bus');
  expect(screen.getByText(`${TEXTS}.header_other 0`)).toBeOnTheScreen();
  expect(screen.getByText(`${TEXTS}.disclaimer`)).toBeOnTheScreen();
  expect(confirm()).toBeDisabled();
  await toggle('bus');
  expect(screen.getByText(`${TEXTS}.header_one 1`)).toBeOnTheScreen();
  await fireEvent.press(confirm());
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(selection()).toMatchObject({
    primarySelection: ['tea', 'bus'],
    secondarySelection: ['bus'],
    selectionMode: SelectionBarMode.ACTIVE_CANCEL,
  });
});

test('the way back undoes the choice', async () => {
  const { goBack, selection } = await open();
  await toggle('tea');
  await fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(selection()).toMatchObject({ secondarySelection: ['tea', 'bus'], selectionMode: SelectionBarMode.ACTIVE_CANCEL });
});
