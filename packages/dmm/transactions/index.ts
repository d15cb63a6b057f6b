export { TransactionListContextProvider } from './context/TransactionListContextProvider.tsx';
export { AdvancedFilters } from './filters/AdvancedFilters.tsx';
export { MonthSectionHeader } from './headers/MonthSectionHeader.tsx';
export { SelectChip } from './headers/SelectChip.tsx';
export { TransactionsListData } from './list/TransactionsListData.tsx';
export { useCycleIds } from './list/useCycleIds.ts';
export { useRemoteTransactions } from './list/useRemoteTransactions.ts';
export { TransactionsListSections } from './sections/TransactionsListSections.tsx';
