export { TransactionsListData } from './list/TransactionsListData.tsx';
