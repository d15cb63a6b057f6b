/** The transactions lists that can be open at once, each with a stored search of its own. */
export const TransactionsSearchIds = {
  CategoryDetailItem: 'category-detail-item',
  DashboardTransactions: 'dashboard-transactions',
  DetailsViewTransactions: 'details-view-transactions',
  SavedInvestedDetail: 'saved-invested-detail',
  Received: 'received',
  TransactionsListFull: 'transaction-list-full',
  UncategorizedTransactions: 'uncategorized-transactions',
  UncategorizedTransactionsSelectionList: 'uncategorized-transactions-selection-list',
} as const;
export type TransactionsSearchIds = (typeof TransactionsSearchIds)[keyof typeof TransactionsSearchIds];
