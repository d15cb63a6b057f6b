import type { DmmTransaction } from '#state/transactions/types.ts';

const purchase = (id: string, accountId: string, description: string, amount: number, day: string): DmmTransaction => ({
  id,
  accountId,
  description,
  amount,
  currency: 'EUR',
  date: `${day}T00:00:00Z`,
  customerFacingDate: `${day}T00:00:00Z`,
  excludedFromAnalysis: false,
});

const TRANSACTIONS = [
  purchase('1', '1', 'Supermarket', -42.35, '2024-03-18'),
  purchase('2', '1', 'Salary', 1480, '2024-03-15'),
  purchase('3', '2', 'Restaurant', -23.9, '2024-03-14'),
];

/** What a developer without the service works on. */
export const getMockedTransactions = ({ accountIds = [] }: { accountIds?: string[] }) => ({
  payload: { transactions: TRANSACTIONS.filter(({ accountId }) => accountIds.length === 0 || accountIds.includes(accountId)) },
});
