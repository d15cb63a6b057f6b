export { TransactionListElement } from './TransactionListElement.tsx';
export type { TransactionEndContent, TransactionListElementProps } from './types.ts';
