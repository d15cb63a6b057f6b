import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { convertTransactionsToFlashListTransactions } from '#state/transactions/convertTransactionsToFlashListTransactions.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { useTransactionListContext } from './TransactionListContext.ts';
import { TransactionListContextProvider } from './TransactionListContextProvider.tsx';

const transactions = [
  aTransaction('shop'),
  aTransaction('card', { excludedFromAnalysis: true, excludedFromAnalysisReason: 'CreditCardPayment' }),
  aTransaction('gift', { excludedFromAnalysis: true, excludedFromAnalysisReason: 'ExcludedByCustomer' }),
];
const { transactionsSections: data } = convertTransactionsToFlashListTransactions({ transactions, contextCycleInfo: {} });

const draw = async (filters?: TransactionFilters) => {
  const navigate = jest.fn();
  const onSelectTransactions = jest.fn();
  const Flow = inFlow({ state: stateAfter([dashboardLoaded()]), navigation: { navigate } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Flow>
      <TransactionListContextProvider
        data={data}
        filters={filters}
        initialFiltersForFullPage={{ categoryIds: ['9'] }}
        onSelectTransactions={onSelectTransactions}
      >
        {children}
      </TransactionListContextProvider>
    </Flow>
  );
  const { result } = await renderHook(() => useTransactionListContext((list) => list), { wrapper });
  return { list: result.current, navigate, onSelectTransactions };
};

test('all are selected but those that the bank leaves out of the analysis', async () => {
  const { list, onSelectTransactions } = await draw();
  await list.handleOnPressSelectAll(true);
  expect(onSelectTransactions.mock.calls).toEqual([[['shop', 'gift'], true]]);
});

test('of the list’s own filters only the days go on to the page of all transactions', async () => {
  const dates = { startDate: '2024-03-05', endDate: '2024-03-06' };
  const { list, navigate } = await draw({ searchText: 'tea', categoryIds: ['1'], dates });
  list.handleSearchOnPreview();
  const filters = { categoryIds: ['9'], dates };
  expect(navigate).toHaveBeenCalledWith(DMMPaths.DMM_TRANSACTIONS_LIST, expect.objectContaining({ filters, autoFocusOnSearch: true }));
});

test('outside of a list the handlers do nothing', async () => {
  const { result } = await renderHook(() => useTransactionListContext((list) => list.handleSelectTransactions));
  expect(result.current(['shop'], true)).toBeUndefined();
});
