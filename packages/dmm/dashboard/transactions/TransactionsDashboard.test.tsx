/*
 * Mounts the transactions preview in a loaded dashboard, answers its search with one row, then
 * starts a visible reload and expects the row to be gone.
 */
import { screen } from '@testing-library/react-native';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { TransactionsDashboard } from './TransactionsDashboard.tsx';

// Texts come out as their keys, so the test needs no translations.
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

const searchId = TransactionsSearchIds.DashboardTransactions;

test('the rows of before don’t stay beside figures that load anew', async () => {
  const component = () => <TransactionsDashboard searchId={searchId} />;
  const { dispatch, dmm } = await openPage({ route: DMMPaths.DMM_DASHBOARD, component, actions: [dashboardLoaded()] });
  // Read after mounting, so that the answer below carries the id of the search that the component
  // itself started.
  const { requestId = '' } = dmm().transactions.searchTransactions[searchId] ?? {};
  const transactions = [aTransaction('a', { description: 'Bakery' })];
  await dispatch(DMMActions.transactions.getSearchTransactionsSuccess({ searchId, requestId, transactions }));
  screen.getByText('Bakery');

  // No new answer has come at this point: the start of loading alone must take the row away.
  await dispatch(DMMActions.global.getDmmRequest({ showLoading: true }));
  expect(screen.queryByText('Bakery')).toBeNull();
});
