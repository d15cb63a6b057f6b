export { OffCycleTransactionsModal } from './OffCycleTransactionsModal.tsx';
export { OffCycleTransactionsPage } from './OffCycleTransactionsPage.tsx';
