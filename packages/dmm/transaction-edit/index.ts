export { CardItem } from './CardItem.tsx';
export { ChangeTransactionCyclePage } from './cycle/ChangeTransactionCyclePage.tsx';
export { EditTransactionsContainer } from './EditTransactionsContainer.tsx';
export { MulticardItem } from './MulticardItem.tsx';
export { TransactionOperationBase } from './TransactionOperationBase.tsx';
